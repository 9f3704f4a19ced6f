import { hasText, write } from '@/i18n/translate';
import { navigateInTab, push } from '@/platform/navigation';
import type { AnyLineupRecord } from '@/records/lineupBuilder';
import { setPositionForLineup } from '@/store/lineupBuilder/actions';
import { setLineupBuilderSelectedLineup } from '@/store/lineupBuilder/lineupBuilderSlice';
import { saveFootballLineup, saveLineup } from '@/store/lineupBuilder/lineupOperations';
import { selectUnsavedLineup } from '@/store/lineupBuilder/selectedLineup';
import { ASKED_AGAIN } from '@/store/operation';
import type { PlainOperation } from '@/store/store';
import { isFootballLineup } from '@/utils/lineupCards';

/** Leads to the cards for the selected lineup. */
export const openSelection = () => navigateInTab('LineupBuilderNavigator', 'LineupSelection', undefined);

/** Leads to the cards for the first position that a lineup has free. */
export const editLineup =
  (lineup: AnyLineupRecord): PlainOperation<void> =>
  (dispatch) => {
    dispatch(setLineupBuilderSelectedLineup({ lineup }));
    dispatch(setPositionForLineup(lineup));
    openSelection();
  };

/** For whoever is at his drafts: a lineup that was neither saved nor given up opens again, as it stands nowhere else. */
export const openUnsavedLineup = (): PlainOperation<void> => (dispatch, getState) => {
  const lineup = selectUnsavedLineup(getState());
  if (lineup) dispatch(editLineup(lineup));
};

/** Tells whether the server has taken it. A refusal reaches the manager wherever he is by then. */
export const saveOrTell =
  (lineup: AnyLineupRecord): PlainOperation<Promise<boolean>> =>
  async (dispatch) => {
    const end = await (isFootballLineup(lineup)
      ? dispatch(saveFootballLineup({ lineup }))
      : dispatch(saveLineup({ lineup })));
    if (end.meta.requestStatus === 'fulfilled') return true;
    const reason = typeof end.payload === 'string' ? end.payload : '';
    // A lineup without cards is deleted instead, and after a sign-out there is nobody to tell.
    if (lineup.cards.some((entry) => !!entry) && reason !== ASKED_AGAIN)
      push('ErrorBottomSheet', {
        title: write(hasText(reason) ? reason : 'errors.saveFailed'),
        noContact: true,
      });
    return false;
  };
