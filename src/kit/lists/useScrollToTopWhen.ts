import { useEffect, type RefObject } from 'react';
import type { ScrollableList } from '@/hooks/useScrollToTopBeforeDefault';

/**
 * Rows that give way to others, such as those of other filters, leave a list where it was: these begin at its top. The
 * occasion is what changes with them and stays through a renewal: whether there are any, or what the manager has chosen.
 */
export const useScrollToTopWhen = (occasion: unknown, list: RefObject<ScrollableList | null>) => {
  const written = JSON.stringify(occasion);
  useEffect(() => {
    list.current?.scrollToOffset({ offset: 0, animated: false });
  }, [written, list]);
};
