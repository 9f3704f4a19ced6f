import { createHostTree, type HostNode } from './hostTree';
import { layOut } from './layOut';
import { getHostChildren, getHostFiber, getOwnerNames, type Fiber } from './reactTree';

export interface Screen {
  window: HostNode;
  /** Descriptions of texts and styles that devices ignore. */
  refused: string[];
  /** Nodes by the `stateNode` of their fiber. */
  nodes: Map<unknown, HostNode>;
}

let root: { current: Fiber } | undefined;
let latestScreen: Screen | undefined;

/** Sets the React tree that `readScreen` reads. Any fiber of the tree will do. */
export const setRoot = (fiber: Fiber) => {
  let top = fiber;
  while (top.return) top = top.return;
  root = top.stateNode;
};
/** Discards the layout, so that it is computed again when it is next needed. */
export const invalidateLayout = () => (latestScreen = undefined);

/** Returns the mounted views with their layout, except those on covered screens. */
export const readScreen = (): Screen => {
  if (latestScreen) return latestScreen;
  const refused: string[] = [];
  const onStrayText = (text: string, ownerNames: string) =>
    refused.push(`Text outside of a Text component: ${JSON.stringify(text)} (${ownerNames})`);
  const views = root ? getHostChildren(root.current).filter((child) => typeof child !== 'string') : [];
  const window = layOut(
    views.map((view) => createHostTree(view, onStrayText)),
    (style, { fiber }) => refused.push(`Unsupported style: ${style} (${getOwnerNames(fiber)})`),
  );
  const nodes = new Map<unknown, HostNode>();
  const addNode = (node: HostNode) => {
    if (node.fiber) nodes.set(node.fiber.stateNode, node);
    node.children.forEach(addNode);
  };
  addNode(window);
  return (latestScreen = { window, refused, nodes });
};

export const boxOf = (view: unknown) => readScreen().nodes.get(getHostFiber(view)?.stateNode)?.box;

interface Offset {
  x: number;
  y: number;
}
const scrollOffsets = new Map<unknown, Offset>();
/** Scroll views that were scrolled, but whose `onScroll` hasn't been called yet. */
const scrolledViews = new Set<unknown>();
export const scrollTo = (view: unknown, { x = 0, y = 0 }: Partial<Offset>) => {
  const host = getHostFiber(view)?.stateNode;
  scrollOffsets.set(host, { x, y });
  scrolledViews.add(host);
};
/** Returns a scroll view's offset, limited to its content. Other views have an offset of 0. */
export const getScrollOffset = ({ type, props, fiber, box, children }: HostNode): Offset => {
  const content = type === 'RCTScrollView' && children.at(-1)?.box;
  if (!content) return { x: 0, y: 0 };
  const { x = 0, y = 0 } = scrollOffsets.get(fiber?.stateNode) ?? props.contentOffset ?? {};
  const clamp = (offset: number, maxOffset: number) => Math.max(0, Math.min(offset, maxOffset));
  return { x: clamp(x, content.width - box.width), y: clamp(y, content.height - box.height) };
};

const lastEventValues = new WeakMap<object, string>();
/** Returns a list that contains `call` if the value has changed since the last check, or an empty list if not. */
const getCallIfChanged = (node: HostNode, name: string, value: unknown, call: () => void) => {
  const view: object = node.fiber!.stateNode;
  const key = JSON.stringify(value);
  const lastValuesByName = JSON.parse(lastEventValues.get(view) ?? '{}');
  if (lastValuesByName[name] === key) return [];
  lastEventValues.set(view, JSON.stringify({ ...lastValuesByName, [name]: key }));
  return [call];
};

/** Returns the event handlers that a device would call after a layout, such as `onLayout` and `onScroll`. */
export const getPendingEventCalls = () =>
  [...readScreen().nodes.values()].flatMap((node) => {
    const { type, props, box, fiber } = node;
    const { left: x, top: y, width, height } = box;
    const target = fiber!.stateNode;
    const createEvent = (nativeEvent: object) => ({
      nativeEvent,
      currentTarget: target,
      target,
      persist() {},
      timeStamp: Date.now(),
    });
    const calls: (() => void)[] = [];
    const layout = { x, y, width, height };
    if (props.onLayout)
      calls.push(...getCallIfChanged(node, 'layout', layout, () => props.onLayout(createEvent({ layout }))));
    if (props.onTextLayout && node.text) {
      const lines = node.text.lines.map((line) => ({
        x: 0,
        y: line.top,
        width: line.width,
        height: line.height,
        text: line.parts.map(({ text }) => text).join(''),
      }));
      calls.push(...getCallIfChanged(node, 'lines', lines, () => props.onTextLayout(createEvent({ lines }))));
    }
    if (type === 'ViewManagerAdapter_ExpoImage' && props.source?.length)
      calls.push(
        ...getCallIfChanged(node, 'picture', props.source, () =>
          props.onLoad?.(createEvent({ source: props.source[0] })),
        ),
      );
    const content = type === 'RCTScrollView' && node.children.at(-1)?.box;
    if (!content) return calls;
    const size = { width: content.width, height: content.height };
    calls.push(...getCallIfChanged(node, 'content', size, () => props.onContentSizeChange?.(size.width, size.height)));
    if (scrolledViews.delete(target)) {
      const scrollEvent = {
        contentOffset: getScrollOffset(node),
        contentSize: size,
        layoutMeasurement: { width, height },
        zoomScale: 1,
      };
      calls.push(() => props.onScroll?.(createEvent(scrollEvent)));
    }
    return calls;
  });
