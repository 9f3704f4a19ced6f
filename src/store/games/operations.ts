import {
  GET_GAMES_LIST_ENDPOINT,
  GET_PLAYERS_IN_GAMES_ALL_SPORTS_ENDPOINT,
  GET_PLAYERS_IN_GAMES_ENDPOINT,
  POST_PIN_GAME,
} from '@/api/endpoints';
import { hasError, listOf, QBApi, recordOf, RestMethods } from '@/api/QBApi';
import { Sports } from '@/constants/sports';
import { AsyncStorageKeys, setAsyncStorageKey } from '@/platform/asyncStorage';
import type { GamesListItemRecord, GamesPreferencesRecord, PlayersInGames } from '@/records/games';
import {
  selectGameweekCenterSelectedGameWeek,
  selectGameweekCenterSport,
} from '@/store/gameweeks/gameweekCenterSelectors';
import { operation } from '@/store/operation';
import type { PlainOperation } from '@/store/store';
import { selectVexaloSlug } from '@/store/user/selectors';
import { tellRefusal, withdrawRefusal } from '@/store/utils/tell';
import { entriesWith } from '@/utils/entriesWith';
import { getShouldRefreshGameweekData } from '@/utils/gameweeks';
import { withoutGaps } from '@/utils/withoutGaps';
import { countDays, gamesPreferencesUpdated, setAreGamesUpToDate, setRefreshingGames } from './gamesSlice';
import * as types from './operationTypes';
import { selectGamesPreferences } from './selectors';

const PLAYERS_ENDPOINTS: Partial<Record<Sports, string>> = {
  [Sports.VexaloFootball]: GET_PLAYERS_IN_GAMES_ENDPOINT,
  [Sports.VexaloBasketball]: GET_PLAYERS_IN_GAMES_ALL_SPORTS_ENDPOINT,
  [Sports.VexaloBaseball]: GET_PLAYERS_IN_GAMES_ALL_SPORTS_ENDPOINT,
};

/** Screens call `updateGamesList` instead. */
export const fetchGames = operation(
  types.fetchGames,
  async (_, { getState, rejectWithValue }) => {
    const state = getState();
    const gameweek = selectGameweekCenterSelectedGameWeek(state);
    const sport = selectGameweekCenterSport(state);
    const slug = selectVexaloSlug(state);
    if (!gameweek || !slug) {
      console.error('[fetchGames] cannot fetch gameweek games', gameweek);
      return rejectWithValue('');
    }
    const now = () => new Date().toISOString();
    const playersEndpoint = PLAYERS_ENDPOINTS[sport];
    if (!playersEndpoint) return rejectWithValue(now());
    const [games, players] = await Promise.all([
      QBApi<GamesListItemRecord[]>({ endpoint: `${GET_GAMES_LIST_ENDPOINT}${gameweek.GwNumber}?sport=${sport}` }),
      QBApi<PlayersInGames>({
        endpoint: `${playersEndpoint}${gameweek.GwNumber}/${encodeURIComponent(slug)}?sport=${sport}`,
      }),
    ]);
    const answer = listOf(games);
    if (!answer || hasError(players)) return rejectWithValue(now());
    // Null stands for nobody.
    const playersMap = withoutGaps(recordOf(players)) ?? {};
    return { games: entriesWith(withoutGaps(answer), 'game'), gameweek, playersMap, sport, timestamp: now() };
  },
  { question: (_, state) => `games of ${selectGameweekCenterSelectedGameWeek(state)?.id}` },
);

/** Asks for the games of the selected gameweek if those held are old enough. */
export const updateGamesList = (): PlainOperation<unknown> => (dispatch, getState) => {
  const state = getState();
  const gameweek = selectGameweekCenterSelectedGameWeek(state);
  if (!gameweek) return console.error('[updateGamesList] No gameweek selected');
  const { lastFetchTime, answeredAt } = state.games;
  if (getShouldRefreshGameweekData(lastFetchTime, gameweek, answeredAt[gameweek.id])) return dispatch(fetchGames());
  dispatch(setAreGamesUpToDate(true));
  return void dispatch(setRefreshingGames(false));
};

/** Of the selected gameweek: in another time zone it may have one more, or one less. */
export const countGameweekDays = (): PlainOperation<void> => (dispatch, getState) => {
  const gameweek = selectGameweekCenterSelectedGameWeek(getState());
  if (gameweek) dispatch(countDays(gameweek));
};

/** The game moves into or out of the pinned ones once the server has agreed. */
export const pinGame = operation(types.pinGame, async ({ gameId, pin }, { dispatch, getState, rejectWithValue }) => {
  withdrawRefusal();
  const gameweekId = selectGameweekCenterSelectedGameWeek(getState())?.Id ?? '';
  const result = await QBApi({
    endpoint: `${POST_PIN_GAME}/${encodeURIComponent(gameId)}/${pin ? 'pin' : 'unpin'}`,
    method: RestMethods.Post,
  });
  if (hasError(result)) {
    dispatch(tellRefusal());
    return rejectWithValue(String(result.error));
  }
  return { gameId, gameweekId, pin };
});

/** Changes filters of the games lists, also for the next start. */
export const updateGamesPreferences =
  (changes: Partial<GamesPreferencesRecord>): PlainOperation<void> =>
  (dispatch, getState) => {
    const preferences = { ...selectGamesPreferences(getState()), ...changes };
    dispatch(gamesPreferencesUpdated(preferences));
    void setAsyncStorageKey(AsyncStorageKeys.GamesPreferences, preferences);
  };
