import type { Frame } from './page';

export interface NativeView {
  readonly tag: number;
  readonly type: string;
  readonly props: ViewProps;
  readonly children: NativeView[];
  /** React Native's object for this view. It receives the view's events. */
  readonly instance?: unknown;
}

export interface ViewProps {
  readonly testID?: string;
  readonly text?: string;
  readonly [name: string]: unknown;
}

interface Options {
  /** Runs code of the app, and reports the errors that it throws. */
  readonly inApp: (run: () => void) => void;
  readonly onScrollTo: (view: NativeView, x: number, y: number) => void;
  readonly onReload: (view: NativeView) => void;
}

type AnswerEvent = (instance: unknown, event: string, details: object) => void;
type TellPlace = (...place: number[]) => void;

/** React Native's priorities for rendering the changes that an event causes. */
const AT_ONCE = 2;
const SOON = 32;
const URGENT_EVENTS = /Touch|Focus|Blur|Change/;

const NOWHERE: Frame = {
  x: 0,
  y: 0,
  width: 0,
  height: 0,
  pageX: 0,
  pageY: 0,
  middle: [0, 0],
  scrollX: 0,
  scrollY: 0,
  contentWidth: 0,
  contentHeight: 0,
  isShown: false,
};

export type Views = ReturnType<typeof createViews>;

/** Stores the views that the app has rendered last, and sends their events to the app. */
export function createViews({ inApp, onScrollTo, onReload }: Options) {
  const byTag = new Map<number, NativeView>();
  let root: readonly NativeView[] = [];
  let frames: ReadonlyMap<number, Frame> = new Map();
  let isChanged = false;
  let answerEvent: AnswerEvent | undefined;
  let priority = SOON;

  const frameOf = ({ tag }: NativeView): Frame => frames.get(tag) ?? NOWHERE;

  function noteAll(views: readonly NativeView[]): void {
    for (const view of views) {
      byTag.set(view.tag, view);
      noteAll(view.children);
    }
  }

  /** React Native renders its views with these functions. To change a view, it makes a changed copy. */
  const manager = {
    createNode: (tag: number, type: string, _root: number, props: ViewProps | null, instance: unknown) => ({
      tag,
      type,
      instance,
      props: props ?? {},
      children: [],
    }),
    cloneNodeWithNewChildren: (view: NativeView) => ({ ...view, children: [] }),
    cloneNodeWithNewProps: (view: NativeView, changes: ViewProps) => ({
      ...view,
      props: withChanges(view.props, changes),
    }),
    cloneNodeWithNewChildrenAndProps: (view: NativeView, changes: ViewProps) => ({
      ...view,
      props: withChanges(view.props, changes),
      children: [],
    }),
    appendChild: (parent: NativeView, child: NativeView) => void parent.children.push(child),
    createChildSet: () => [],
    appendChildToSet: (set: NativeView[], child: NativeView) => void set.push(child),
    completeRoot(_root: number, set: readonly NativeView[]) {
      root = set;
      isChanged = true;
      byTag.clear();
      noteAll(set);
    },
    registerEventHandler: (handler: AnswerEvent) => {
      answerEvent = handler;
    },
    dispatchCommand(view: NativeView, command: string, [x, y]: readonly number[] = []) {
      if (command === 'scrollTo') onScrollTo(view, x ?? 0, y ?? 0);
      if (command === 'reload') onReload(view);
    },
    setIsJSResponder: () => undefined,
    sendAccessibilityEvent: () => undefined,
    configureNextLayoutAnimation: () => undefined,
    unstable_DiscreteEventPriority: AT_ONCE,
    unstable_ContinuousEventPriority: 8,
    unstable_DefaultEventPriority: SOON,
    unstable_IdleEventPriority: 268435456,
    unstable_getCurrentEventPriority: () => priority,
  };

  /** React Native asks for the positions of views with these functions. */
  const measures = {
    linkRootNode: () => ({}),
    measure(view: NativeView, tell: TellPlace) {
      const { x, y, width, height, pageX, pageY } = frameOf(view);
      tell(x, y, width, height, pageX, pageY);
    },
    measureInWindow(view: NativeView, tell: TellPlace) {
      const { pageX, pageY, width, height } = frameOf(view);
      tell(pageX, pageY, width, height);
    },
    measureLayout(view: NativeView, ancestor: NativeView, _fail: unknown, tell: TellPlace) {
      const { pageX, pageY, width, height } = frameOf(view);
      const { pageX: left, pageY: top, scrollX, scrollY } = frameOf(ancestor);
      tell(pageX - left + scrollX, pageY - top + scrollY, width, height);
    },
    getBoundingClientRect(view: NativeView) {
      const { pageX, pageY, width, height } = frameOf(view);
      return [pageX, pageY, width, height];
    },
  };

  return {
    manager,
    measures,
    frameOf,
    get: (tag: number) => byTag.get(tag),
    find: (test: (view: NativeView) => boolean) => [...byTag.values()].filter(test),
    /** Sends an event to the app. `event` is React Native's name of the event, such as "topChange". */
    send(view: NativeView, event: string, details: object): void {
      priority = URGENT_EVENTS.test(event) ? AT_ONCE : SOON;
      inApp(() => answerEvent?.(view.instance, event, { target: view.tag, ...details }));
      priority = SOON;
    },
    noteChange: () => {
      isChanged = true;
    },
    /** Returns the outermost views, or undefined if nothing has changed since the last call. */
    takeChanges(): readonly NativeView[] | undefined {
      if (!isChanged) return undefined;
      isChanged = false;
      return root;
    },
    /** Stores the positions of the views, by the views' tags. */
    place: (places: ReadonlyMap<number, Frame>) => {
      frames = places;
    },
  };
}

/** A change to null removes the property. */
const withChanges = (props: ViewProps, changes: ViewProps): ViewProps =>
  Object.fromEntries(Object.entries({ ...props, ...changes }).filter(([, value]) => value !== null));
