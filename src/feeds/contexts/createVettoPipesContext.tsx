import { noop } from 'es-toolkit';
import {
  type ComponentType,
  createContext,
  type Dispatch,
  type PropsWithChildren,
  type ProviderProps,
  type ReactNode,
  type SetStateAction,
  useCallback,
  useContext,
  useMemo,
  useState,
  useSyncExternalStore,
} from 'react';
import { type Observable, observable } from '../../core/utils/observable';

/** The value that readers of the context get. It is a new object after each change. */
interface PipesContextValue<Held> {
  readonly context?: Held;
  readonly setContext: Dispatch<SetStateAction<Held | undefined>>;
}

interface ContextOptions<Held, Selected, Value, Args extends unknown[]> {
  /** Selects the part of the held value for a reader. Must return the same object for the same value. */
  readonly selector?: (held: Held | undefined, ...args: Args) => Selected;
  /** Returns the new held value when a reader sets `value`. */
  readonly prepareContext?: (value: Value, held: Held | undefined, ...args: Args) => Held;
}

/**
 * Creates a value that all components inside `Provider` can read and replace. A component that reads
 * `Context` renders again with each new value. A component that uses the hook renders again only if its part
 * of the value changed.
 */
export function createVettoPipesContext<
  Held,
  Selected = Held | undefined,
  Value = Held,
  Args extends unknown[] = [],
>(
  defaultValue: PipesContextValue<Held> = { setContext: noop },
  { selector, prepareContext }: ContextOptions<Held, Selected, Value, Args> = {},
) {
  const Context = createContext(defaultValue);
  /** The hooks read the value through this context. It holds the same object after the value changes. */
  const SourceContext = createContext(observable(defaultValue));

  const provide = (
    source: Observable<PipesContextValue<Held>>,
    value: PipesContextValue<Held>,
    children: ReactNode,
  ) => (
    <SourceContext value={source}>
      <Context value={value}>{children}</Context>
    </SourceContext>
  );

  function Provider({ first = defaultValue.context, children }: PropsWithChildren<{ first?: Held }>) {
    const [source] = useState(() => createSource(first));
    const value = useSyncExternalStore(source.subscribe, source.get, source.get);
    return provide(source, value, children);
  }

  /** Provides a value that the caller manages, both to the hooks and to the readers of `Context`. */
  function ValueProvider({ value, children }: ProviderProps<PipesContextValue<Held>>) {
    const source = useMemo(() => observable(value), [value]);
    return provide(source, value, children);
  }

  /** `firstFor` returns the initial value, which is available from the first render. */
  const withProvider = <Props extends object>(
    Component: ComponentType<Props>,
    firstFor?: (props: Props) => Held | undefined,
  ): ComponentType<Props> =>
    function WithPipesContext(props: Props) {
      return (
        <Provider first={firstFor?.(props)}>
          <Component {...props} />
        </Provider>
      );
    };

  /** Gives access to the current value. The component does not render again when the value changes. */
  const useSource = (): Observable<PipesContextValue<Held>> => useContext(SourceContext);

  /** Returns the function that sets the value, for a component that does not read the value. */
  function useSetVettoPipesContext(...args: Args): (value: Value) => void {
    const { setContext } = useSource().get();
    // biome-ignore lint/correctness/useExhaustiveDependencies: arguments are compared by their text
    return useCallback(
      (value) =>
        setContext((held) =>
          prepareContext ? prepareContext(value, held, ...args) : (value as unknown as Held),
        ),
      [setContext, args.join('-')],
    );
  }

  function useVettoPipesContext(...args: Args): readonly [Selected, (value: Value) => void] {
    const source = useSource();
    const set = useSetVettoPipesContext(...args);
    const select = () => {
      const { context } = source.get();
      return selector ? selector(context, ...args) : (context as unknown as Selected);
    };
    const selected = useSyncExternalStore(source.subscribe, select, select);
    return [selected, set];
  }

  return {
    Context,
    Provider,
    ValueProvider,
    withProvider,
    useSource,
    useVettoPipesContext,
    useSetVettoPipesContext,
  };
}

function createSource<Held>(first: Held | undefined): Observable<PipesContextValue<Held>> {
  const setContext: PipesContextValue<Held>['setContext'] = (next) => {
    const { context: held } = source.get();
    const context = typeof next === 'function' ? (next as Update<Held>)(held) : next;
    if (!Object.is(context, held)) source.set({ context, setContext });
  };
  const source = observable<PipesContextValue<Held>>({ context: first, setContext });
  return source;
}

type Update<Held> = (held: Held | undefined) => Held | undefined;
