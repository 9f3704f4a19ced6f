import { Sports } from '@/constants/sports';
import { getAllGameweeksForSport } from '@/store/gameweeks/operations';
import type { PlainOperation } from '@/store/store';
import { fetchAllLineupsForDraft, fetchFootballLiteDrafts, reloadDrafts } from './draftOperations';
import { selectCurrentFootballDraftUniqueId, selectLineupBuilderDraftsForGameweek } from './draftSelectors';
import { setIsRefreshing, setLineupBuilderDraftOpenedById, setRefetchCanExport } from './lineupBuilderSlice';
import { selectLineupBuilderSelectedGameweek, selectLineupBuilderSport } from './selectors';
import { updateTeamStats } from './teamsStats';

/** Loads the drafts of the selected gameweek while none is held; a single one is opened. */
export const updateDrafts = (): PlainOperation<void> => (dispatch, getState) => {
  const state = getState();
  const [draft, other] = selectLineupBuilderDraftsForGameweek(state);
  if (draft) {
    if (!other) dispatch(setLineupBuilderDraftOpenedById(draft.draft_id));
  } else if (selectLineupBuilderSport(state) === Sports.VexaloFootball) {
    void dispatch(fetchFootballLiteDrafts());
    void dispatch(updateTeamStats(selectLineupBuilderSelectedGameweek(state)));
  } else dispatch(reloadDrafts());
};

/** For a pull: everything that the drafts' list shows. */
export const refreshDrafts = (): PlainOperation<void> => (dispatch, getState) => {
  const sport = selectLineupBuilderSport(getState());
  if (!selectLineupBuilderSelectedGameweek(getState())) return void dispatch(getAllGameweeksForSport(sport));
  dispatch(setIsRefreshing(true));
  if (sport !== Sports.VexaloFootball) return dispatch(reloadDrafts());
  dispatch(setRefetchCanExport(true));
  const draftUniqueId = selectCurrentFootballDraftUniqueId(getState());
  void dispatch(fetchFootballLiteDrafts());
  if (draftUniqueId) void dispatch(fetchAllLineupsForDraft({ draftUniqueId }));
};
