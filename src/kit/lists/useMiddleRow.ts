import type { FlashListRef } from '@shopify/flash-list';
import { useState, type RefObject } from 'react';

/** Rows per section. More than are visible on a phone. */
const ROWS_PER_SECTION = 10;

/**
 * Tracks which row is in the middle of a list's visible part. `sectionIndex` is the index of the section that contains
 * this row. Call `updateSection` on scroll to update it.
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
