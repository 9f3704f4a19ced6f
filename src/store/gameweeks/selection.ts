import { Sports } from '@/constants/sports';
import type { GameweekRecord } from '@/records/gameweeks';
import type { PlainOperation } from '@/store/store';
import { selectFavoriteScarcity } from '@/store/user/selectors';
import { devDebug } from '@/utils/devDebug';
import { isOldAnswer } from '@/utils/isOldAnswer';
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

// What the whole gameweek center shows: one sport, and one of its gameweeks.

/** The last question for the tournaments of each gameweek. */
const questions = new Map<string, Promise<unknown>>();
/**
 * Loads the tournaments of a gameweek that was just selected, once a run. Those on their way are waited for. A refresh
 * asks once more: they also tell how far they have come.
 */
export const updateGameweekTournaments =
  (given?: GameweekRecord, isRefresh = false): PlainOperation<Promise<unknown>> =>
  async (dispatch, getState) => {
    const state = getState();
    const sport = selectGameweekCenterSport(state);
    const gameweek = given ?? selectGameweekCenterSelectedGameWeek(state);
    // Baseball shows none.
    if (sport === Sports.VexaloBaseball || !gameweek) return undefined;
    if (selectGameweekTournaments(state).length && !isRefresh) return undefined;
    const id = getTournamentLoadingId(gameweek.GwNumber, sport);
    const asked = dispatch(fetchGameweekTournaments({ gameweek, scarcity: selectFavoriteScarcity(state), sport }));
    // It doesn't begin while the one before is on its way.
    const question = Promise.all([questions.get(id), asked]).then(([before, end]) =>
      fetchGameweekTournaments.rejected.match(end) && end.meta.condition ? before : end,
    );
    questions.set(id, question);
    return question;
  };

const show =
  (gameweek: GameweekRecord, chosenAt = 0): PlainOperation =>
  async (dispatch) => {
    dispatch(setChosenAt(chosenAt));
    dispatch(selectedGameweekChanged(gameweek));
    await dispatch(updateGameweekTournaments(gameweek));
  };

/** Shows the current gameweek of the sport that is open. While none is known, the calendar is asked for. */
export const showCurrentGameweek = (): PlainOperation => async (dispatch, getState) => {
  const sport = selectGameweekCenterSport(getState());
  const selected = selectGameweekCenterSelectedGameWeek(getState());
  const current = () => selectCurrentGameweekForSport(getState(), sport);
  if (!current()) await dispatch(getAllGameweeksForSport(sport));
  const gameweek = current();
  // Another answer may have shown it sooner, and the manager gone on from there.
  const hasMoved = selectGameweekCenterSelectedGameWeek(getState()) !== selected;
  if (gameweek && !hasMoved && selectGameweekCenterSport(getState()) === sport) await dispatch(show(gameweek));
};

export const changeGameweekCenterSport =
  (sport: Sports): PlainOperation =>
  async (dispatch, getState) => {
    const state = getState();
    // The sport that is open keeps its tab, also when its calendar comes late.
    if (sport !== selectGameweekCenterSport(state))
      dispatch(setGameweekCenterSport({ sport, tab: selectGameweekCenterSelectedTab(state) }));
    await dispatch(showCurrentGameweek());
  };

/**
 * For whoever comes back: if the gameweek that he has left is over, he finds the current one. For some hours after its end,
 * or after he has chosen it, he finds it again, unless he was away for as long.
 */
export const followCalendar =
  (leftAt = Infinity): PlainOperation<unknown> =>
  (dispatch, getState) => {
    const { selectedGameweek: left, chosenAt } = getState().gameweekCenter;
    const current = selectCurrentGameweek(getState());
    if (!current || !left || current.id === left.id) return undefined;
    const end = Date.parse(left.EndDate);
    const isDue = Date.now() >= end && isOldAnswer(Math.max(Math.min(leftAt, end), chosenAt));
    return isDue ? dispatch(show(current)) : undefined;
  };

/** One gameweek back or on. Whoever returns that way sees the gameweek that he left anew. */
export const selectGameweekByOffset =
  (offset: -1 | 1): PlainOperation<void> =>
  (dispatch, getState) => {
    const sport = selectGameweekCenterSport(getState());
    const left = selectGameweekCenterSelectedGameWeek(getState());
    if (!left) return;
    const number = left.GwNumber + offset;
    if (number < 1) return devDebug('[selectGameweekByOffset] Gameweek number is too low');
    const gameweek = selectGameweekByNumber(getState(), number, sport);
    if (!gameweek) return devDebug(`[selectGameweekByOffset] No gameweek ${number} of ${sport}`);
    dispatch(resetLandingPageFetchTimes(left.Id));
    void dispatch(show(gameweek, Date.now()));
  };

export const changeGameweekByNumber =
  (number: number): PlainOperation<void> =>
  (dispatch, getState) => {
    const sport = selectGameweekCenterSport(getState());
    const gameweek = selectGameweekByNumber(getState(), number, sport);
    if (!gameweek) return devDebug(`[changeGameweekByNumber] No gameweek ${number} of ${sport}`);
    void dispatch(show(gameweek, Date.now()));
  };
