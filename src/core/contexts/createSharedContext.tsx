import {
  type ComponentType,
  type Context,
  createContext,
  type ReactNode,
  useContext,
  useState,
  useSyncExternalStore,
} from 'react';
import { utilsLogger } from '../utils/logger';
import { type Observable, observable } from '../utils/observable';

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
  /** The values as they are at any moment, for those who needn't be drawn again when one changes. */
  useSource(): Observable<SharedValue<Values>>;
};

const logger = utilsLogger.addSubsystem('contexts');

/** A context of a few values, each with a setter; a value that the validator refuses is not taken. */
export function createSharedContext<Values extends object>(
  defaults: Values,
  accepts: (change: { property: string; value: unknown }) => boolean = () => true,
): SharedContext<Values> {
  const initial = withSetters(defaults, () => undefined);
  const context = createContext(initial);
  const sourceContext = createContext(observable(initial));

  function createSource(): Observable<SharedValue<Values>> {
    const source = observable(
      withSetters(defaults, (property, value) => {
        if (accepts({ property, value })) source.set({ ...source.get(), [property]: value });
        else logger.warning({ message: `Refused a value for ${property}`, data: { value } });
      }),
    );
    return source;
  }

  function Provider({ children }: { children: ReactNode }) {
    const [source] = useState(createSource);
    const value = useSyncExternalStore(source.subscribe, source.get);
    return (
      <sourceContext.Provider value={source}>
        <context.Provider value={value}>{children}</context.Provider>
      </sourceContext.Provider>
    );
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
    useSource: () => useContext(sourceContext),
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
