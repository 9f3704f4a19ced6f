import { Dimensions, PixelRatio } from 'react-native';
import type { Config, Node, Yoga } from 'yoga-layout/load';
import type { HostNode, EdgeInsets } from './hostTree';
import { layOutText } from './texts';

/** React Native's layout engine. */
declare const yoga: Yoga;

const EDGE_NAMES: Record<string, string> = {
  '': 'ALL',
  Block: 'VERTICAL',
  BlockEnd: 'BOTTOM',
  BlockStart: 'TOP',
  Inline: 'HORIZONTAL',
  InlineEnd: 'END',
  InlineStart: 'START',
};
/** Prefixes of the layout engine's constants, by style. For example, `center` is `ALIGN_CENTER` for `alignItems`. */
const CONSTANT_PREFIXES: Record<string, string> = {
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
const SIZE_STYLES = /^((min|max)?(width|height)|flexBasis|flex|flexGrow|flexShrink|aspectRatio)$/i;
const POSITION_STYLES = /^(left|right|top|bottom|start|end|inset)$/;
const GUTTER_NAMES: Record<string, string> = { gap: 'ALL', rowGap: 'ROW', columnGap: 'COLUMN' };

const toConstantCase = (name: string) => name.replace(/-|(?<=[a-z])(?=[A-Z])/g, '_').toUpperCase();
const getYogaConstant = (name: string): any => {
  const value = (yoga as any)[name];
  if (value === undefined) throw new Error(`The layout engine has no constant ${name}`);
  return value;
};
const applyStyle = (node: Node, name: string, value: any) => {
  const callSetter = (setter: string, ...values: unknown[]) => (node as any)[`set${setter}`](...values);
  const [, edgeProperty = '', edge = ''] = /^(margin|padding|border)(.*?)(?:Width)?$/.exec(name) ?? [];
  const setter = name[0]!.toUpperCase() + name.slice(1);
  if (name in CONSTANT_PREFIXES)
    callSetter(
      name === 'position' ? 'PositionType' : setter,
      getYogaConstant(`${CONSTANT_PREFIXES[name]}_${toConstantCase(value === 'nowrap' ? 'no-wrap' : value)}`),
    );
  else if (SIZE_STYLES.test(name)) callSetter(setter, value);
  else if (POSITION_STYLES.test(name))
    callSetter('Position', getYogaConstant(`EDGE_${name === 'inset' ? 'ALL' : toConstantCase(name)}`), value);
  else if (name in GUTTER_NAMES) callSetter('Gap', getYogaConstant(`GUTTER_${GUTTER_NAMES[name]}`), value);
  else if (edgeProperty && (edgeProperty !== 'border' || name.endsWith('Width')))
    callSetter(
      edgeProperty[0]!.toUpperCase() + edgeProperty.slice(1),
      getYogaConstant(`EDGE_${EDGE_NAMES[edge] ?? toConstantCase(edge)}`),
      value,
    );
};

const createYogaNode = (
  node: HostNode,
  config: Config,
  onInvalidStyle: (style: string, node: HostNode) => void,
): Node => {
  const yogaNode = yoga.Node.create(config);
  for (const [name, value] of Object.entries(node.style))
    try {
      applyStyle(yogaNode, name, value);
    } catch {
      onInvalidStyle(`${name}: ${JSON.stringify(value)}`, node);
    }
  if (!node.runs)
    node.children.forEach((child, index) => yogaNode.insertChild(createYogaNode(child, config, onInvalidStyle), index));
  else if (node.runs.some(({ text }) => text))
    yogaNode.setMeasureFunc((width, widthMode, height, heightMode) => {
      const toMaxSize = (length: number, mode: number) => (mode === yoga.MEASURE_MODE_UNDEFINED ? Infinity : length);
      const text = layOutText(node, toMaxSize(width, widthMode), toMaxSize(height, heightMode));
      const limitSize = (contentSize: number, available: number, mode: number) =>
        mode === yoga.MEASURE_MODE_EXACTLY ? available : Math.min(contentSize, toMaxSize(available, mode));
      return { width: limitSize(text.width, width, widthMode), height: limitSize(text.height, height, heightMode) };
    });
  return yogaNode;
};

const getEdgeInsets = (length: (edge: number) => number): EdgeInsets => ({
  left: length(yoga.EDGE_LEFT),
  top: length(yoga.EDGE_TOP),
  right: length(yoga.EDGE_RIGHT),
  bottom: length(yoga.EDGE_BOTTOM),
});
const applyLayout = (node: HostNode, yogaNode: Node, x: number, y: number) => {
  const { left, top, width, height } = yogaNode.getComputedLayout();
  node.box = { left, top, x: x + left, y: y + top, width, height };
  node.border = getEdgeInsets((edge) => yogaNode.getComputedBorder(edge));
  const padding = getEdgeInsets((edge) => yogaNode.getComputedPadding(edge));
  node.inset = getEdgeInsets(() => 0);
  for (const side of ['left', 'top', 'right', 'bottom'] as const) node.inset[side] = node.border[side] + padding[side];
  if (node.runs) {
    // Allows the text to be a third of a point larger than its box, because boxes are rounded to whole pixels.
    const toMaxSize = (totalSize: number, startInset: number, endInset: number) =>
      Math.max(0, totalSize - startInset - endInset) + 0.34;
    const { inset } = node;
    node.text = layOutText(node, toMaxSize(width, inset.left, inset.right), toMaxSize(height, inset.top, inset.bottom));
  } else node.children.forEach((child, index) => applyLayout(child, yogaNode.getChild(index), node.box.x, node.box.y));
};

/** Lays out everything in the window. `onInvalidStyle` is called for styles that React Native doesn't support. */
export const layOut = (children: HostNode[], onInvalidStyle: (style: string, node: HostNode) => void) => {
  const { width, height } = Dimensions.get('window');
  const config = yoga.Config.create();
  config.setPointScaleFactor(PixelRatio.get());
  config.setErrata(yoga.ERRATA_ALL); // keeps Yoga's legacy behavior, as React Native does
  const window = { type: 'window', props: {}, style: { width, height }, children } as unknown as HostNode;
  const yogaNode = createYogaNode(window, config, onInvalidStyle);
  yogaNode.calculateLayout(width, height, yoga.DIRECTION_LTR);
  applyLayout(window, yogaNode, 0, 0);
  yogaNode.freeRecursive();
  config.free();
  return window;
};
