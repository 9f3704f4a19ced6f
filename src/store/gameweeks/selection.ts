import { Sports } from '@/constants/sports';
import type { GameweekRecord } from '@/records/gameweeks';
import type { AppThunk } from '@/store/store';
import { selectFavoriteScarcity } from '@/store/user/selectors';
import { isStale } from '@/utils/isStale';
import { getTournamentLoadingId } from '@/utils/tournaments';
import { selectCurrentGameweekForSport, selectGameweekByNumber } from './calendarSelectors';
import {
  selectCurrentGameweek,
  selectGameweekCenterSelectedGameWeek,
  selectGameweekCenterSelectedTab,
  selectGameweekCenterSport,
} from './gameweekCenterSelectors';
import { setChosenAt, setGameweekCenterSport } from './gameweekCenterSlice';
import { resetLandingPageFetchTimes } from './landingPagesSlice';
import { fetchGameweekTournaments, getAllGameweeksForSport } from './operations';
import { selectedGameweekChanged } from './operationTypes';
import { selectGameweekTournaments } from './tournamentSelectors';

// These operations select the sport and the gameweek that the whole gameweek center shows.

/** The latest tournaments request for each gameweek and sport. */
const tournamentRequests = new Map<string, Promise<unknown>>();
/**
 * Fetches a gameweek's tournaments unless they are already loaded, and waits for pending requests. A refresh fetches
 * loaded ones again, because the response includes their current progress.
 */
export const updateGameweekTournaments =
  (gameweekToUpdate?: GameweekRecord, isRefresh = false): AppThunk<Promise<unknown>> =>
  async (dispatch, getState) => {
    const state = getState();
    const sport = selectGameweekCenterSport(state);
    const gameweek = gameweekToUpdate ?? selectGameweekCenterSelectedGameWeek(state);
    // Baseball has no pages that need the tournaments.
    if (sport === Sports.VexaloBaseball || !gameweek) return undefined;
    if (selectGameweekTournaments(state).length && !isRefresh) return undefined;
    const id = getTournamentLoadingId(gameweek.GwNumber, sport);
    const newRequest = dispatch(fetchGameweekTournaments({ gameweek, scarcity: selectFavoriteScarcity(state), sport }));
    // If a request was already pending, the new one didn't start, so the outcome of the pending one is returned.
    const request = Promise.all([tournamentRequests.get(id), newRequest]).then(([pendingOutcome, newOutcome]) =>
      fetchGameweekTournaments.rejected.match(newOutcome) && newOutcome.meta.condition ? pendingOutcome : newOutcome,
    );
    tournamentRequests.set(id, request);
    return request;
  };

const showGameweek =
  (gameweek: GameweekRecord, chosenAt = 0): AppThunk =>
  async (dispatch) => {
    dispatch(setChosenAt(chosenAt));
    dispatch(selectedGameweekChanged(gameweek));
    await dispatch(updateGameweekTournaments(gameweek));
  };

/** Selects the current gameweek of the open sport. Fetches the calendar first if it doesn't contain one. */
export const showCurrentGameweek = (): AppThunk => async (dispatch, getState) => {
  const sport = selectGameweekCenterSport(getState());
  const selected = selectGameweekCenterSelectedGameWeek(getState());
  const current = () => selectCurrentGameweekForSport(getState(), sport);
  if (!current()) await dispatch(getAllGameweeksForSport(sport));
  const gameweek = current();
  // Keeps a gameweek that was selected while the calendar was loading.
  const hasSelectionChanged = selectGameweekCenterSelectedGameWeek(getState()) !== selected;
  if (gameweek && !hasSelectionChanged && selectGameweekCenterSport(getState()) === sport)
    await dispatch(showGameweek(gameweek));
};

export const changeGameweekCenterSport =
  (sport: Sports): AppThunk =>
  async (dispatch, getState) => {
    const state = getState();
    // Selecting the open sport again keeps its tab.
    if (sport !== selectGameweekCenterSport(state))
      dispatch(setGameweekCenterSport({ sport, tab: selectGameweekCenterSelectedTab(state) }));
    await dispatch(showCurrentGameweek());
  };

/**
 * Switches from a finished gameweek to the current one when the user returns. The finished one stays selected for three
 * hours after it ended or the user left, whichever came first, and for three hours after the user selected it.
 */
export const leaveFinishedGameweek =
  (leftAt = Infinity): AppThunk<unknown> =>
  (dispatch, getState) => {
    const { selectedGameweek: selected, chosenAt } = getState().gameweekCenter;
    const current = selectCurrentGameweek(getState());
    if (!current || !selected || current.id === selected.id) return undefined;
    const end = Date.parse(selected.EndDate);
    const shouldLeave = Date.now() >= end && isStale(Math.max(Math.min(leftAt, end), chosenAt));
    return shouldLeave ? dispatch(showGameweek(current)) : undefined;
  };

/**
 * Selects the previous or next gameweek. The landing page of the gameweek that the user leaves is refetched on their
 * next visit.
 */
export const selectGameweekByOffset =
  (offset: -1 | 1): AppThunk<void> =>
  (dispatch, getState) => {
    const sport = selectGameweekCenterSport(getState());
    const selected = selectGameweekCenterSelectedGameWeek(getState());
    if (!selected) return;
    const gameweek = selectGameweekByNumber(getState(), selected.GwNumber + offset, sport);
    if (!gameweek) return;
    dispatch(resetLandingPageFetchTimes(selected.Id));
    void dispatch(showGameweek(gameweek, Date.now()));
  };

export const changeGameweekByNumber =
  (gameweekNumber: number): AppThunk<void> =>
  (dispatch, getState) => {
    const sport = selectGameweekCenterSport(getState());
    const gameweek = selectGameweekByNumber(getState(), gameweekNumber, sport);
    if (gameweek) void dispatch(showGameweek(gameweek, Date.now()));
  };
