import { Platform } from 'react-native';
import { colorOf } from './colorOf';
import type { Box, HostNode } from './hostTree';
import { isClipping, isHidden } from './paint';
import { ownersOf } from './reactTree';
import { offsetOf, type Screen } from './screenNow';
import { textOf } from './texts';

export interface Area {
  left: number;
  top: number;
  right: number;
  bottom: number;
}
export const areaOf = ({ x, y, width, height }: Pick<Box, 'x' | 'y' | 'width' | 'height'>): Area => ({
  left: x,
  top: y,
  right: x + width,
  bottom: y + height,
});
/** What two areas share; it may be less than nothing. */
export const overlap = (a: Area, b: Area): Area => ({
  left: Math.max(a.left, b.left),
  top: Math.max(a.top, b.top),
  right: Math.min(a.right, b.right),
  bottom: Math.min(a.bottom, b.bottom),
});
export const hasRoom = ({ left, top, right, bottom }: Area) => right > left && bottom > top;

/** Where a node stands, beyond what its own box says. */
interface Surroundings {
  /** How far scroll views and animations have moved it. */
  dx: number;
  dy: number;
  /** What of it can be seen. */
  seen: Area;
  /** The nearest boxes that cut off what is larger, as far as nothing scrolls in them. */
  frame?: Area;
  scrolls: boolean;
  /** Turned or scaled: its place is not known. */
  isTurned: boolean;
  /** Things of different layers may lie over one another. */
  layer: string;
}
interface SeenText {
  words: string;
  area: Area;
  layer: string;
  owners: string;
}

let screens = 0;
/** Whatever lies in it lies over the rest: another screen, or a box with a place of its own. */
export const layerOf = ({ type, style }: HostNode, { left, top }: Area, around: string) => {
  if (/^RNS\w*Screen$/.test(type)) return `${around} screen ${++screens}`;
  return style.position === 'absolute' ? `${around} ${left},${top}` : around;
};

/** Less of its size is hard to read. */
const SMALLEST_SHARE = 0.7;
/** In parts of their size: how high capitals are, and how far a "g" hangs below the line. */
const CAPITAL = 0.7;
const TAIL = 0.2;
const points = (length: number) => `${Math.round(length * 10) / 10} points`;

/** What of a text is lost in its own box. */
const lossesOf = (node: HostNode): string[] => {
  const { text, inset, box, props, type } = node;
  if (!text?.lines.length || type !== 'Text') return [];
  const losses: string[] = [];
  const width = box.width - inset.left - inset.right;
  const height = box.height - inset.top - inset.bottom;
  const widest = Math.max(...text.lines.map((line) => line.width));
  if (!props.numberOfLines && widest > width + 1) losses.push(`wider than its box by ${points(widest - width)}`);
  if (props.numberOfLines !== 1 && text.lines.some(({ isBroken }) => isBroken)) losses.push('broken within a word');
  if (text.share < SMALLEST_SHARE) losses.push(`shrunk to ${Math.round(text.share * 100)} %`);
  // An iPhone draws only the lines that have room; Android draws all, over whatever is there.
  const lost =
    Platform.OS === 'ios' ? text.lines.filter((line, at) => at && line.top + line.height > height + 1).length : 0;
  if (lost) losses.push(`without ${lost} of its ${text.lines.length} lines`);
  const last = text.lines[text.lines.length - 1 - lost]!;
  const size = Math.max(...last.parts.map(({ face }) => face.size));
  const tail = last.parts.some((one) => /[gjpqyç,;()]/.test(one.text)) ? TAIL * size : 0;
  const below = last.foot + tail - height;
  if (below > 0.4) losses.push(`cut at its foot by ${points(below)}`);
  return losses;
};

