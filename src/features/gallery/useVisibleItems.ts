import { useState } from 'react';
import { GALLERY_CARDS_BATCH_SIZE } from '@/constants/gallery';

/**
 * Shows a long list in batches. Returns the visible items, and a function that adds the next batch when the user
 * reaches the end of the list.
 */
export const useVisibleItems = <Item>(items: readonly Item[]) => {
  const [visibleCount, setVisibleCount] = useState(GALLERY_CARDS_BATCH_SIZE);
  const showMore = () => {
    if (visibleCount < items.length) setVisibleCount(visibleCount + GALLERY_CARDS_BATCH_SIZE);
  };
  return { visibleItems: items.slice(0, visibleCount), showMore };
};
