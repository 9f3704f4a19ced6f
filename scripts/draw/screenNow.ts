import { readTree, type HostNode } from './hostTree';
import { layOut } from './layOut';
import { childrenOf, hostOf, ownersOf, type Fiber } from './reactTree';

export interface Screen {
  window: HostNode;
  /** What a phone would stop at, or pass over. */
  refused: string[];
  /** By the view that React made. */
  nodes: Map<unknown, HostNode>;
}

let root: { current: Fiber } | undefined;
let latest: Screen | undefined;

/** Names the app to read, by any element of it. */
export const watch = (fiber: Fiber) => {
  let top = fiber;
  while (top.return) top = top.return;
  root = top.stateNode;
};
/** Something has changed: the next reader has it laid out anew. */
export const outdate = () => (latest = undefined);

/** Everything that is mounted, with its place. */
export const screenNow = (): Screen => {
  if (latest) return latest;
  const refused: string[] = [];
  const complain = (text: string, owners: string) =>
    refused.push(`text outside a Text: ${JSON.stringify(text)} (${owners})`);
  const views = root ? childrenOf(root.current).filter((child) => typeof child !== 'string') : [];
  const window = layOut(
    views.map((view) => readTree(view, complain)),
    (style, { fiber }) => refused.push(`style that phones refuse: ${style} (${ownersOf(fiber)})`),
  );
  const nodes = new Map<unknown, HostNode>();
  const note = (node: HostNode) => {
    if (node.fiber) nodes.set(node.fiber.stateNode, node);
    node.children.forEach(note);
  };
  note(window);
  return (latest = { window, refused, nodes });
};

export const boxOf = (view: unknown) => screenNow().nodes.get(hostOf(view)?.stateNode)?.box;

interface Offset {
  x: number;
  y: number;
}
const offsets = new Map<unknown, Offset>();
/** Views that have moved since they were last told. */
const moved = new Set<unknown>();
export const scrollTo = (view: unknown, { x = 0, y = 0 }: Partial<Offset>) => {
  const host = hostOf(view)?.stateNode;
  offsets.set(host, { x, y });
  moved.add(host);
};
/** How far the content of a scroll view has moved: never beyond its ends. */
export const offsetOf = ({ type, props, fiber, box, children }: HostNode): Offset => {
  const content = type === 'RCTScrollView' && children.at(-1)?.box;
  if (!content) return { x: 0, y: 0 };
  const { x = 0, y = 0 } = offsets.get(fiber?.stateNode) ?? props.contentOffset ?? {};
  const within = (offset: number, room: number) => Math.max(0, Math.min(offset, room));
  return { x: within(x, content.width - box.width), y: within(y, content.height - box.height) };
};

const told = new WeakMap<object, string>();
/** Calls `tell` with a name for it whenever that has changed. */
const tellOnce = (node: HostNode, name: string, value: unknown, tell: () => void) => {
  const view: object = node.fiber!.stateNode;
  const key = JSON.stringify(value);
  const known = JSON.parse(told.get(view) ?? '{}');
  if (known[name] === key) return [];
  told.set(view, JSON.stringify({ ...known, [name]: key }));
  return [tell];
};

/** What a phone tells its views once all is laid out: their places, the size of what scrolls, pictures that have come. */
export const news = () =>
  [...screenNow().nodes.values()].flatMap((node) => {
    const { type, props, box, fiber } = node;
    const { left: x, top: y, width, height } = box;
    const target = fiber!.stateNode;
    const event = (nativeEvent: object) => ({
      nativeEvent,
      currentTarget: target,
      target,
      persist() {},
      timeStamp: Date.now(),
    });
    const calls: (() => void)[] = [];
    const layout = { x, y, width, height };
    if (props.onLayout) calls.push(...tellOnce(node, 'layout', layout, () => props.onLayout(event({ layout }))));
    if (props.onTextLayout && node.text) {
      const lines = node.text.lines.map((line) => ({
        x: 0,
        y: line.top,
        width: line.width,
        height: line.height,
        text: line.parts.map(({ text }) => text).join(''),
      }));
      calls.push(...tellOnce(node, 'lines', lines, () => props.onTextLayout(event({ lines }))));
    }
    if (type === 'ViewManagerAdapter_ExpoImage' && props.source?.length)
      calls.push(...tellOnce(node, 'picture', props.source, () => props.onLoad?.(event({ source: props.source[0] }))));
    const content = type === 'RCTScrollView' && node.children.at(-1)?.box;
    if (!content) return calls;
    const size = { width: content.width, height: content.height };
    calls.push(...tellOnce(node, 'content', size, () => props.onContentSizeChange?.(size.width, size.height)));
    if (moved.delete(target)) {
      const scroll = {
        contentOffset: offsetOf(node),
        contentSize: size,
        layoutMeasurement: { width, height },
        zoomScale: 1,
      };
      calls.push(() => props.onScroll?.(event(scroll)));
    }
    return calls;
  });
