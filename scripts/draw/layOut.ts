import { Dimensions, PixelRatio } from 'react-native';
import type { Config, Node, Yoga } from 'yoga-layout/load';
import type { HostNode, Sides } from './hostTree';
import { setText } from './texts';

/** The engine that lays out React Native's views. */
declare const yoga: Yoga;

const EDGES: Record<string, string> = {
  '': 'ALL',
  Block: 'VERTICAL',
  BlockEnd: 'BOTTOM',
  BlockStart: 'TOP',
  Inline: 'HORIZONTAL',
  InlineEnd: 'END',
  InlineStart: 'START',
};
/** Styles whose values are words, with what the engine calls them. */
const WORDS: Record<string, string> = {
  alignContent: 'ALIGN',
  alignItems: 'ALIGN',
  alignSelf: 'ALIGN',
  display: 'DISPLAY',
  flexDirection: 'FLEX_DIRECTION',
  flexWrap: 'WRAP',
  justifyContent: 'JUSTIFY',
  overflow: 'OVERFLOW',
  position: 'POSITION_TYPE',
};
const SIZES = /^((min|max)?(width|height)|flexBasis|flex|flexGrow|flexShrink|aspectRatio)$/i;
const PLACES = /^(left|right|top|bottom|start|end|inset)$/;
const GAPS: Record<string, string> = { gap: 'ALL', rowGap: 'ROW', columnGap: 'COLUMN' };

const shout = (name: string) => name.replace(/-|(?<=[a-z])(?=[A-Z])/g, '_').toUpperCase();
const constant = (name: string): any => {
  const value = (yoga as any)[name];
  if (value === undefined) throw new Error(`There is no ${name}`);
  return value;
};
const applyStyle = (node: Node, name: string, value: any) => {
  const set = (setter: string, ...values: unknown[]) => (node as any)[`set${setter}`](...values);
  const [, kind = '', edge = ''] = /^(margin|padding|border)(.*?)(?:Width)?$/.exec(name) ?? [];
  const setter = name[0]!.toUpperCase() + name.slice(1);
  if (name in WORDS)
    set(
      name === 'position' ? 'PositionType' : setter,
      constant(`${WORDS[name]}_${shout(value === 'nowrap' ? 'no-wrap' : value)}`),
    );
  else if (SIZES.test(name)) set(setter, value);
  else if (PLACES.test(name)) set('Position', constant(`EDGE_${name === 'inset' ? 'ALL' : shout(name)}`), value);
  else if (name in GAPS) set('Gap', constant(`GUTTER_${GAPS[name]}`), value);
  else if (kind && (kind !== 'border' || name.endsWith('Width')))
    set(kind[0]!.toUpperCase() + kind.slice(1), constant(`EDGE_${EDGES[edge] ?? shout(edge)}`), value);
};

const createNode = (node: HostNode, config: Config, refuse: (style: string, node: HostNode) => void): Node => {
  const made = yoga.Node.create(config);
  for (const [name, value] of Object.entries(node.style))
    try {
      applyStyle(made, name, value);
    } catch {
      refuse(`${name}: ${JSON.stringify(value)}`, node);
    }
  if (!node.runs) node.children.forEach((child, index) => made.insertChild(createNode(child, config, refuse), index));
  else if (node.runs.some(({ text }) => text))
    made.setMeasureFunc((width, widthMode, height, heightMode) => {
      const room = (length: number, mode: number) => (mode === yoga.MEASURE_MODE_UNDEFINED ? Infinity : length);
      const text = setText(node, room(width, widthMode), room(height, heightMode));
      const size = (own: number, given: number, mode: number) =>
        mode === yoga.MEASURE_MODE_EXACTLY ? given : Math.min(own, room(given, mode));
      return { width: size(text.width, width, widthMode), height: size(text.height, height, heightMode) };
    });
  return made;
};

const sidesOf = (length: (edge: number) => number): Sides => ({
  left: length(yoga.EDGE_LEFT),
  top: length(yoga.EDGE_TOP),
  right: length(yoga.EDGE_RIGHT),
  bottom: length(yoga.EDGE_BOTTOM),
});
const place = (node: HostNode, laid: Node, x: number, y: number) => {
  const { left, top, width, height } = laid.getComputedLayout();
  node.box = { left, top, x: x + left, y: y + top, width, height };
  node.border = sidesOf((edge) => laid.getComputedBorder(edge));
  const padding = sidesOf((edge) => laid.getComputedPadding(edge));
  node.inset = sidesOf(() => 0);
  for (const side of ['left', 'top', 'right', 'bottom'] as const) node.inset[side] = node.border[side] + padding[side];
  if (node.runs) {
    // Boxes end at whole pixels: a third of a point more does no harm.
    const room = (whole: number, from: number, to: number) => Math.max(0, whole - from - to) + 0.34;
    const { inset } = node;
    node.text = setText(node, room(width, inset.left, inset.right), room(height, inset.top, inset.bottom));
  } else node.children.forEach((child, index) => place(child, laid.getChild(index), node.box.x, node.box.y));
};

/** Gives everything in the window its place. `refuse` hears of styles that phones don't take. */
export const layOut = (children: HostNode[], refuse: (style: string, node: HostNode) => void) => {
  const { width, height } = Dimensions.get('window');
  const config = yoga.Config.create();
  config.setPointScaleFactor(PixelRatio.get());
  config.setErrata(yoga.ERRATA_ALL); // React Native's choice
  const window = { type: 'window', props: {}, style: { width, height }, children } as unknown as HostNode;
  const laid = createNode(window, config, refuse);
  laid.calculateLayout(width, height, yoga.DIRECTION_LTR);
  place(window, laid, 0, 0);
  laid.freeRecursive();
  config.free();
  return window;
};
