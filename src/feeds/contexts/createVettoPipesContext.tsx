import { noop } from 'es-toolkit';
import {
  type ComponentType,
  createContext,
  type Dispatch,
  type PropsWithChildren,
  type SetStateAction,
  useCallback,
  useContext,
  useMemo,
  useState,
} from 'react';

export interface PipesContextValue<Held> {
  readonly context?: Held;
  readonly setContext: Dispatch<SetStateAction<Held | undefined>>;
}

interface ContextOptions<Held, Selected, Value, Args extends unknown[]> {
  /** What readers see of the held value. */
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
  /** Apart from the value, so that those who only set don't redraw at every change. */
  const SetContext = createContext(defaultValue.setContext);

  function Provider({ first = defaultValue.context, children }: PropsWithChildren<{ first?: Held }>) {
    const [context, setContext] = useState(first);
    const value = useMemo(() => ({ context, setContext }), [context]);
    return (
      <SetContext.Provider value={setContext}>
        <Context.Provider value={value}>{children}</Context.Provider>
      </SetContext.Provider>
    );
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
    const setContext = useContext(SetContext);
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
    const { context } = useContext(Context);
    const set = useSetVettoPipesContext(...args);
    // biome-ignore lint/correctness/useExhaustiveDependencies: arguments are compared by their text
    const selected = useMemo(
      () => (selector ? selector(context, ...args) : (context as Selected)),
      [context, args.join('-')],
    );
    return [selected, set];
  }

  return { Context, Provider, withProvider, useVettoPipesContext, useSetVettoPipesContext };
}
