/*
 * Measures the browser's safe-area insets through a hidden element and hands them, with the page's
 * size, to the components below through two contexts. `SafeAreaProvider` measures for its first
 * rendering, then again when the element's padding transition ends or the window is resized.
 * `SafeAreaView` pads its content with the measured insets. Outside a provider the insets hook
 * throws, while the frame hook returns an empty rectangle.
 */
import { createContext, type ReactNode, useContext, useEffect, useState } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import type { Edge, EdgeInsets, Metrics, Rect } from 'react-native-safe-area-context';

/**
 * Only styles can read the insets in browsers. A hidden element gets them as its padding, and the end of the
 * padding's transition reports a change.
 */
const INSETS = `
  position: fixed; width: 0; visibility: hidden; transition: padding 50ms;
  padding: env(safe-area-inset-top) env(safe-area-inset-right) env(safe-area-inset-bottom) env(safe-area-inset-left);
`;
const EDGES = {
  top: 'paddingTop',
  right: 'paddingRight',
  bottom: 'paddingBottom',
  left: 'paddingLeft',
} as const;
/**
 * `measure` unpacks its results by position, so the keys of `EDGES` must stay in the order top,
 * right, bottom, left.
 */
const EVERY_EDGE = Object.keys(EDGES) as readonly Edge[];

/** Always null in browsers: `SafeAreaProvider` measures the insets before its first rendering. */
export const initialWindowMetrics = null;

export const SafeAreaInsetsContext = createContext<EdgeInsets | null>(null);
const FrameContext = createContext<Rect>({ x: 0, y: 0, width: 0, height: 0 });

interface SafeAreaProviderProps {
  readonly initialMetrics?: Metrics | null;
  readonly children: ReactNode;
}

/** Replaces react-native-safe-area-context in browsers, with the parts that the app uses. */
export function SafeAreaProvider({ initialMetrics, children }: SafeAreaProviderProps) {
  // Passing the function itself makes React create the element for the first rendering, not on
  // every one.
  const [probe] = useState(createProbe);
  const [{ insets, frame }, setMetrics] = useState(() => initialMetrics ?? measure(probe));

  useEffect(() => {
    const update = () => setMetrics(measure(probe));
    probe.addEventListener('transitionend', update);
    window.addEventListener('resize', update);
    // The listener on the element needs no removal of its own, because the element leaves the page
    // with it.
    return () => {
      window.removeEventListener('resize', update);
      probe.remove();
    };
  }, [probe]);

  return (
    <FrameContext value={frame}>
      <SafeAreaInsetsContext value={insets}>
        <View style={styles.fill}>{children}</View>
      </SafeAreaInsetsContext>
    </FrameContext>
  );
}

export function useSafeAreaInsets(): EdgeInsets {
  const insets = useContext(SafeAreaInsetsContext);
  if (!insets) throw new Error('There is no SafeAreaProvider around this component');
  return insets;
}

export const useSafeAreaFrame = (): Rect => useContext(FrameContext);

/** Keeps its children away from the named edges. */
export function SafeAreaView({
  edges = EVERY_EDGE,
  style,
  ...props
}: ViewProps & { edges?: readonly Edge[] }) {
  const insets = useSafeAreaInsets();
  const paddings = Object.fromEntries(edges.map((edge) => [EDGES[edge], insets[edge]]));
  // The paddings come last, so an inset replaces the same padding in `style` and is not added to
  // it: an inset of 0 also sets that padding to 0.
  return <View {...props} style={[style, paddings]} />;
}

function createProbe(): HTMLElement {
  const probe = document.createElement('div');
  probe.style.cssText = INSETS;
  // An element has computed styles only while it is in the document.
  document.body.append(probe);
  return probe;
}

function measure(probe: HTMLElement): Metrics {
  const style = getComputedStyle(probe);
  // Computed paddings are texts such as "47px", which becomes 47. An empty text gives NaN, which
  // becomes 0.
  const [top = 0, right = 0, bottom = 0, left = 0] = EVERY_EDGE.map(
    (edge) => Number.parseInt(style[EDGES[edge]], 10) || 0,
  );
  const { offsetWidth: width, offsetHeight: height } = document.documentElement;
  return { insets: { top, right, bottom, left }, frame: { x: 0, y: 0, width, height } };
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
