import { runLater } from './time';

/** A native view as React Native describes it. Each change creates a new object with the same `tag`. */
export interface View {
  tag: number;
  viewName: string;
  props: Record<string, unknown>;
  children: View[];
  /** React's fiber of this view, which handles its events. */
  instanceHandle: Fiber;
}
/** A node of React's internal tree. */
export interface Fiber {
  memoizedProps?: Record<string, any>;
  return?: Fiber;
  child?: Fiber;
  sibling?: Fiber;
}

export const SCREEN = { width: 390, height: 844, scale: 3, fontScale: 1 };
const ROW_HEIGHT = 80;

/** Native views of the latest render, and the number of renders so far. */
export const rendered = { roots: [] as View[], count: 0 };

export const forEachView = (visit: (view: View) => void, views = rendered.roots) => {
  for (const view of views) {
    visit(view);
    forEachView(visit, view.children);
  }
};

/** Whether a view is a row of a long list, recognized by its absolute position from the top left. */
const isRow = ({ props: { position, top, left, right, bottom } }: View) =>
  position === 'absolute' && Number.isFinite(top) && Number.isFinite(left) && (right ?? bottom) == null;
const getBox = (view: View): [left: number, top: number, width: number, height: number] =>
  isRow(view) ? [0, 0, Number(view.props.width) || SCREEN.width, ROW_HEIGHT] : [0, 0, SCREEN.width, SCREEN.height];

type Handler = (target: Fiber, name: string, event: object) => void;
let handleEvent: Handler = () => {};
export const sendEvent = (view: View, name: string, event: object) => handleEvent(view.instanceHandle, name, event);

/** Scrolls the list with the most rows to the given row. */
export const scrollTo = (row: number) => {
  const lists: { view: View; rows: number }[] = [];
  forEachView((view) => {
    if (view.viewName === 'RCTScrollView') lists.push({ view, rows: 0 });
    const list = lists.at(-1);
    if (list && isRow(view)) list.rows++;
  });
  const [longestList] = lists.sort((a, b) => b.rows - a.rows);
  if (!longestList) throw new Error('There is no list to scroll');
  const { width, height } = SCREEN;
  const contentOffset = { x: 0, y: row * ROW_HEIGHT };
  const contentSize = { width, height: 1000 * ROW_HEIGHT };
  sendEvent(longestList.view, 'topScroll', { contentOffset, contentSize, layoutMeasurement: { width, height } });
};

const visitedViews = new WeakSet<View>();
const laidOutTags = new Set<number>();
/** Sends layout events to new views. React reuses the objects of unchanged views, which are skipped. */
const sendLayoutEvents = (views: View[]) => {
  for (const view of views) {
    if (visitedViews.has(view)) continue;
    visitedViews.add(view);
    if (view.props.onLayout && !laidOutTags.has(view.tag)) {
      laidOutTags.add(view.tag);
      const [x, y, width, height] = getBox(view);
      runLater(() => sendEvent(view, 'topLayout', { layout: { x, y, width, height } }));
    }
    sendLayoutEvents(view.children);
  }
};

const cloneView = (view: View, changes: Partial<View>): View => ({ ...view, ...changes });
type Props = View['props'];
type MeasureCallback = (...numbers: number[]) => void;

/** Mocks the native renderer that React Native calls. */
export const renderer = {
  createNode: (tag: number, viewName: string, _root: number, props: Props | null, instanceHandle: Fiber): View => {
    // `REANIMATED_MAGIC_KEY` tells worklets that this is a native object, which must not be copied.
    return { tag, viewName, props: props ?? {}, children: [], instanceHandle, REANIMATED_MAGIC_KEY: true } as View;
  },
  cloneNode: (view: View) => cloneView(view, { children: [...view.children] }),
  cloneNodeWithNewChildren: (view: View, children: View[] = []) => cloneView(view, { children: [...children] }),
  cloneNodeWithNewProps: (view: View, props: Props) => cloneView(view, { props: { ...view.props, ...props } }),
  cloneNodeWithNewChildrenAndProps: (view: View, props: Props) =>
    cloneView(view, { children: [], props: { ...view.props, ...props } }),
  createChildSet: () => [],
  appendChild: (parent: View, child: View) => {
    parent.children.push(child);
    return parent;
  },
  appendChildToSet: (set: View[], child: View) => void set.push(child),
  completeRoot: (_root: number, views: View[]) => {
    rendered.count++;
    rendered.roots = views;
    runLater(() => sendLayoutEvents(views));
  },
  registerEventHandler: (handler: Handler) => {
    handleEvent = handler;
  },
  measure: (view: View, done: MeasureCallback) => done(...getBox(view), 0, 0),
  measureInWindow: (view: View, done: MeasureCallback) => done(...getBox(view)),
  measureLayout: (view: View, _to: View, _failed: unknown, done: MeasureCallback) => done(...getBox(view)),
  getBoundingClientRect: getBox,
  dispatchCommand: () => {},
  unstable_DefaultEventPriority: 32,
  unstable_DiscreteEventPriority: 2,
  unstable_ContinuousEventPriority: 8,
  unstable_IdleEventPriority: 268_435_456,
  unstable_getCurrentEventPriority: () => 32,
};
