import { useState } from 'react';
import { GALLERY_CARDS_BATCH_SIZE } from '@/constants/gallery';

/** The beginning of a long list, and more of it each time that its end is reached. */
export const useBatches = <Item>(items: readonly Item[]) => {
  const [count, setCount] = useState(GALLERY_CARDS_BATCH_SIZE);
  const showMore = () => {
    if (count < items.length) setCount(count + GALLERY_CARDS_BATCH_SIZE);
  };
  return { shown: items.slice(0, count), showMore };
};
