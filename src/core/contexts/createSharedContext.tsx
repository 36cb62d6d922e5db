import { type ComponentType, type Context, createContext, type ReactNode, useContext, useState } from 'react';
import { utilsLogger } from '../utils/logger';

type Setters<Values> = {
  readonly [K in keyof Values & string as `set${Capitalize<K>}`]: (value: Values[K]) => void;
};
type SharedValue<Values> = Readonly<Values> & Setters<Values>;

/** The readable context, with the wrappers that provide it and hand it on as props. */
type SharedContext<Values> = Context<SharedValue<Values>> & {
  withProvider<Props extends object>(component: ComponentType<Props>): ComponentType<Props>;
  withConsumer<Props extends object>(
    component: ComponentType<Props & SharedValue<Values>>,
  ): ComponentType<Props>;
};

const logger = utilsLogger.addSubsystem('contexts');

/** A context of a few values, each with a setter; a value that the validator refuses is not taken. */
export function createSharedContext<Values extends object>(
  defaults: Values,
  accepts: (change: { property: string; value: unknown }) => boolean = () => true,
): SharedContext<Values> {
  const context = createContext(withSetters(defaults, () => undefined));

  function Provider({ children }: { children: ReactNode }) {
    const [value, setValue] = useState(() =>
      withSetters(defaults, (property, next) => {
        if (accepts({ property, value: next })) setValue((current) => ({ ...current, [property]: next }));
        else logger.warning({ message: `Refused a value for ${property}`, data: { value: next } });
      }),
    );
    return <context.Provider value={value}>{children}</context.Provider>;
  }

  return Object.assign(context, {
    withProvider:
      <Props extends object>(Component: ComponentType<Props>) =>
      (props: Props) => (
        <Provider>
          <Component {...props} />
        </Provider>
      ),
    withConsumer:
      <Props extends object>(Component: ComponentType<Props & SharedValue<Values>>) =>
      (props: Props) => <Component {...props} {...useContext(context)} />,
  });
}

function withSetters<Values extends object>(
  values: Values,
  set: (property: string, value: unknown) => void,
): SharedValue<Values> {
  const setters = Object.keys(values).map((property) => [
    `set${property[0]?.toUpperCase()}${property.slice(1)}`,
    (value: unknown) => set(property, value),
  ]);
  return { ...values, ...Object.fromEntries(setters) };
}
