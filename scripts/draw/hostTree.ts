import { Platform, StyleSheet } from 'react-native';
import { initialWindowMetrics } from 'react-native-safe-area-context';
import { getHostChildren, getOwnerNames, getStyle, type Fiber } from './reactTree';
import { getTextRuns, type TextLayout, type TextNode } from './texts';

export interface EdgeInsets {
  left: number;
  top: number;
  right: number;
  bottom: number;
}
/** Position and size of a node. `left` and `top` are relative to the parent, `x` and `y` to the window. */
export interface Box {
  left: number;
  top: number;
  x: number;
  y: number;
  width: number;
  height: number;
}
/** A native view, text or image. */
export interface HostNode extends TextNode {
  type: string;
  fiber?: Fiber;
  children: HostNode[];
  // The layout sets the fields below.
  box: Box;
  border: EdgeInsets;
  /** Border plus padding. */
  inset: EdgeInsets;
  text?: TextLayout;
}

/** Styles that components have by default on devices, but not in Jest. */
const NATIVE_DEFAULT_STYLES: Record<string, (props: any) => object> = {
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

/** Returns the index of a pager's visible page, which is the selected tab or else the pager's initial page. */
const getVisiblePageIndex = ({ props, fiber }: HostNode): number => {
  for (let current = fiber; current; current = current.return ?? undefined) {
    const index = current.memoizedProps?.navigationState?.index;
    if (typeof index === 'number') return index;
  }
  return props.initialPage ?? 0;
};

const applyNativeBehavior = (node: HostNode) => {
  const { type, props, children } = node;
  const content = children.at(-1);
  if (type === 'RCTScrollView' && content) {
    const own = getStyle({ style: props.contentContainerStyle });
    content.style = { ...(props.horizontal && { flexDirection: 'row' }), ...own, ...content.style };
    // Draws sticky headers above the content that they cover.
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
    const visiblePageIndex = getVisiblePageIndex(node);
    children.forEach((page, index) => {
      const left = `${(index - visiblePageIndex) * 100}%`;
      page.style = { ...page.style, position: 'absolute', top: 0, left, width: '100%', height: '100%' };
    });
  }
};

/** Whether the view is a screen that is covered by another one or in an inactive tab. */
export const isCoveredScreen = ({ type, props }: Pick<HostNode, 'type' | 'props'>) =>
  type === 'RNSScreen' && props.activityState === 0;

const EMPTY_BOX: Box = { left: 0, top: 0, x: 0, y: 0, width: 0, height: 0 };
const NO_INSETS: EdgeInsets = { left: 0, top: 0, right: 0, bottom: 0 };

/**
 * Converts a part of React's tree to native views. `onStrayText` is called for texts outside of a `Text`, which devices
 * don't show.
 */
export const createHostTree = (fiber: Fiber, onStrayText: (text: string, owners: string) => void): HostNode => {
  const { type, memoizedProps: props } = fiber;
  const node: HostNode = {
    type,
    props,
    fiber,
    style: getStyle(props, NATIVE_DEFAULT_STYLES[type]?.(props)),
    children: [],
    box: EMPTY_BOX,
    border: NO_INSETS,
    inset: NO_INSETS,
  };
  if (type === 'Text') node.runs = getTextRuns(fiber);
  else if (type === 'TextInput') {
    const typedText: string = props.value ?? props.defaultValue ?? '';
    const style = typedText ? node.style : { ...node.style, color: props.placeholderTextColor };
    const visibleText = props.secureTextEntry ? '•'.repeat(typedText.length) : typedText;
    node.runs = [{ text: visibleText || props.placeholder || ' ', style }];
    if (!props.multiline) node.props = { ...props, numberOfLines: 1 };
  } else if (!type.startsWith('RNSVG') && !isCoveredScreen(node))
    for (const child of getHostChildren(fiber)) {
      if (typeof child !== 'string') {
        if (!child.type.endsWith('RefreshControl')) node.children.push(createHostTree(child, onStrayText));
      } else onStrayText(child, getOwnerNames(fiber));
    }
  applyNativeBehavior(node);
  return node;
};
