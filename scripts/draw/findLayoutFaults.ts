import { Platform } from 'react-native';
import type { Box, HostNode } from './hostTree';
import { isClipping, isHidden } from './paint';
import { getOwnerNames } from './reactTree';
import { getScrollOffset, type Screen } from './readScreen';
import { getText } from './texts';
import { toCanvasColor } from './toCanvasColor';

export interface Area {
  left: number;
  top: number;
  right: number;
  bottom: number;
}
export const toArea = ({ x, y, width, height }: Pick<Box, 'x' | 'y' | 'width' | 'height'>): Area => ({
  left: x,
  top: y,
  right: x + width,
  bottom: y + height,
});
/** Returns the intersection of two areas. Its size is negative if they don't touch. */
export const intersect = (a: Area, b: Area): Area => ({
  left: Math.max(a.left, b.left),
  top: Math.max(a.top, b.top),
  right: Math.min(a.right, b.right),
  bottom: Math.min(a.bottom, b.bottom),
});
export const hasSize = ({ left, top, right, bottom }: Area) => right > left && bottom > top;

/** Values that a node inherits from its ancestors. */
interface InheritedValues {
  /** Horizontal and vertical offset, caused by scroll views and transforms. */
  dx: number;
  dy: number;
  /** Area in which the node is visible. */
  visibleArea: Area;
  /** Area that the clipping ancestors leave visible, up to the nearest scroll view. */
  frame?: Area;
  isInScrollView: boolean;
  /** Whether the node is rotated or scaled, which makes its position unknown. */
  isTransformed: boolean;
  /** Name of the node's layer. Elements on different layers may overlap. */
  layer: string;
}
interface VisibleText {
  words: string;
  area: Area;
  layer: string;
  owners: string;
}

let lastScreenId = 0;
/** Returns the node's layer. Screens and absolutely positioned views start a new one. */
export const getLayer = ({ type, style }: HostNode, { left, top }: Area, outer: string) => {
  if (/^RNS\w*Screen$/.test(type)) return `${outer} screen ${++lastScreenId}`;
  return style.position === 'absolute' ? `${outer} ${left},${top}` : outer;
};

/** Smallest readable scale of a text that shrinks to fit. */
const MIN_FONT_SCALE = 0.7;
/** Height of capital letters and depth of descenders, such as the lower end of "g", relative to the font size. */
const CAPITAL_HEIGHT = 0.7;
const DESCENDER_DEPTH = 0.2;
const formatPoints = (length: number) => `${Math.round(length * 10) / 10} points`;

/** Returns descriptions of the ways in which a text doesn't fit into its box. */
const findTextFaults = (node: HostNode): string[] => {
  const { text, inset, box, props, type } = node;
  if (!text?.lines.length || type !== 'Text') return [];
  const textFaults: string[] = [];
  const width = box.width - inset.left - inset.right;
  const height = box.height - inset.top - inset.bottom;
  const maxLineWidth = Math.max(...text.lines.map((line) => line.width));
  if (!props.numberOfLines && maxLineWidth > width + 1)
    textFaults.push(`wider than its box by ${formatPoints(maxLineWidth - width)}`);
  if (props.numberOfLines !== 1 && text.lines.some(({ isBroken }) => isBroken)) textFaults.push('broken within a word');
  if (text.fontScale < MIN_FONT_SCALE) textFaults.push(`shrunk to ${Math.round(text.fontScale * 100)} %`);
  // iOS draws only the lines that fit. Android cuts the text off at the edge of its box.
  const hiddenLines =
    Platform.OS === 'ios' ? text.lines.filter((line, index) => index && line.top + line.height > height + 1).length : 0;
  if (hiddenLines) textFaults.push(`missing ${hiddenLines} of its ${text.lines.length} lines`);
  const lastLine = text.lines[text.lines.length - 1 - hiddenLines]!;
  const fontSize = Math.max(...lastLine.parts.map(({ font }) => font.size));
  const descender = lastLine.parts.some((item) => /[gjpqyç,;()]/.test(item.text)) ? DESCENDER_DEPTH * fontSize : 0;
  const hiddenHeight = lastLine.baseline + descender - height;
  if (hiddenHeight > 0.4) textFaults.push(`cut off at the bottom by ${formatPoints(hiddenHeight)}`);
  return textFaults;
};

