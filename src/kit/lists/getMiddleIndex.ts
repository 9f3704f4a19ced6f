import type { FlashListRef } from '@shopify/flash-list';
import type { RefObject } from 'react';

/** Which row stands in the middle of what is seen of a list. Only for one that has rows: before, it can't tell. */
export const getMiddleIndex = <Row>(list: RefObject<FlashListRef<Row> | null>) => {
  const { startIndex, endIndex } = list.current?.computeVisibleIndices() ?? { startIndex: 0, endIndex: 0 };
  return Math.max(0, Math.floor((startIndex + endIndex) / 2));
};
