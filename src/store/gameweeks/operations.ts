import {
  GET_ALL_GAMEWEEKS_FOR_SPORT_ENDPOINT,
  GET_GAMEWEEK_DIVISIONS_FULL_ENDPOINT,
  GET_GAMEWEEK_GAMES_ENDPOINT,
} from '@/api/endpoints';
import { listOf, QBApi, recordOf } from '@/api/QBApi';
import { Sports } from '@/constants/sports';
import type { Division, GameweeksAnswer, NextGameweekGames } from '@/records/gameweeks';
import { operation } from '@/store/operation';
import type { PlainOperation } from '@/store/store';
import { entriesWith } from '@/utils/entriesWith';
import { getFullGameweekId } from '@/utils/gameweeks';
import { isOldAnswer } from '@/utils/isOldAnswer';
import { getFullTournaments, getTournamentLoadingId } from '@/utils/tournaments';
import {
  selectCalendarTime,
  selectNextFootballGameweek,
  selectNextGameweekGamesGameweekNumber,
} from './calendarSelectors';
import { isCalendarFresh, updateGameweeksInAsyncStorage } from './gameweekCache';
import { selectGameweekCenterTournamentsLoading } from './gameweekCenterSelectors';
import { calendarTimeNoted } from './gameweeksSlice';
import * as types from './operationTypes';

/** Each second: a screen that shows what was next would lead to sheets that know of the deadline already. */
export const noteCalendarTime = (): PlainOperation<void> => (dispatch, getState) => {
  const time = selectCalendarTime(getState());
  if (time !== getState().gameweeks.calendarTime) dispatch(calendarTimeNoted(time));
};

/** Brings nothing while the copy on the device is less than an hour old. */
export const getAllGameweeksForSport = operation(types.getAllGameweeksForSport, async (sport, { rejectWithValue }) => {
  if (await isCalendarFresh(sport)) return [];
  const result = await QBApi<GameweeksAnswer>({
    endpoint: GET_ALL_GAMEWEEKS_FOR_SPORT_ENDPOINT + sport,
  });
  const gameweeks = entriesWith(recordOf(result)?.gameweeks, 'Id', 'GwNumber', 'StartDate', 'EndDate').map(
    (gameweek) => ({
      ...gameweek,
      id: getFullGameweekId(sport, gameweek.GwNumber),
      sport,
    }),
  );
  if (gameweeks.length) updateGameweeksInAsyncStorage(gameweeks, sport);
  // Out of season, basketball and baseball may have none.
  else if (!recordOf(result) || sport === Sports.VexaloFootball) return rejectWithValue('No gameweeks');
  return gameweeks;
});

/** Gives what became of football's: out of season, the other sports may have none. */
export const getAllGameweeks = (): PlainOperation<Promise<unknown>> => async (dispatch) => {
  const sports = [Sports.VexaloFootball, Sports.VexaloBasketball, Sports.VexaloBaseball];
  const [football] = await Promise.all(sports.map((sport) => dispatch(getAllGameweeksForSport(sport))));
  return football;
};

export const updateNextGameweekGames = operation(
  types.updateNextGameweekGames,
  async (gameweekNumber, { rejectWithValue }) => {
    const askedAt = Date.now();
    const result = await QBApi<NextGameweekGames>({ endpoint: GET_GAMEWEEK_GAMES_ENDPOINT + gameweekNumber });
    const nextGames = recordOf(result);
    return nextGames ? { askedAt, gameweekNumber, nextGames } : rejectWithValue('No games');
  },
);

/** Asks what every club plays next, for each new next football gameweek and once the last answer is old. */
export const checkNextGameweekGames = (): PlainOperation<unknown> => (dispatch, getState) => {
  const next = selectNextFootballGameweek(getState());
  if (!next) return console.error('[checkNextGameweekGames] no gameweek, cannot check next gameweek games');
  const isOld = isOldAnswer(getState().gameweeks.nextGameweekGamesAskedAt);
  const isOther = next.GwNumber !== selectNextGameweekGamesGameweekNumber(getState());
  return isOld || isOther ? dispatch(updateNextGameweekGames(next.GwNumber)) : undefined;
};

/** Doesn't begin while the same tournaments are being asked for. */
export const fetchGameweekTournaments = operation(
  types.fetchGameweekTournaments,
  async ({ gameweek, scarcity, sport }, { rejectWithValue }) => {
    const result = await QBApi<Division[]>({
      endpoint: `${GET_GAMEWEEK_DIVISIONS_FULL_ENDPOINT}${gameweek.GwNumber}?sport=${sport}&withRegisteredLineupsOnly=true&withPickScoreRights=true`,
    });
    const divisions = listOf(result);
    if (!divisions) return rejectWithValue('No tournaments');
    return { scarcity, tournaments: getFullTournaments(divisions, gameweek, sport) };
  },
  {
    condition: ({ gameweek, sport }, { getState }) =>
      !selectGameweekCenterTournamentsLoading(getState()).includes(getTournamentLoadingId(gameweek.GwNumber, sport)),
  },
);
