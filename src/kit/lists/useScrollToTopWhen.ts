import { useEffect, type RefObject } from 'react';
import type { ScrollableList } from '@/hooks/useScrollToTopBeforeDefault';

/**
 * Rows that give way to others, such as those of other filters, leave a list where it was: these begin at its top. The
 * occasion is that the list is emptied, or, where it never is, anything else than before among what the manager has chosen.
 */
export const useScrollToTopWhen = (occasion: unknown, list: RefObject<ScrollableList | null>) => {
  const written = JSON.stringify(occasion);
  useEffect(() => {
    if (written !== 'false') list.current?.scrollToOffset({ offset: 0, animated: false });
  }, [written, list]);
};
