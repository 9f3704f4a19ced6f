import { useState } from 'react';
import { GALLERY_CARDS_BATCH_SIZE } from '@/constants/gallery';

/** Returns the visible part of a long list, and a function that adds the next batch when the user reaches its end. */
export const useBatches = <Item>(items: readonly Item[]) => {
  const [visibleCount, setVisibleCount] = useState(GALLERY_CARDS_BATCH_SIZE);
  const showMore = () => {
    if (visibleCount < items.length) setVisibleCount(visibleCount + GALLERY_CARDS_BATCH_SIZE);
  };
  return { visibleItems: items.slice(0, visibleCount), showMore };
};
