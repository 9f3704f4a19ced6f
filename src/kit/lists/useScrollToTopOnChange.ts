import { useEffect, type RefObject } from 'react';
import type { ScrollableList } from '@/hooks/useScrollToTopBeforeDefault';

/**
 * Scrolls a list to the top when `trigger` changes, because a list keeps its scroll position when its rows are
 * replaced. `trigger` must not change on a refresh: pass the selected filters, for example, or whether there are any
 * rows.
 */
export const useScrollToTopOnChange = (trigger: unknown, listRef: RefObject<ScrollableList | null>) => {
  const serializedTrigger = JSON.stringify(trigger);
  useEffect(() => {
    listRef.current?.scrollToOffset({ offset: 0, animated: false });
  }, [serializedTrigger, listRef]);
};
