import { useEffect, type RefObject } from 'react';
import type { ScrollableList } from '@/hooks/useScrollToTopBeforeDefault';

/**
 * Rows that give way to others, such as those of other filters, leave a list where it was: these begin at its top. The
 * occasion is that the list is emptied, or, where it never is, what the manager has chosen.
 */
export const useScrollToTopWhen = (occasion: boolean | string | object, list: RefObject<ScrollableList | null>) =>
  useEffect(() => {
    if (occasion) list.current?.scrollToOffset({ offset: 0, animated: false });
  }, [occasion, list]);
