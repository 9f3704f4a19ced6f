import { toArea, hasSize, getLayer, intersect, type Area } from './findLayoutFaults';
import type { HostNode } from './hostTree';
import { isClipping, isHidden } from './paint';
import { getOwnerNames } from './reactTree';
import { getScrollOffset, type Screen } from './readScreen';
import { getText } from './texts';

interface Pressable {
  name: string;
  /** Area that responds to touches. */
  touchArea: Area;
  isFullyVisible: boolean;
  owners: string;
  /** Nearest pressable ancestor. */
  parent?: Pressable;
  /** Name of the element's layer. Elements on different layers may overlap. */
  layer: string;
}

/**
 * Minimum width and height of a touch area, in points. This is 2 less than recommended, because the screen's edge may
 * cut some off.
 */
const MIN_TOUCH_SIZE = 42;
const getNestedText = (node: HostNode): string =>
  getText(node) || node.children.map(getNestedText).filter(Boolean).join(' ');

const findPressables = ({ window }: Screen) => {
  const pressables: Pressable[] = [];
  const visitNode = (
    node: HostNode,
    dx: number,
    dy: number,
    clippingArea: Area,
    visibleArea: Area,
    layer: string,
    parent?: Pressable,
  ) => {
    const { type, props, style, box, children } = node;
    if (isHidden(node) || style.pointerEvents === 'none') return;
    const area = toArea({ ...box, x: box.x + dx, y: box.y + dy });
    // Scroll views don't reduce touch areas, because the user can scroll to partly hidden content.
    const innerClippingArea =
      type === 'RCTScrollView' ? toArea(window.box) : isClipping(node) ? intersect(area, clippingArea) : clippingArea;
    const innerVisibleArea = type === 'RCTScrollView' ? intersect(area, visibleArea) : visibleArea;
    const ownLayer = getLayer(node, area, layer);
    let pressable = parent;
    if (props.onClick && !props.accessibilityState?.disabled && hasSize(area)) {
      const { left = 0, right = 0, top = 0, bottom = 0 } = props.hitSlop ?? {};
      const extendedArea = {
        left: area.left - left,
        top: area.top - top,
        right: area.right + right,
        bottom: area.bottom + bottom,
      };
      pressable = {
        name: JSON.stringify((props['aria-label'] ?? props.accessibilityLabel ?? getNestedText(node)).slice(0, 60)),
        touchArea: intersect(extendedArea, clippingArea),
        isFullyVisible:
          area.left >= visibleArea.left &&
          area.top >= visibleArea.top &&
          area.right <= visibleArea.right &&
          area.bottom <= visibleArea.bottom,
        owners: getOwnerNames(node.fiber),
        parent,
        layer: ownLayer,
      };
      pressables.push(pressable);
    }
    const { x, y } = getScrollOffset(node);
    for (const child of children)
      visitNode(child, dx - x, dy - y, innerClippingArea, innerVisibleArea, ownLayer, pressable);
  };
  visitNode(window, 0, 0, toArea(window.box), toArea(window.box), '');
  return pressables.filter(({ isFullyVisible }) => isFullyVisible);
};

const isDescendantOf = (pressable: Pressable, other: Pressable): boolean =>
  pressable.parent === other || (!!pressable.parent && isDescendantOf(pressable.parent, other));

/** Returns descriptions of touch targets that are too small or overlap. */
export const findTouchFaults = (screen: Screen) => {
  const pressables = findPressables(screen);
  const faults = new Set<string>();
  pressables.forEach((pressable, index) => {
    const { left, top, right, bottom } = pressable.touchArea;
    const [width, height] = [right - left, bottom - top];
    if (width < MIN_TOUCH_SIZE || height < MIN_TOUCH_SIZE)
      faults.add(
        `${pressable.name} has a touch area of ${Math.round(width)} × ${Math.round(height)} points instead of 44 × 44 (${pressable.owners})`,
      );
    for (const other of pressables.slice(index + 1)) {
      const overlap = intersect(pressable.touchArea, other.touchArea);
      if (pressable.layer !== other.layer || isDescendantOf(other, pressable)) continue;
      if (overlap.right - overlap.left > 1 && overlap.bottom - overlap.top > 1)
        faults.add(`${pressable.name} and ${other.name} have overlapping touch areas (${pressable.owners})`);
    }
  });
  return [...faults];
};
