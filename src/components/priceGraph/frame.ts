/** Where a graph lies in its drawing, in points, and how a time from 0 to 1 and a price get there. */
export interface Frame {
  left: number;
  right: number;
  top: number;
  bottom: number;
  /** The highest price that it shows; the lowest is 0. */
  maxPrice: number;
  toX: (time: number) => number;
  toY: (price: number) => number;
}

/** Around the graph there is room for the dates and the prices. */
const ROOM = { left: 40, right: 20, top: 10, bottom: 40 };

export const getFrame = (width: number, height: number, maxPrice: number): Frame => {
  const [left, right, top, bottom] = [ROOM.left, width - ROOM.right, ROOM.top, height - ROOM.bottom];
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
