import {
  GET_BASEBALL_GAME_ENDPOINT,
  GET_BASEBALL_GAME_PLAYS_ENDPOINT,
  GET_BASKETBALL_GAME_ENDPOINT,
  GET_GAME_MOMENTUM,
  POST_GAME_DETAILS,
} from '@/api/endpoints';
import { hasError, QBApi, getData, RestMethods } from '@/api/QBApi';
import { LoadingStates } from '@/constants/filters';
import {
  CORRECTION_REFETCH_DELAY_MS,
  GAMES_DETAILS_LONG_REFRESH_COOLDOWN,
  GAMES_DETAILS_PULL_TO_REFRESH_COOLDOWN,
} from '@/constants/liveGames';
import { BaseLanguages } from '@/constants/locales';
import { Sports } from '@/constants/sports';
import type { BaseballGameResponse, BaseballPlaysResponse } from '@/records/baseballGames';
import type { BasketballGameResponse, BasketballStatsRecord } from '@/records/basketballGames';
import type {
  FootballFullGameRecord,
  LiveFootballMomentumRecord,
  PlayerStatsInFormationRecord,
  RefreshableGame,
} from '@/records/liveGames';
import { createOperation, type OperationType } from '@/store/createOperation';
import { hasDecreasedStats } from '@/store/games/americanPlayersStatsByGameSlices';
import { getFootballPlayersStatsByGame } from '@/store/games/footballPlayerStats';
import { selectBasketballPlayerStatsByGameById } from '@/store/games/selectors';
import type { AppDispatch, AppThunk, RootState } from '@/store/store';
import { selectLocale } from '@/store/user/selectors';
import { debounce } from '@/utils/debounce';
import { dropNullEntries } from '@/utils/dropNullEntries';
import { getPlayerStatsByGameId } from '@/utils/footballStats';
import {
  getFootballMatchData,
  getFootballPreGameData,
  getFootballTeamPlayersFlat,
  getGameWithTeamsFromResponse,
  getPlayerFromPlayerStatsInFormation,
} from './footballMatchData';
import { updateLiveGamePage } from './liveGamePageSlice';
import * as types from './operationTypes';
import { selectLiveGame, selectLiveGamePage } from './selectors';

/**
 * Whether the response has all required fields. Until the lineups are published, only the game's id and both teams are
 * required.
 */
const isCompleteResponse = ({ game, home, away, events, ...rest }: Partial<FootballFullGameRecord>) =>
  !!game?.game?.GameId &&
  !!home?.team &&
  !!away?.team &&
  (!game.game.HasLineups || (!!home.positions && !!away.positions && !!events && 'game_team_stats' in rest));

const removeDuplicatePlayers = (players: readonly PlayerStatsInFormationRecord[]) =>
  players.filter(({ PlayerId }, index) => players.findIndex((player) => player.PlayerId === PlayerId) === index);

interface StateAccess {
  getState: () => RootState;
}
/** Whether no request for the game is pending, so that a new one may be sent. */
const canFetchGame = (gameId: string, { getState }: StateAccess) =>
  selectLiveGamePage(getState(), gameId)?.loadingState !== LoadingStates.Pending;

/** Marks a game as unknown if the server responds with 404, so that this isn't mistaken for a failed request. */
const markUnknownGame = (gameId: string, result: unknown, dispatch: AppDispatch) => {
  const isUnknown = hasError(result) && result.status === 404;
  if (isUnknown) dispatch(updateLiveGamePage({ id: gameId, changes: { isUnknown } }));
};

/** Fetches a football game. Screens dispatch `updateGame` instead, which skips unnecessary requests. */
export const getFootballGame = createOperation(
  types.getFootballGame,
  async (gameId, { dispatch, getState, rejectWithValue }) => {
    const isFrench = selectLocale(getState()).startsWith(BaseLanguages.French);
    const result = await QBApi<FootballFullGameRecord>({
      endpoint: isFrench ? `${POST_GAME_DETAILS}?lang=fr` : POST_GAME_DETAILS,
      method: RestMethods.Post,
      body: { commentary: true, gameId },
    });
    const response = dropNullEntries(getData(result));
    if (!response || !isCompleteResponse(response)) {
      markUnknownGame(gameId, result, dispatch);
      return rejectWithValue(gameId);
    }
    const { notified } = response.game;
    const game = getGameWithTeamsFromResponse(response);
    if (!response.game.game.HasLineups)
      return { gameId, notified, game, preGameData: getFootballPreGameData(response) };
    const away = getFootballTeamPlayersFlat(response.away.positions);
    const home = getFootballTeamPlayersFlat(response.home.positions);
    const players = [...away, ...home];
    return {
      gameId,
      notified,
      game,
      gameData: getFootballMatchData(response, removeDuplicatePlayers(away), removeDuplicatePlayers(home)),
      commentary: response.commentary,
      playersStatsByGame: getFootballPlayersStatsByGame(players, response),
      allPlayers: players.map(getPlayerFromPlayerStatsInFormation),
      allPlayerStatuses: players.map(({ playerStatus }) => playerStatus),
      allTeams: [...new Map(players.map(({ team }) => [team?.TeamId, team])).values()],
    };
  },
  { condition: canFetchGame },
);

