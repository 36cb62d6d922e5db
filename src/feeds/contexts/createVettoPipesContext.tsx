import { noop } from 'es-toolkit';
import {
  type ComponentType,
  createContext,
  type Dispatch,
  type PropsWithChildren,
  type SetStateAction,
  useCallback,
  useContext,
  useState,
  useSyncExternalStore,
} from 'react';
import { observable } from '../../core/utils/observable';

/** What a context hands its readers. It stays the same when the value changes: only `subscribe` tells of that. */
export interface PipesContextValue<Held> {
  readonly context?: Held;
  readonly setContext: Dispatch<SetStateAction<Held | undefined>>;
  readonly subscribe?: (listener: () => void) => () => void;
}

interface ContextOptions<Held, Selected, Value, Args extends unknown[]> {
  /** What readers see of the held value: a part of it, not made anew each time. */
  readonly selector?: (held: Held | undefined, ...args: Args) => Selected;
  /** What is held once a value is set. */
  readonly prepareContext?: (value: Value, held: Held | undefined, ...args: Args) => Held;
}

/** A value that everything inside its `Provider` can read and replace. */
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

  function Provider({ first = defaultValue.context, children }: PropsWithChildren<{ first?: Held }>) {
    const [holder] = useState(() => createHolder(first));
    return <Context.Provider value={holder}>{children}</Context.Provider>;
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

  /** Sets a value for these arguments without reading any. */
  function useSetVettoPipesContext(...args: Args): (value: Value) => void {
    const { setContext } = useContext(Context);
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
    const holder = useContext(Context);
    const set = useSetVettoPipesContext(...args);
    const select = () =>
      selector ? selector(holder.context, ...args) : (holder.context as unknown as Selected);
    const selected = useSyncExternalStore(holder.subscribe ?? neverChanges, select, select);
    return [selected, set];
  }

  return { Context, Provider, withProvider, useVettoPipesContext, useSetVettoPipesContext };
}

function createHolder<Held>(first: Held | undefined): PipesContextValue<Held> {
  const { get, set, subscribe } = observable(first);
  return {
    get context() {
      return get();
    },
    setContext: (next) => set(typeof next === 'function' ? (next as Update<Held>)(get()) : next),
    subscribe,
  };
}

type Update<Held> = (held: Held | undefined) => Held | undefined;

const neverChanges = () => noop;
