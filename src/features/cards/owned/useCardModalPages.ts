import { useEffect, useState } from 'react';
import { resetCardModal } from '@/store/cards/cardModalSlice';
import { useAppDispatch } from '@/store/store';
import { MODAL_PUSH_TRANSITION_DELAY } from '@/theme/sizes';

/**
 * Controls a bottom sheet with two pages: a list of cards, and the selected card in a `CardModalWrapper`. When the user
 * returns to the list, the selection is reset after the transition, unless they have opened another card by then.
 */
export const useCardModalPages = () => {
  const dispatch = useAppDispatch();
  const [pageIndex, setPageIndex] = useState(0);
  useEffect(() => {
    if (pageIndex) return;
    const timer = setTimeout(() => dispatch(resetCardModal()), MODAL_PUSH_TRANSITION_DELAY);
    return () => clearTimeout(timer);
  }, [dispatch, pageIndex]);
  useEffect(() => () => void dispatch(resetCardModal()), [dispatch]);
  return { shownIndex: pageIndex, openCard: () => setPageIndex(1), goBack: () => setPageIndex(0) };
};
