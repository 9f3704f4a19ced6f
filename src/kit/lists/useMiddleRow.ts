import type { FlashListRef } from '@shopify/flash-list';
import { useState, type RefObject } from 'react';

/** More rows than are visible on a phone. */
const ROWS_PER_SECTION = 10;

/**
 * Tracks the row in the middle of the visible part of a list. `sectionIndex` is its index divided by `ROWS_PER_SECTION` and
 * rounded down, and is updated when `updateSection` is called on scroll.
 */
export const useMiddleRow = <Row>(listRef: RefObject<FlashListRef<Row> | null>) => {
  const [sectionIndex, setSectionIndex] = useState(0);
  /** Must only be called if the list has rows. */
  const getMiddleIndex = () => {
    const { startIndex, endIndex } = listRef.current?.computeVisibleIndices() ?? { startIndex: 0, endIndex: 0 };
    return Math.max(0, Math.floor((startIndex + endIndex) / 2));
  };
  return {
    sectionIndex,
    getMiddleIndex,
    updateSection: () => setSectionIndex(Math.floor(getMiddleIndex() / ROWS_PER_SECTION)),
  };
};
