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

/** What a context hands its readers, made anew with each value. */
interface PipesContextValue<Held> {
  readonly context?: Held;
  readonly setContext: Dispatch<SetStateAction<Held | undefined>>;
}

interface ContextOptions<Held, Selected, Value, Args extends unknown[]> {
  /** What readers see of the held value: a part of it, not made anew each time. */
  readonly selector?: (held: Held | undefined, ...args: Args) => Selected;
  /** What is held once a value is set. */
  readonly prepareContext?: (value: Value, held: Held | undefined, ...args: Args) => Held;
}

/**
 * A value that everything inside its `Provider` can read and replace. Components that read `Context` itself are drawn
 * again with each new value, those that use the hook only when their part of the value changes.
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
  /** The hooks' way to the same value. It stays the same when the value changes. */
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

  /** Gives a value that the caller keeps, to the hooks as well as to the readers of `Context`. */
  function ValueProvider({ value, children }: ProviderProps<PipesContextValue<Held>>) {
    const source = useMemo(() => observable(value), [value]);
    return provide(source, value, children);
  }

  /** `firstFor` gives the value that is there from the first drawing on. */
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

  /** The value as it is at any moment, for those who needn't be drawn again when it changes. */
  const useSource = (): Observable<PipesContextValue<Held>> => useContext(SourceContext);

  /** Sets a value for these arguments without reading any. */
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
