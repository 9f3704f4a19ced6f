import { hasText, t } from '@/i18n/translate';
import { navigateInTab, push } from '@/platform/navigation';
import type { AnyLineupRecord } from '@/records/lineupBuilder';
import { SUPERSEDED } from '@/store/createOperation';
import { setPositionForLineup } from '@/store/lineupBuilder/actions';
import { setLineupBuilderSelectedLineup } from '@/store/lineupBuilder/lineupBuilderSlice';
import { saveFootballLineup, saveLineup } from '@/store/lineupBuilder/lineupOperations';
import { selectUnsavedLineup } from '@/store/lineupBuilder/selectedLineup';
import type { AppThunk } from '@/store/store';
import { isFootballLineup } from '@/utils/lineupCards';

/** Opens the card selection for the selected lineup. */
export const openCardSelection = () => navigateInTab('LineupBuilderNavigator', 'LineupSelection', undefined);

/** Opens the card selection for the first empty position of a lineup. */
export const editLineup =
  (lineup: AnyLineupRecord): AppThunk<void> =>
  (dispatch) => {
    dispatch(setLineupBuilderSelectedLineup({ lineup }));
    dispatch(setPositionForLineup(lineup));
    openCardSelection();
  };

/** Reopens a lineup with unsaved changes when the manager returns to the drafts, which only show saved lineups. */
export const openUnsavedLineup = (): AppThunk<void> => (dispatch, getState) => {
  const lineup = selectUnsavedLineup(getState());
  if (lineup) dispatch(editLineup(lineup));
};

/**
 * Saves a lineup and returns whether that succeeded. If it fails, the error is shown on whichever screen is open by
 * then.
 */
export const saveLineupOrShowError =
  (lineup: AnyLineupRecord): AppThunk<Promise<boolean>> =>
  async (dispatch) => {
    const result = await (isFootballLineup(lineup)
      ? dispatch(saveFootballLineup({ lineup }))
      : dispatch(saveLineup({ lineup })));
    if (result.meta.requestStatus === 'fulfilled') return true;
    const reason = typeof result.payload === 'string' ? result.payload : '';
    // Shows no error if the lineup was deleted because it has no cards, or if the user has signed out.
    if (lineup.cards.some((card) => !!card) && reason !== SUPERSEDED)
      push('ErrorBottomSheet', {
        title: t(hasText(reason) ? reason : 'errors.saveFailed'),
        noContact: true,
      });
    return false;
  };
