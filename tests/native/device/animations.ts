import type { ViewProps, Views } from './views';

interface Options {
  readonly views: Views;
  readonly emit: (event: string, details: object) => void;
  /** Runs code of the app, and reports the errors that it throws. */
  readonly inApp: (run: () => void) => void;
}

interface AnimatedNode {
  readonly config: NodeConfig;
  value: number;
  parents: number[];
}

/** React Native's records of animated nodes. Styles and properties refer to other nodes by their tags. */
type NodeConfig =
  | { readonly type: 'value'; readonly value: number }
  | ({ readonly type: 'interpolation' } & Interpolation)
  | { readonly type: 'transform'; readonly transforms: readonly TransformStep[] }
  | { readonly type: 'style'; readonly style: Tags }
  | { readonly type: 'props'; readonly props: Tags };

type Tags = Readonly<Record<string, number>>;

interface Interpolation {
  readonly inputRange: readonly number[];
  /** A text begins with a number, such as "90deg". */
  readonly outputRange: readonly (number | string)[];
}

type TransformStep = { readonly property: string } & (
  | { readonly type: 'animated'; readonly nodeTag: number }
  | { readonly type: 'static'; readonly value: unknown }
);

interface Animation {
  /** The progress at each frame. Springs have no frames here, so they end at once. */
  readonly frames?: readonly number[];
  readonly toValue: number;
  /** -1 for an animation without an end. */
  readonly iterations?: number;
}

const FRAMES_PER_SECOND = 60;

export type Animations = ReturnType<typeof createAnimations>;

/** Simulates React Native's native animations. Views jump to an animation's end when its time is over. */
export function createAnimations({ views, emit, inApp }: Options) {
  const nodes = new Map<number, AnimatedNode>();
  /** Functions that end the running animations, by the animations' ids. */
  const endings = new Map<number, (finished: boolean) => void>();
  /** The tag of the node that animates a view, by the view's tag. */
  const nodeOfView = new Map<number, number>();

  function setValue(tag: number, value: number): void {
    nodeAt(tag).value = value;
    views.noteChange();
    emit('onAnimatedValueUpdate', { tag, value, offset: 0 });
  }

  function nodeAt(tag: number | undefined): AnimatedNode {
    const node = nodes.get(tag ?? -1);
    if (!node) throw new Error(`No animated node has the tag ${tag}`);
    return node;
  }

  const module = {
    createAnimatedNode: (tag: number, config: NodeConfig) =>
      void nodes.set(tag, { config, value: config.type === 'value' ? config.value : 0, parents: [] }),
    dropAnimatedNode: (tag: number) => void nodes.delete(tag),
    connectAnimatedNodes: (parent: number, child: number) => void nodeAt(child).parents.push(parent),
    disconnectAnimatedNodes(parent: number, child: number) {
      const node = nodes.get(child);
      if (node) node.parents = node.parents.filter((tag) => tag !== parent);
    },
    connectAnimatedNodeToView: (tag: number, view: number) => void nodeOfView.set(view, tag),
    disconnectAnimatedNodeFromView: (_tag: number, view: number) => void nodeOfView.delete(view),
    getValue: (tag: number, tell: (value: number) => void) => tell(nodeAt(tag).value),
    setAnimatedNodeValue: setValue,
    startAnimatingNode(
      id: number,
      tag: number,
      { frames = [], toValue, iterations }: Animation,
      onEnd: (result: object) => void,
    ) {
      const duration = (frames.length * 1000) / FRAMES_PER_SECOND;
      const start = Date.now();
      const { value: from } = nodeAt(tag);
      let timer: NodeJS.Timeout | undefined;
      const end = (finished: boolean) => {
        clearTimeout(timer);
        endings.delete(id);
        // the app may stop an animation half-way
        const share = finished ? 1 : Math.min((Date.now() - start) / duration, 1);
        if (nodes.has(tag)) setValue(tag, from + (toValue - from) * share);
        inApp(() => onEnd({ finished, value: nodes.get(tag)?.value, offset: 0 }));
      };
      endings.set(id, end);
      if (iterations !== -1) timer = setTimeout(end, duration, true);
    },
    stopAnimation: (id: number) => endings.get(id)?.(false),
  };

  function resultOf(tag: number | undefined): unknown {
    const { config, value, parents } = nodeAt(tag);
    switch (config.type) {
      case 'value':
        return value;
      case 'interpolation':
        return interpolate(config, Number(resultOf(parents[0])));
      case 'transform':
        return config.transforms.map((step) => ({
          [step.property]: step.type === 'animated' ? resultOf(step.nodeTag) : step.value,
        }));
      case 'style':
        return resultsOf(config.style);
      case 'props': {
        const { style, ...props } = resultsOf(config.props);
        return { ...props, ...(style as ViewProps | undefined) };
      }
      default:
        throw new Error(`This animation is unknown here: ${JSON.stringify(config satisfies never)}`);
    }
  }

  const resultsOf = (tags: Tags): ViewProps =>
    Object.fromEntries(Object.entries(tags).map(([name, tag]) => [name, resultOf(tag)]));

  return {
    module,
    /** Returns the present values of a view's animated properties. */
    propsOf(view: number): ViewProps {
      const node = nodeOfView.get(view);
      return node !== undefined && nodes.has(node) ? (resultOf(node) as ViewProps) : {};
    },
  };
}

function interpolate({ inputRange, outputRange }: Interpolation, input: number): number | string {
  const next = inputRange.findIndex((edge, index) => index > 0 && input <= edge);
  const end = next === -1 ? inputRange.length - 1 : next;
  const [first = 0, last = 0] = inputRange.slice(end - 1);
  const [from = 0, to = 0] = outputRange.slice(end - 1);
  const start = Number.parseFloat(`${from}`);
  const between = start + ((Number.parseFloat(`${to}`) - start) * (input - first)) / (last - first);
  return typeof from === 'string' ? from.replace(/^[-.\d]+/, `${between}`) : between;
}