/** Creates an operation that fetches a basketball or baseball game. */
const createGameOperation = <GameResponse extends BasketballGameResponse | BaseballGameResponse>(
  type: OperationType<GameResponse, string>,
  endpoint: string,
) =>
  createOperation(
    type,
    async (gameId, { dispatch, rejectWithValue }) => {
      const result = await QBApi<GameResponse>({ endpoint: endpoint + encodeURIComponent(gameId) });
      const response = dropNullEntries(getData(result));
      if (response?.game?.game?.GameId) return response;
      markUnknownGame(gameId, result, dispatch);
      return rejectWithValue(gameId);
    },
    { condition: canFetchGame },
  );
// Screens dispatch `updateGame` instead. It skips unnecessary requests.
export const getBasketballGame = createGameOperation(types.getBasketballGame, GET_BASKETBALL_GAME_ENDPOINT);
export const getBaseballGame = createGameOperation(types.getBaseballGame, GET_BASEBALL_GAME_ENDPOINT);

export const getBaseballGamePlays = createOperation(
  types.getBaseballGamePlays,
  async (gameId, { rejectWithValue }) => {
    const endpoint = `${GET_BASEBALL_GAME_PLAYS_ENDPOINT}${encodeURIComponent(gameId)}/events`;
    const response = dropNullEntries(getData(await QBApi<BaseballPlaysResponse>({ endpoint })));
    return response?.game_id ? response : rejectWithValue(gameId);
  },
  { condition: canFetchGame, takeLatest: (gameId) => `plays of ${gameId}` },
);

export const getFootballGameMomentum = createOperation(
  types.getFootballGameMomentum,
  async (gameId, { rejectWithValue }) => {
    const endpoint = GET_GAME_MOMENTUM + encodeURIComponent(gameId);
    return getData(await QBApi<Partial<LiveFootballMomentumRecord>>({ endpoint })) ?? rejectWithValue(gameId);
  },
  { takeLatest: (gameId) => `momentum of ${gameId}` },
);

const refetchBasketballGameSoon = debounce(
  (dispatch: AppDispatch, gameId: string) => void dispatch(getBasketballGame(gameId)),
  CORRECTION_REFETCH_DELAY_MS,
  (_, gameId) => gameId,
);
/**
 * Stores live player stats. If a stored value is still higher than the received one, the game is refetched shortly
 * afterwards, because only a response can confirm the correction. `updateGame` might skip that request, because
 * incoming plays keep marking the game as recently fetched.
 */
export const receiveBasketballStats =
  (stats: BasketballStatsRecord): AppThunk<void> =>
  (dispatch, getState) => {
    dispatch(types.newBasketballLiveStats(stats));
    const { playerId = '', gameId = '' } = stats;
    const storedStats = selectBasketballPlayerStatsByGameById(
      getState(),
      getPlayerStatsByGameId(playerId, gameId),
    )?.stats;
    if (storedStats && hasDecreasedStats(stats, storedStats)) refetchBasketballGameSoon(dispatch, gameId);
  };

/**
 * Whether to fetch a game because it isn't loaded yet or its data is outdated. Games that ended long ago aren't fetched
 * again.
 */
export const getShouldRefreshGameDetails = (game?: RefreshableGame) => {
  // A fetch time in the future means that the device's clock was wrong, so `refreshAllowed` can't be trusted either.
  if (!game?.lastFetchTime || Date.parse(game.lastFetchTime) > Date.now()) return true;
  if (!game.refreshAllowed) return false;
  // `hasEnded` is as of the last fetch. A game that has ended since then gets the short cooldown, because its final
  // stats are still missing.
  const cooldown = game.hasEnded ? GAMES_DETAILS_LONG_REFRESH_COOLDOWN : GAMES_DETAILS_PULL_TO_REFRESH_COOLDOWN;
  return Date.now() - cooldown > Date.parse(game.lastFetchTime);
};

/**
 * Fetches a game. If the stored game is recent enough, a refresh skips the request. Opening a football game skips it,
 * too. Basketball and baseball games are always fetched when opened, because live events may have been missed since the
 * last request. If the request fails, the stored game stays unchanged.
 */
export const updateGame =
  (gameId: string, sport: Sports, isRefresh = false): AppThunk =>
  async (dispatch, getState) => {
    const isFootball = sport === Sports.VexaloFootball;
    // Live plays mark a game as recently fetched even if its last request failed, so a failure has to be checked
    // separately.
    const hasFailed = selectLiveGamePage(getState(), gameId)?.loadingState === LoadingStates.Rejected;
    const shouldRefresh = hasFailed || getShouldRefreshGameDetails(selectLiveGame(getState(), gameId, sport));
    if (!shouldRefresh && (isFootball || isRefresh)) {
      // The game is recent enough, but its momentum may be missing because that request failed.
      if (isFootball && !getState().LiveFootballMomentum.entities[gameId])
        void dispatch(getFootballGameMomentum(gameId));
      return;
    }
    if (sport === Sports.VexaloBasketball) {
      // The pending response may lack plays from before the websocket connected, so the game is refetched shortly
      // afterwards.
      if (!isRefresh && !canFetchGame(gameId, { getState })) refetchBasketballGameSoon(dispatch, gameId);
      await dispatch(getBasketballGame(gameId));
    }
    if (sport === Sports.VexaloBaseball) {
      await dispatch(getBaseballGame(gameId));
      await dispatch(getBaseballGamePlays(gameId));
    }
    if (!isFootball) return;
    await dispatch(getFootballGame(gameId));
    void dispatch(getFootballGameMomentum(gameId));
  };
