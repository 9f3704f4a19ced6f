import { areaOf, hasRoom, layerOf, overlap, type Area } from './faults';
import type { HostNode } from './hostTree';
import { isClipping, isHidden } from './paint';
import { ownersOf } from './reactTree';
import { offsetOf, type Screen } from './screenNow';
import { textOf } from './texts';

interface Pressable {
  name: string;
  /** Where it feels a finger. */
  reach: Area;
  isSeen: boolean;
  owners: string;
  /** What can be pressed around it. */
  around?: Pressable;
  /** Things of different layers may lie over one another. */
  layer: string;
}

/** In points, less what the edge of the screen may take. */
const LEAST = 42;
const wordsIn = (node: HostNode): string => textOf(node) || node.children.map(wordsIn).filter(Boolean).join(' ');

const pressablesOf = ({ window }: Screen) => {
  const found: Pressable[] = [];
  const look = (node: HostNode, dx: number, dy: number, room: Area, seen: Area, layer: string, around?: Pressable) => {
    const { type, props, style, box, children } = node;
    if (isHidden(node) || style.pointerEvents === 'none') return;
    const own = areaOf({ ...box, x: box.x + dx, y: box.y + dy });
    // A finger scrolls what is half hidden there.
    const inner = type === 'RCTScrollView' ? areaOf(window.box) : isClipping(node) ? overlap(own, room) : room;
    const shown = type === 'RCTScrollView' ? overlap(own, seen) : seen;
    const level = layerOf(node, own, layer);
    let pressable = around;
    if (props.onClick && !props.accessibilityState?.disabled && hasRoom(own)) {
      const { left = 0, right = 0, top = 0, bottom = 0 } = props.hitSlop ?? {};
      const felt = { left: own.left - left, top: own.top - top, right: own.right + right, bottom: own.bottom + bottom };
      pressable = {
        name: JSON.stringify((props['aria-label'] ?? props.accessibilityLabel ?? wordsIn(node)).slice(0, 60)),
        reach: overlap(felt, room),
        isSeen: own.left >= seen.left && own.top >= seen.top && own.right <= seen.right && own.bottom <= seen.bottom,
        owners: ownersOf(node.fiber),
        around,
        layer: level,
      };
      found.push(pressable);
    }
    const { x, y } = offsetOf(node);
    for (const child of children) look(child, dx - x, dy - y, inner, shown, level, pressable);
  };
  look(window, 0, 0, areaOf(window.box), areaOf(window.box), '');
  return found.filter(({ isSeen }) => isSeen);
};

const isInside = (one: Pressable, other: Pressable): boolean =>
  one.around === other || (!!one.around && isInside(one.around, other));

/** Names what a finger hardly finds, and neighbours that feel the same finger. */
export const pressFaultsOf = (screen: Screen) => {
  const pressables = pressablesOf(screen);
  const faults = new Set<string>();
  pressables.forEach((one, index) => {
    const { left, top, right, bottom } = one.reach;
    const [width, height] = [right - left, bottom - top];
    if (width < LEAST || height < LEAST)
      faults.add(`${one.name} feels a finger on ${Math.round(width)} × ${Math.round(height)} points (${one.owners})`);
    for (const other of pressables.slice(index + 1)) {
      const both = overlap(one.reach, other.reach);
      if (one.layer !== other.layer || isInside(other, one)) continue;
      if (both.right - both.left > 1 && both.bottom - both.top > 1)
        faults.add(`${one.name} and ${other.name} feel the same finger (${one.owners})`);
    }
  });
  return [...faults];
};
