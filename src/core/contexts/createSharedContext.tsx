/*
 * Builds React contexts whose values can be changed through generated setters. A mounted provider
 * holds one observable object with the values and setters together; a setter replaces that object,
 * and the provider hands the new one down. A second context carries the observable itself, which
 * stays the same, so its readers don't render again on a change. Without a provider, both contexts
 * give the defaults, and the setters do nothing.
 */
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
  /**
   * A value named `dockedHeight` gets the setter `setDockedHeight`.
   */
  readonly [K in keyof Values & string as `set${Capitalize<K>}`]: (value: Values[K]) => void;
};
type SharedValue<Values> = Readonly<Values> & Setters<Values>;

/** A React context with functions that wrap a component in its provider, or pass its values as props. */
type SharedContext<Values> = Context<SharedValue<Values>> & {
  withProvider<Props extends object>(component: ComponentType<Props>): ComponentType<Props>;
  withConsumer<Props extends object>(
    component: ComponentType<Props & SharedValue<Values>>,
  ): ComponentType<Props>;
  /** Gives access to the current values without rendering the component again when a value changes. */
  useSource(): Observable<SharedValue<Values>>;
};

const logger = utilsLogger.addSubsystem('contexts');

/** Creates a context with a setter for each value. A value that `accepts` refuses is logged and ignored. */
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
        // Spreading the current object keeps the setters and the other values. It has to be a new
        // object, because useSyncExternalStore detects a change by comparing identities.
        if (accepts({ property, value })) source.set({ ...source.get(), [property]: value });
        else logger.warning({ message: `Refused a value for ${property}`, data: { value } });
      }),
    );
    return source;
  }

  function Provider({ children }: { children: ReactNode }) {
    // React calls `createSource` only for the first render, so the values last as long as the
    // provider is mounted, and two providers share nothing.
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
    // The context's values come last, so they win over props of the same name.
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
  // Only keys present in the defaults get a setter, so even a value that starts as null must be
  // listed there.
  const setters = Object.keys(values).map((property) => [
    `set${property[0]?.toUpperCase()}${property.slice(1)}`,
    (value: unknown) => set(property, value),
  ]);
  return { ...values, ...Object.fromEntries(setters) };
}
