import { later } from './time';

/** What React Native tells the phone to draw. React makes a new one for each change, and gives it the same `tag`. */
export interface View {
  tag: number;
  viewName: string;
  props: Record<string, unknown>;
  children: View[];
  /** React's side of it, which events are sent to. */
  instanceHandle: Fiber;
}
/** A piece of React's tree. */
export interface Fiber {
  memoizedProps?: Record<string, any>;
  return?: Fiber;
  child?: Fiber;
  sibling?: Fiber;
}

export const SCREEN = { width: 390, height: 844, scale: 3, fontScale: 1 };
const ROW_HEIGHT = 80;

/** What is on the screen, and how often it was drawn. */
export const drawn = { roots: [] as View[], times: 0 };

export const forEachView = (visit: (view: View) => void, views = drawn.roots) => {
  for (const view of views) {
    visit(view);
    forEachView(visit, view.children);
  }
};

/** Rows of a long list have a place of their own; everything else is as large as the screen. */
const isRow = ({ props: { position, top, left, right, bottom } }: View) =>
  position === 'absolute' && Number.isFinite(top) && Number.isFinite(left) && (right ?? bottom) == null;
const boxOf = (view: View): [left: number, top: number, width: number, height: number] =>
  isRow(view) ? [0, 0, Number(view.props.width) || SCREEN.width, ROW_HEIGHT] : [0, 0, SCREEN.width, SCREEN.height];

type Handler = (target: Fiber, name: string, event: object) => void;
let handle: Handler = () => {};
export const send = (view: View, name: string, event: object) => handle(view.instanceHandle, name, event);

/** Scrolls the longest list. */
export const scrollTo = (row: number) => {
  const lists: { view: View; rows: number }[] = [];
  forEachView((view) => {
    if (view.viewName === 'RCTScrollView') lists.push({ view, rows: 0 });
    const list = lists.at(-1);
    if (list && isRow(view)) list.rows++;
  });
  const [longest] = lists.sort((a, b) => b.rows - a.rows);
  if (!longest) throw new Error('There is no list');
  const { width, height } = SCREEN;
  const contentOffset = { x: 0, y: row * ROW_HEIGHT };
  const contentSize = { width, height: 1000 * ROW_HEIGHT };
  send(longest.view, 'topScroll', { contentOffset, contentSize, layoutMeasurement: { width, height } });
};

const known = new WeakSet<View>();
const placed = new Set<number>();
/** Tells new views their place. What React left as it was is known already. */
const place = (views: View[]) => {
  for (const view of views) {
    if (known.has(view)) continue;
    known.add(view);
    if (view.props.onLayout && !placed.has(view.tag)) {
      placed.add(view.tag);
      const [x, y, width, height] = boxOf(view);
      later(() => send(view, 'topLayout', { layout: { x, y, width, height } }));
    }
    place(view.children);
  }
};

const change = (view: View, changed: Partial<View>): View => ({ ...view, ...changed });
type Props = View['props'];
type Measured = (...numbers: number[]) => void;

/** The phone's renderer, as React Native calls it. */
export const renderer = {
  createNode: (tag: number, viewName: string, _root: number, props: Props | null, instanceHandle: Fiber): View => {
    // The last field tells worklets that it is the phone's, not to be copied.
    return { tag, viewName, props: props ?? {}, children: [], instanceHandle, REANIMATED_MAGIC_KEY: true } as View;
  },
  cloneNode: (view: View) => change(view, { children: [...view.children] }),
  cloneNodeWithNewChildren: (view: View, children: View[] = []) => change(view, { children: [...children] }),
  cloneNodeWithNewProps: (view: View, props: Props) => change(view, { props: { ...view.props, ...props } }),
  cloneNodeWithNewChildrenAndProps: (view: View, ...[first, second]: [Props] | [View[], Props]) =>
    change(view, {
      children: second ? [...(first as View[])] : [],
      props: { ...view.props, ...(second ?? (first as Props)) },
    }),
  createChildSet: () => [],
  appendChild: (parent: View, child: View) => {
    parent.children.push(child);
    return parent;
  },
  appendChildToSet: (set: View[], child: View) => void set.push(child),
  completeRoot: (_root: number, views: View[]) => {
    drawn.times++;
    drawn.roots = views;
    later(() => place(views));
  },
  registerEventHandler: (handler: Handler) => {
    handle = handler;
  },
  measure: (view: View, done: Measured) => done(...boxOf(view), 0, 0),
  measureInWindow: (view: View, done: Measured) => done(...boxOf(view)),
  measureLayout: (view: View, _to: View, _failed: unknown, done: Measured) => done(...boxOf(view)),
  getBoundingClientRect: boxOf,
  dispatchCommand: () => {},
  unstable_DefaultEventPriority: 32,
  unstable_DiscreteEventPriority: 2,
  unstable_ContinuousEventPriority: 8,
  unstable_IdleEventPriority: 268_435_456,
  unstable_getCurrentEventPriority: () => 32,
};
