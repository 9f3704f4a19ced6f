import type { FlashListRef } from '@shopify/flash-list';
import { useState, type RefObject } from 'react';

/** In rows. A phone shows fewer. */
const PART = 10;

/**
 * Which row stands in the middle of what is seen of a list. `part` changes after every few rows that are scrolled: call
 * `follow` at each scroll.
 */
export const useMiddleRow = <Row>(list: RefObject<FlashListRef<Row> | null>) => {
  const [part, setPart] = useState(0);
  /** Only for a list that has rows: before, it can't tell. */
  const getIndex = () => {
    const { startIndex, endIndex } = list.current?.computeVisibleIndices() ?? { startIndex: 0, endIndex: 0 };
    return Math.max(0, Math.floor((startIndex + endIndex) / 2));
  };
  return { part, getIndex, follow: () => setPart(Math.floor(getIndex() / PART)) };
};
