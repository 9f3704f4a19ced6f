import { Platform, StyleSheet } from 'react-native';
import { initialWindowMetrics } from 'react-native-safe-area-context';
import { childrenOf, ownersOf, styleOf, type Fiber } from './reactTree';
import { runsOf, type SetText, type TextNode } from './texts';

export interface Sides {
  left: number;
  top: number;
  right: number;
  bottom: number;
}
/** `left` and `top` are its place in the box around it, `x` and `y` its place in the window. */
export interface Box {
  left: number;
  top: number;
  x: number;
  y: number;
  width: number;
  height: number;
}
/** A view, text or picture as the phone has it. */
export interface HostNode extends TextNode {
  type: string;
  fiber?: Fiber;
  children: HostNode[];
  // Known once it is laid out:
  box: Box;
  border: Sides;
  /** Border and padding. */
  inset: Sides;
  text?: SetText;
}

/** What the native side gives its views by itself. */
const OWN_STYLES: Record<string, (props: any) => object> = {
  RCTScrollView: ({ horizontal }) => ({
    flexGrow: 1,
    flexShrink: 1,
    flexDirection: horizontal ? 'row' : 'column',
    overflow: 'scroll',
  }),
  RNCViewPager: () => ({ overflow: 'hidden' }),
  Modal: () => StyleSheet.absoluteFill,
  TextInput: () => (Platform.OS === 'android' ? { paddingHorizontal: 4, paddingTop: 10, paddingBottom: 11 } : {}),
};

/** The page of a pager that shows: tabs know it, and a pager of its own starts with it. */
const pageOf = ({ props, fiber }: HostNode): number => {
  for (let one = fiber; one; one = one.return ?? undefined) {
    const index = one.memoizedProps?.navigationState?.index;
    if (typeof index === 'number') return index;
  }
  return props.initialPage ?? 0;
};

const arrange = (node: HostNode) => {
  const { type, props, children } = node;
  const content = children.at(-1);
  if (type === 'RCTScrollView' && content) {
    const own = styleOf({ style: props.contentContainerStyle });
    content.style = { ...(props.horizontal && { flexDirection: 'row' }), ...own, ...content.style };
    // What stays at the top lies over the rest.
    for (const index of props.stickyHeaderIndices ?? []) {
      const header = content.children[index];
      if (header) header.style = { zIndex: 1, ...header.style };
    }
  }
  if (type === 'RNCSafeAreaView') {
    const { edges = {} } = props;
    for (const [side, inset] of Object.entries(initialWindowMetrics!.insets)) {
      const padding = `padding${side[0]!.toUpperCase()}${side.slice(1)}`;
      const own = node.style[padding] ?? node.style.padding ?? 0;
      if (edges[side] !== 'off') node.style = { ...node.style, [padding]: own + inset };
    }
  }
  if (type === 'RNCViewPager') {
    const shown = pageOf(node);
    children.forEach((page, index) => {
      const left = `${(index - shown) * 100}%`;
      page.style = { ...page.style, position: 'absolute', top: 0, left, width: '100%', height: '100%' };
    });
  }
};

/** A screen below others, or a tab that is not chosen. */
export const isCovered = ({ type, props }: Pick<HostNode, 'type' | 'props'>) =>
  type === 'RNSScreen' && props.activityState === 0;

const NOWHERE: Box = { left: 0, top: 0, x: 0, y: 0, width: 0, height: 0 };
const NO_SIDES: Sides = { left: 0, top: 0, right: 0, bottom: 0 };

/** The native views as React has them now. `complain` hears of texts that stand outside a `Text`: phones crash there. */
export const readTree = (fiber: Fiber, complain: (text: string, owners: string) => void): HostNode => {
  const { type, memoizedProps: props } = fiber;
  const node: HostNode = {
    type,
    props,
    fiber,
    style: styleOf(props, OWN_STYLES[type]?.(props)),
    children: [],
    box: NOWHERE,
    border: NO_SIDES,
    inset: NO_SIDES,
  };
  if (type === 'Text') node.runs = runsOf(fiber);
  else if (type === 'TextInput') {
    const typed: string = props.value ?? props.defaultValue ?? '';
    const style = typed ? node.style : { ...node.style, color: props.placeholderTextColor };
    const shown = props.secureTextEntry ? '•'.repeat(typed.length) : typed;
    node.runs = [{ text: shown || props.placeholder || ' ', style }];
    if (!props.multiline) node.props = { ...props, numberOfLines: 1 };
  } else if (!type.startsWith('RNSVG') && !isCovered(node))
    for (const child of childrenOf(fiber)) {
      if (typeof child !== 'string') {
        if (!child.type.endsWith('RefreshControl')) node.children.push(readTree(child, complain));
      } else complain(child, ownersOf(fiber));
    }
  arrange(node);
  return node;
};