/** Returns the area of a text's letters, without the space around them. */
const getLetterArea = ({ text, inset, box, style }: HostNode, { dx, dy }: InheritedValues): Area => {
  const availableWidth = box.width - inset.left - inset.right;
  const width = Math.min(availableWidth, Math.max(...text!.lines.map((line) => line.width)));
  const alignment = { center: 0.5, right: 1 }[style.textAlign as string] ?? 0;
  const left = box.x + dx + inset.left + (availableWidth - width) * alignment;
  const top = box.y + dy + inset.top;
  const [firstLine, lastLine] = [text!.lines[0]!, text!.lines.at(-1)!];
  const fontSize = Math.max(...firstLine.parts.map(({ font }) => font.size));
  return {
    left,
    right: left + width,
    top: top + firstLine.baseline - CAPITAL_HEIGHT * fontSize,
    bottom: top + lastLine.baseline,
  };
};

/**
 * Returns descriptions of visual problems. If `includesOffscreen` is set, the positions of texts outside of the window
 * are checked as well.
 */
export const findLayoutFaults = ({ window, refused }: Screen, includesOffscreen = false) => {
  const faults = new Set(refused);
  const texts: VisibleText[] = [];

  const checkText = (node: HostNode, outer: InheritedValues) => {
    const words = JSON.stringify(getText(node).slice(0, 60));
    const owners = getOwnerNames(node.fiber);
    const report = (problem: string) => faults.add(`${words} is ${problem} (${owners})`);
    for (const textFault of findTextFaults(node)) report(textFault);
    if (outer.isTransformed || !getText(node).trim() || !node.text?.lines.length) return;
    const area = getLetterArea(node, outer);
    if (!includesOffscreen && !hasSize(intersect(area, outer.visibleArea))) return;
    const { frame } = outer;
    if (frame && hasSize(intersect(area, frame))) {
      const excess = Math.max(
        frame.top - area.top,
        area.bottom - frame.bottom,
        frame.left - area.left,
        area.right - frame.right,
      );
      if (excess > 1) report(`cut off by its container by ${formatPoints(excess)}`);
    }
    if (!outer.isInScrollView && (area.left < -1 || area.right > window.box.width + 1)) report('outside the screen');
    texts.push({ words, area, layer: outer.layer, owners });
  };

  const checkNode = (node: HostNode, outer: InheritedValues) => {
    if (isHidden(node)) return;
    const { type, style, box, children } = node;
    let inner = outer;
    const area = toArea({ ...box, x: box.x + outer.dx, y: box.y + outer.dy });
    if (isClipping(node)) {
      // Only content that scrolls may be partly hidden.
      const isScrollView = type === 'RCTScrollView';
      const frame = isScrollView ? undefined : intersect(area, outer.frame ?? area);
      inner = {
        ...inner,
        visibleArea: intersect(area, outer.visibleArea),
        frame,
        isInScrollView: isScrollView || outer.isInScrollView,
      };
    }
    for (const [name, value] of [style.transform ?? []].flat().flatMap((step) => Object.entries<any>(step))) {
      if (name === 'translateX' && typeof value === 'number') inner = { ...inner, dx: inner.dx + value };
      else if (name === 'translateY' && typeof value === 'number') inner = { ...inner, dy: inner.dy + value };
      else if (parseFloat(value) !== (name.startsWith('scale') ? 1 : 0)) inner = { ...inner, isTransformed: true };
    }
    inner = { ...inner, layer: getLayer(node, area, inner.layer) };
    if (node.text) checkText(node, inner);

    const owners = getOwnerNames(node.fiber);
    const isFlat = !box.width !== !box.height;
    if (/Image/.test(type) && isFlat) faults.add(`A picture is ${box.width} × ${box.height} (${owners})`);
    // Android shows the shadow of a translucent box through its background.
    const opacity = Number(/([\d.]+)\)$/.exec(toCanvasColor(style.backgroundColor) ?? '')?.[1] ?? 0);
    if (style.elevation > 0 && style.shadowOpacity !== 0 && opacity > 0 && opacity < 1)
      faults.add(`The shadow of a translucent box is visible through it (${owners})`);

    const { x, y } = getScrollOffset(node);
    for (const child of children) checkNode(child, { ...inner, dx: inner.dx - x, dy: inner.dy - y });
  };
  checkNode(window, {
    dx: 0,
    dy: 0,
    visibleArea: toArea(window.box),
    isInScrollView: false,
    isTransformed: false,
    layer: '',
  });

  texts.forEach((item, index) => {
    for (const other of texts.slice(index + 1)) {
      const { left, top, right, bottom } = intersect(item.area, other.area);
      if (item.layer === other.layer && right - left > 1.5 && bottom - top > 1.5)
        faults.add(`${item.words} and ${other.words} overlap by ${formatPoints(right - left)} (${item.owners})`);
    }
  });
  return [...faults];
};
