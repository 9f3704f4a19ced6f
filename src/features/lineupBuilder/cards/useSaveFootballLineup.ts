import { useCallback } from 'react';
import { useTranslate } from '@/hooks/useTranslate';
import { push } from '@/platform/navigation';
import { saveFootballLineup } from '@/store/lineupBuilder/lineupOperations';
import { useAppDispatch } from '@/store/store';
import { upperFirst } from '@/utils/upperFirst';

/** Saves without keeping the manager waiting. A refusal reaches him wherever he is by then. */
export const useSaveFootballLineup = () => {
  const dispatch = useAppDispatch();
  const translate = useTranslate();
  return useCallback(
    async (asked: Parameters<typeof saveFootballLineup>[0]) => {
      const end = await dispatch(saveFootballLineup(asked));
      // A lineup without cards is deleted instead.
      if (saveFootballLineup.rejected.match(end) && asked.lineup.cards.some((entry) => !!entry))
        push('ErrorBottomSheet', { title: upperFirst(translate('errors.saveFailed')), noContact: true });
    },
    [dispatch, translate],
  );
};
