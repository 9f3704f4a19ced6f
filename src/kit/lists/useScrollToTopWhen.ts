import { useEffect, type RefObject } from 'react';

interface ScrollableList {
  scrollToOffset: (to: { offset: number; animated: boolean }) => unknown;
}

/** Rows that give way to others, such as those of other filters, leave a list where it was: these begin at its top. */
export const useScrollToTopWhen = (isEmptied: boolean, list: RefObject<ScrollableList | null>) =>
  useEffect(() => {
    if (isEmptied) list.current?.scrollToOffset({ offset: 0, animated: false });
  }, [isEmptied, list]);
