import { useEffect, useState } from 'react';
import { resetCardModal } from '@/store/cards/cardModalSlice';
import { useAppDispatch } from '@/store/store';
import { MODAL_PUSH_TRANSITION_DELAY } from '@/theme/sizes';

/**
 * For a sheet that lists cards and shows the chosen one on its second page, a `CardModalWrapper`. What is shown there is
 * forgotten as soon as nothing of it can be seen, and not before: by then another card may have been chosen.
 */
export const useCardModalPages = () => {
  const dispatch = useAppDispatch();
  const [shown, setShown] = useState(0);
  useEffect(() => {
    if (shown) return;
    const timer = setTimeout(() => dispatch(resetCardModal()), MODAL_PUSH_TRANSITION_DELAY);
    return () => clearTimeout(timer);
  }, [dispatch, shown]);
  useEffect(() => () => void dispatch(resetCardModal()), [dispatch]);
  return { shown, openCard: () => setShown(1), goBack: () => setShown(0) };
};
