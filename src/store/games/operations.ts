import {
  GET_GAMES_LIST_ENDPOINT,
  GET_PLAYERS_IN_GAMES_ALL_SPORTS_ENDPOINT,
  GET_PLAYERS_IN_GAMES_ENDPOINT,
  POST_PIN_GAME,
} from '@/api/endpoints';
import { hasError, getList, QBApi, getData, RestMethods } from '@/api/QBApi';
import { Sports } from '@/constants/sports';
import { AsyncStorageKeys, setAsyncStorageKey } from '@/platform/asyncStorage';
import type { GamesListItemRecord, GamesPreferencesRecord, PlayersByGameId } from '@/records/games';
import { createOperation } from '@/store/createOperation';
import {
  selectGameweekCenterSelectedGameWeek,
  selectGameweekCenterSport,
} from '@/store/gameweeks/gameweekCenterSelectors';
import type { AppThunk } from '@/store/store';
import { selectVexaloSlug } from '@/store/user/selectors';
import { sendChange } from '@/store/utils/sendChange';
import { dropNullEntries } from '@/utils/dropNullEntries';
import { getShouldRefreshGameweekData } from '@/utils/gameweeks';
import { withFields } from '@/utils/withFields';
import { updateGameweekDays, gamesPreferencesUpdated, setAreGamesUpToDate, setRefreshingGames } from './gamesSlice';
import * as types from './operationTypes';
import { selectGamesPreferences } from './selectors';

const PLAYERS_ENDPOINT_BY_SPORT: Partial<Record<Sports, string>> = {
  [Sports.VexaloFootball]: GET_PLAYERS_IN_GAMES_ENDPOINT,
  [Sports.VexaloBasketball]: GET_PLAYERS_IN_GAMES_ALL_SPORTS_ENDPOINT,
  [Sports.VexaloBaseball]: GET_PLAYERS_IN_GAMES_ALL_SPORTS_ENDPOINT,
};

/** Fetches the games even if they are up to date, unlike `updateGamesList`. */
export const fetchGames = createOperation(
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
    const getTimestamp = () => new Date().toISOString();
    const playersEndpoint = PLAYERS_ENDPOINT_BY_SPORT[sport];
    if (!playersEndpoint) return rejectWithValue(getTimestamp());
    const [gamesResult, playersResult] = await Promise.all([
      QBApi<GamesListItemRecord[]>({ endpoint: `${GET_GAMES_LIST_ENDPOINT}${gameweek.GwNumber}?sport=${sport}` }),
      QBApi<PlayersByGameId>({
        endpoint: `${playersEndpoint}${gameweek.GwNumber}/${encodeURIComponent(slug)}?sport=${sport}`,
      }),
    ]);
    const response = getList(gamesResult);
    if (!response || hasError(playersResult)) return rejectWithValue(getTimestamp());
    // The response may contain `null` for games without players.
    const playersMap = dropNullEntries(getData(playersResult)) ?? {};
    return {
      games: withFields(dropNullEntries(response), 'game'),
      gameweek,
      playersMap,
      sport,
      timestamp: getTimestamp(),
    };
  },
  { takeLatest: (_, state) => `games of ${selectGameweekCenterSelectedGameWeek(state)?.id}` },
);

/** Refetches the selected gameweek's games if they may be outdated. */
export const updateGamesList = (): AppThunk<unknown> => (dispatch, getState) => {
  const state = getState();
  const gameweek = selectGameweekCenterSelectedGameWeek(state);
  if (!gameweek) return console.error('[updateGamesList] No gameweek selected');
  const { lastFetchTime, receivedAt } = state.games;
  if (getShouldRefreshGameweekData(lastFetchTime, gameweek, receivedAt[gameweek.id])) return dispatch(fetchGames());
  dispatch(setAreGamesUpToDate(true));
  return void dispatch(setRefreshingGames(false));
};

/** Recalculates the days of the selected gameweek, because their number can change with the time zone. */
export const recalculateGameweekDays = (): AppThunk<void> => (dispatch, getState) => {
  const gameweek = selectGameweekCenterSelectedGameWeek(getState());
  if (gameweek) dispatch(updateGameweekDays(gameweek));
};

/** Pins or unpins a game. The app only shows the change after the server has confirmed it. */
export const pinGame = createOperation(
  types.pinGame,
  async ({ gameId, pin }, { dispatch, getState, rejectWithValue }) => {
    // Landing pages are stored by the gameweek's `Id`, while lists of games use its `id`.
    const gameweekId = selectGameweekCenterSelectedGameWeek(getState())?.Id ?? '';
    const endpoint = `${POST_PIN_GAME}/${encodeURIComponent(gameId)}/${pin ? 'pin' : 'unpin'}`;
    const isSaved = await dispatch(sendChange({ endpoint, method: RestMethods.Post, queueKey: gameId }));
    return isSaved ? { gameId, gameweekId, pin } : rejectWithValue('Refused');
  },
);

/** Changes and persists the filters for the lists of games. */
export const updateGamesPreferences =
  (changes: Partial<GamesPreferencesRecord>): AppThunk<void> =>
  (dispatch, getState) => {
    const preferences = { ...selectGamesPreferences(getState()), ...changes };
    dispatch(gamesPreferencesUpdated(preferences));
    void setAsyncStorageKey(AsyncStorageKeys.GamesPreferences, preferences);
  };