/** Where its letters are, without the air around them. */
const lettersOf = ({ text, inset, box, style }: HostNode, { dx, dy }: Surroundings): Area => {
  const room = box.width - inset.left - inset.right;
  const width = Math.min(room, Math.max(...text!.lines.map((line) => line.width)));
  const side = { center: 0.5, right: 1 }[style.textAlign as string] ?? 0;
  const left = box.x + dx + inset.left + (room - width) * side;
  const top = box.y + dy + inset.top;
  const [first, last] = [text!.lines[0]!, text!.lines.at(-1)!];
  const size = Math.max(...first.parts.map(({ face }) => face.size));
  return { left, right: left + width, top: top + first.foot - CAPITAL * size, bottom: top + last.foot };
};

/** Names what looks broken. `isWhole`: all of it will be drawn, not only what the window shows. */
export const faultsOf = ({ window, refused }: Screen, isWhole = false) => {
  const faults = new Set(refused);
  const texts: SeenText[] = [];

  const checkText = (node: HostNode, around: Surroundings) => {
    const words = JSON.stringify(textOf(node).slice(0, 60));
    const owners = ownersOf(node.fiber);
    const say = (what: string) => faults.add(`${words} is ${what} (${owners})`);
    for (const loss of lossesOf(node)) say(loss);
    if (around.isTurned || !textOf(node).trim() || !node.text?.lines.length) return;
    const area = lettersOf(node, around);
    if (!isWhole && !hasRoom(overlap(area, around.seen))) return;
    const { frame } = around;
    if (frame && hasRoom(overlap(area, frame))) {
      const over = Math.max(
        frame.top - area.top,
        area.bottom - frame.bottom,
        frame.left - area.left,
        area.right - frame.right,
      );
      if (over > 1) say(`cut by the box around it by ${points(over)}`);
    }
    if (!around.scrolls && (area.left < -1 || area.right > window.box.width + 1)) say('outside the screen');
    texts.push({ words, area, layer: around.layer, owners });
  };

  const check = (node: HostNode, around: Surroundings) => {
    if (isHidden(node)) return;
    const { type, style, box, children } = node;
    let inner = around;
    const own = areaOf({ ...box, x: box.x + around.dx, y: box.y + around.dy });
    if (isClipping(node)) {
      // What scrolls may be half hidden; what doesn't may not.
      const scrolls = type === 'RCTScrollView';
      const frame = scrolls ? undefined : overlap(own, around.frame ?? own);
      inner = { ...inner, seen: overlap(own, around.seen), frame, scrolls: scrolls || around.scrolls };
    }
    for (const [name, value] of [style.transform ?? []].flat().flatMap((step) => Object.entries<any>(step))) {
      if (name === 'translateX' && typeof value === 'number') inner = { ...inner, dx: inner.dx + value };
      else if (name === 'translateY' && typeof value === 'number') inner = { ...inner, dy: inner.dy + value };
      else if (parseFloat(value) !== (name.startsWith('scale') ? 1 : 0)) inner = { ...inner, isTurned: true };
    }
    inner = { ...inner, layer: layerOf(node, own, inner.layer) };
    if (node.text) checkText(node, inner);

    const about = ownersOf(node.fiber);
    const isFlat = !box.width !== !box.height;
    if (/Image/.test(type) && isFlat) faults.add(`A picture is ${box.width} × ${box.height} (${about})`);
    // Android draws the shadow of such a box on its own ground.
    const opacity = Number(/([\d.]+)\)$/.exec(colorOf(style.backgroundColor) ?? '')?.[1] ?? 0);
    if (style.elevation > 0 && style.shadowOpacity !== 0 && opacity > 0 && opacity < 1)
      faults.add(`A raised box lets its shadow shine through (${about})`);

    const { x, y } = offsetOf(node);
    for (const child of children) check(child, { ...inner, dx: inner.dx - x, dy: inner.dy - y });
  };
  check(window, { dx: 0, dy: 0, seen: areaOf(window.box), scrolls: false, isTurned: false, layer: '' });

  texts.forEach((one, index) => {
    for (const other of texts.slice(index + 1)) {
      const { left, top, right, bottom } = overlap(one.area, other.area);
      if (one.layer === other.layer && right - left > 1.5 && bottom - top > 1.5)
        faults.add(`${one.words} and ${other.words} overlap by ${points(right - left)} (${one.owners})`);
    }
  });
  return [...faults];
};
