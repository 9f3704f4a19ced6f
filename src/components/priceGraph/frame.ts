/**
 * The area of a graph inside its SVG, in SVG coordinates. `toX` converts a time between 0 and 1 to a coordinate, and
 * `toY` converts a price.
 */
export interface GraphFrame {
  left: number;
  right: number;
  top: number;
  bottom: number;
  /** The highest price on the vertical axis, which starts at 0. */
  maxPrice: number;
  toX: (time: number) => number;
  toY: (price: number) => number;
}

/** Space for the axis labels. */
const MARGINS = { left: 40, right: 20, top: 10, bottom: 40 };

export const getGraphFrame = (width: number, height: number, maxPrice: number): GraphFrame => {
  const [left, right, top, bottom] = [MARGINS.left, width - MARGINS.right, MARGINS.top, height - MARGINS.bottom];
  return {
    left,
    right,
    top,
    bottom,
    maxPrice,
    toX: (time) => left + time * (right - left),
    toY: (price) => bottom - (maxPrice ? price / maxPrice : 0) * (bottom - top),
  };
};
