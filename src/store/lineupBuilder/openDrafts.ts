import { Sports } from '@/constants/sports';
import { getAllGameweeksForSport } from '@/store/gameweeks/operations';
import type { AppThunk } from '@/store/store';
import { fetchAllLineupsForDraft, fetchFootballLiteDrafts, reloadDrafts } from './draftOperations';
import { selectCurrentFootballDraftUniqueId, selectLineupBuilderDraftsForGameweek } from './draftSelectors';
import { setIsRefreshing, setLineupBuilderDraftOpenedById, setRefetchCanExport } from './lineupBuilderSlice';
import { selectLineupBuilderSelectedGameweek, selectLineupBuilderSport } from './selectors';
import { updateTeamStats } from './teamStats';

/**
 * Loads the drafts of the selected gameweek. Basketball and baseball drafts that are already loaded aren't refetched.
 * If there is exactly one, it is expanded.
 */
export const updateDrafts = (): AppThunk<void> => (dispatch, getState) => {
  const state = getState();
  const [firstDraft, secondDraft] = selectLineupBuilderDraftsForGameweek(state);
  if (firstDraft) {
    if (!secondDraft) dispatch(setLineupBuilderDraftOpenedById(firstDraft.draft_id));
  } else if (selectLineupBuilderSport(state) === Sports.VexaloFootball) {
    void dispatch(fetchFootballLiteDrafts());
    void dispatch(updateTeamStats(selectLineupBuilderSelectedGameweek(state)));
  } else dispatch(reloadDrafts());
};

/** Refetches the drafts, for example on pull to refresh. Fetches the gameweeks instead if none is available yet. */
export const refreshDrafts = (): AppThunk<void> => (dispatch, getState) => {
  const sport = selectLineupBuilderSport(getState());
  if (!selectLineupBuilderSelectedGameweek(getState())) return void dispatch(getAllGameweeksForSport(sport));
  dispatch(setIsRefreshing(true));
  if (sport !== Sports.VexaloFootball) return dispatch(reloadDrafts());
  dispatch(setRefetchCanExport(true));
  const draftUniqueId = selectCurrentFootballDraftUniqueId(getState());
  void dispatch(fetchFootballLiteDrafts());
  if (draftUniqueId) void dispatch(fetchAllLineupsForDraft({ draftUniqueId }));
};
