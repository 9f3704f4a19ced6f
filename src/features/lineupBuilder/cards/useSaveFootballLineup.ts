import { useCallback } from 'react';
import { useTranslate } from '@/hooks/useTranslate';
import { isShown, push } from '@/platform/navigation';
import { setLineupBuilderSelectedLineup } from '@/store/lineupBuilder/lineupBuilderSlice';
import { saveFootballLineup } from '@/store/lineupBuilder/lineupOperations';
import { selectLineupBuilderFootballLineupById } from '@/store/lineupBuilder/selectedLineup';
import { useAppDispatch } from '@/store/store';
import { upperFirst } from '@/utils/upperFirst';

/**
 * Saves without keeping the manager waiting. A refusal reaches him wherever he is by then; on the drafts, the lineup is
 * opened again, since a new one would stand nowhere.
 */
export const useSaveFootballLineup = () => {
  const dispatch = useAppDispatch();
  const translate = useTranslate();
  return useCallback(
    async (asked: Parameters<typeof saveFootballLineup>[0]) => {
      const { lineup } = asked;
      const end = await dispatch(saveFootballLineup(asked));
      // A lineup without cards is deleted instead.
      if (!saveFootballLineup.rejected.match(end) || !lineup.cards.some((entry) => !!entry)) return;
      const isKnown = !!dispatch((_, getState) => selectLineupBuilderFootballLineupById(getState(), lineup.id));
      if (isKnown && isShown('LineupBuilder')) {
        dispatch(setLineupBuilderSelectedLineup({ lineup }));
        push('LineupSummary', { editMode: false, isRefused: true });
      }
      push('ErrorBottomSheet', { title: upperFirst(translate('errors.saveFailed')), noContact: true });
    },
    [dispatch, translate],
  );
};
