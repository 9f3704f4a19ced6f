import { isTextKey, t } from '@/i18n/translate';
import { navigateInTab, push } from '@/platform/navigation';
import type { AnyLineupRecord } from '@/records/lineupBuilder';
import { SUPERSEDED } from '@/store/createOperation';
import { setPositionForLineup } from '@/store/lineupBuilder/actions';
import { selectLineupChange } from '@/store/lineupBuilder/draftSelectors';
import { setLineupBuilderSelectedLineup } from '@/store/lineupBuilder/lineupBuilderSlice';
import { saveFootballLineup, saveLineup } from '@/store/lineupBuilder/lineupOperations';
import { selectUnsavedLineup } from '@/store/lineupBuilder/selectedLineup';
import type { AppThunk } from '@/store/store';
import { isFootballLineup } from '@/utils/lineupCards';

/** Opens the card selection for the selected lineup. */
export const openCardSelection = () => navigateInTab('LineupBuilderNavigator', 'LineupSelection', undefined);

/** Opens a lineup in the card selection, at an empty position if there is one. */
export const editLineup =
  (lineup: AnyLineupRecord): AppThunk<void> =>
  (dispatch) => {
    dispatch(setLineupBuilderSelectedLineup({ lineup }));
    dispatch(setPositionForLineup(lineup));
    openCardSelection();
  };

/** Reopens a lineup with unsaved changes when the user returns to the drafts. */
export const openUnsavedLineup = (): AppThunk<void> => (dispatch, getState) => {
  const lineup = selectUnsavedLineup(getState());
  if (lineup) dispatch(editLineup(lineup));
};

/**
 * Saves a lineup and returns whether that succeeded. If it fails, shows an error on whichever screen is open by then.
 */
export const saveLineupOrShowError =
  (lineup: AnyLineupRecord): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const result = await (isFootballLineup(lineup)
      ? dispatch(saveFootballLineup({ lineup }))
      : dispatch(saveLineup({ lineup })));
    if (result.meta.requestStatus === 'fulfilled') return true;
    const reason = typeof result.payload === 'string' ? result.payload : '';
    // A newer change to the lineup, which includes this one, is being saved, or the lineup is being deleted.
    const isReplaced = !!selectLineupChange(getState(), lineup.id)?.requestId;
    // Doesn't show an error if the lineup was deleted because it has no cards, or if the user has signed out.
    if (lineup.cards.some((card) => !!card) && reason !== SUPERSEDED && !isReplaced)
      push('ErrorBottomSheet', {
        title: t(isTextKey(reason) ? reason : 'errors.saveFailed'),
        noContact: true,
      });
    return false;
  };
