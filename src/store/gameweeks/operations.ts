import {
  GET_ALL_GAMEWEEKS_FOR_SPORT_ENDPOINT,
  GET_GAMEWEEK_DIVISIONS_FULL_ENDPOINT,
  GET_GAMEWEEK_GAMES_ENDPOINT,
} from '@/api/endpoints';
import { getList, QBApi, getData } from '@/api/QBApi';
import { Sports } from '@/constants/sports';
import type { Division, GameweeksResponse, NextGameweekGames } from '@/records/gameweeks';
import { createOperation, SUPERSEDED } from '@/store/createOperation';
import type { AppThunk } from '@/store/store';
import { getFullGameweekId } from '@/utils/gameweeks';
import { isStale } from '@/utils/isStale';
import { getFullTournaments, getTournamentLoadingId } from '@/utils/tournaments';
import { withFields } from '@/utils/withFields';
import {
  selectCalendarTime,
  selectNextFootballGameweek,
  selectNextGameweekGamesGameweekNumber,
} from './calendarSelectors';
import { isCalendarFresh, updateGameweeksInAsyncStorage } from './gameweekCache';
import {
  selectGameweekCenterSelectedGameWeekId,
  selectGameweekCenterTournamentsLoading,
} from './gameweekCenterSelectors';
import { calendarTimeChanged } from './gameweeksSlice';
import * as types from './operationTypes';

/**
 * Stores the last time a gameweek started or ended. Called every second so that open screens update immediately.
 * Otherwise, they would still show the previous gameweek as current while newly opened bottom sheets show the next one.
 */
export const updateCalendarTime = (): AppThunk<void> => (dispatch, getState) => {
  const time = selectCalendarTime(getState());
  if (time !== getState().gameweeks.calendarTime) dispatch(calendarTimeChanged(time));
};

/** Fetches a sport's gameweeks, or returns an empty list if the copy on the device is less than an hour old. */
export const getAllGameweeksForSport = createOperation(
  types.getAllGameweeksForSport,
  async (sport, { rejectWithValue }) => {
    if (await isCalendarFresh(sport)) return [];
    const result = await QBApi<GameweeksResponse>({
      endpoint: GET_ALL_GAMEWEEKS_FOR_SPORT_ENDPOINT + sport,
    });
    const gameweeks = withFields(getData(result)?.gameweeks, 'Id', 'GwNumber', 'StartDate', 'EndDate').map(
      (gameweek) => ({
        ...gameweek,
        id: getFullGameweekId(sport, gameweek.GwNumber),
        sport,
      }),
    );
    if (gameweeks.length) updateGameweeksInAsyncStorage(gameweeks, sport);
    // An empty list is only an error for football, because basketball and baseball may have no gameweeks out of season.
    else if (!getData(result) || sport === Sports.VexaloFootball) return rejectWithValue('No gameweeks');
    return gameweeks;
  },
);

/**
 * Fetches the gameweeks of all sports. Only returns the outcome of the football request, because other sports may have
 * no gameweeks out of season.
 */
export const getAllGameweeks = (): AppThunk<Promise<unknown>> => async (dispatch) => {
  const sports = [Sports.VexaloFootball, Sports.VexaloBasketball, Sports.VexaloBaseball];
  const [footballOutcome] = await Promise.all(sports.map((sport) => dispatch(getAllGameweeksForSport(sport))));
  return footballOutcome;
};

export const updateNextGameweekGames = createOperation(
  types.updateNextGameweekGames,
  async (gameweekNumber, { rejectWithValue }) => {
    const requestedAt = Date.now();
    const result = await QBApi<NextGameweekGames>({ endpoint: GET_GAMEWEEK_GAMES_ENDPOINT + gameweekNumber });
    const nextGames = getData(result);
    return nextGames ? { requestedAt, gameweekNumber, nextGames } : rejectWithValue('No games');
  },
);

/** Fetches every team's next games when the next football gameweek changes or the last response is old. */
export const checkNextGameweekGames = (): AppThunk<unknown> => (dispatch, getState) => {
  const nextGameweek = selectNextFootballGameweek(getState());
  if (!nextGameweek) return console.error('[checkNextGameweekGames] no gameweek, cannot check next gameweek games');
  const isLastResponseOld = isStale(getState().gameweeks.nextGameweekGamesRequestedAt);
  const isNewGameweek = nextGameweek.GwNumber !== selectNextGameweekGamesGameweekNumber(getState());
  return isLastResponseOld || isNewGameweek ? dispatch(updateNextGameweekGames(nextGameweek.GwNumber)) : undefined;
};

/** Fetches a gameweek's tournaments, unless a request for them is already pending. */
export const fetchGameweekTournaments = createOperation(
  types.fetchGameweekTournaments,
  async ({ gameweek, scarcity, sport }, { getState, rejectWithValue }) => {
    const selectedId = selectGameweekCenterSelectedGameWeekId(getState());
    const result = await QBApi<Division[]>({
      endpoint: `${GET_GAMEWEEK_DIVISIONS_FULL_ENDPOINT}${gameweek.GwNumber}?sport=${sport}&withRegisteredLineupsOnly=true&withPickScoreRights=true`,
    });
    const divisions = getList(result);
    const hasLeft = selectedId !== selectGameweekCenterSelectedGameWeekId(getState());
    if (!divisions) return rejectWithValue(hasLeft ? SUPERSEDED : 'No tournaments');
    return { scarcity: hasLeft ? undefined : scarcity, tournaments: getFullTournaments(divisions, gameweek, sport) };
  },
  {
    condition: ({ gameweek, sport }, { getState }) =>
      !selectGameweekCenterTournamentsLoading(getState()).includes(getTournamentLoadingId(gameweek.GwNumber, sport)),
  },
);
