import {
  GET_BASEBALL_GAME_ENDPOINT,
  GET_BASEBALL_GAME_PLAYS_ENDPOINT,
  GET_BASKETBALL_GAME_ENDPOINT,
  GET_GAME_MOMENTUM,
  POST_GAME_DETAILS,
} from '@/api/endpoints';
import { hasError, QBApi, recordOf, RestMethods } from '@/api/QBApi';
import { LoadingStates } from '@/constants/filters';
import {
  CORRECTION_DELAY,
  GAMES_DETAILS_LONG_REFRESH_COOLDOWN,
  GAMES_DETAILS_PULL_TO_REFRESH_COOLDOWN,
} from '@/constants/liveGames';
import { BaseLanguages } from '@/constants/locales';
import { Sports } from '@/constants/sports';
import type { BaseballGameAnswer, BaseballPlaysAnswer } from '@/records/baseballGames';
import type { BasketballGameAnswer, BasketballStatsRecord } from '@/records/basketballGames';
import type {
  FootballFullGameRecord,
  LiveFootballMomentumRecord,
  PlayerStatsInFormationRecord,
  RefreshableGame,
} from '@/records/liveGames';
import { hasFallenCounts } from '@/store/games/americanPlayersStatsByGameSlices';
import { getFootballPlayersStatsByGame } from '@/store/games/footballPlayerStats';
import { selectBasketballPlayerStatsByGameById } from '@/store/games/selectors';
import { operation, type OperationType } from '@/store/operation';
import type { AppDispatch, PlainOperation, RootState } from '@/store/store';
import { selectLocale } from '@/store/user/selectors';
import { debounced } from '@/utils/debounced';
import { getPlayerStatsByGameId } from '@/utils/footballStats';
import { withoutGaps } from '@/utils/withoutGaps';
import {
  getFootballMatchData,
  getFootballPreGameData,
  getFootballTeamPlayersFlat,
  getGameOfAnswer,
  getPlayerFromPlayerStatsInFormation,
} from './footballMatchData';
import { updateLiveGamePage } from './liveGamePageSlice';
import * as types from './operationTypes';
import { selectLiveGame, selectLiveGamePage } from './selectors';

/** Before the line-ups a game is little more than its teams. */
const isWhole = ({ game, home, away, events, ...more }: Partial<FootballFullGameRecord>) =>
  !!game?.game?.GameId &&
  !!home?.team &&
  !!away?.team &&
  (!game.game.HasLineups || (!!home.positions && !!away.positions && !!events && 'game_team_stats' in more));

const withoutRepeats = (players: readonly PlayerStatsInFormationRecord[]) =>
  players.filter(({ PlayerId }, place) => players.findIndex((player) => player.PlayerId === PlayerId) === place);

interface GameContext {
  getState: () => RootState;
}
/** While a game is asked for, it is not asked for again. */
const isNotPending = (gameId: string, { getState }: GameContext) =>
  selectLiveGamePage(getState(), gameId)?.loadingState !== LoadingStates.Pending;

/** Notes that the server knows no such game, which is no failure of the line. */
const noteUnknown = (gameId: string, result: unknown, dispatch: AppDispatch) => {
  const isUnknown = hasError(result) && result.status === 404;
  if (isUnknown) dispatch(updateLiveGamePage({ id: gameId, changes: { isUnknown } }));
};

/** Screens call `updateGame` instead. */
export const getFootballGame = operation(
  types.getFootballGame,
  async (gameId, { dispatch, getState, rejectWithValue }) => {
    const isFrench = selectLocale(getState()).startsWith(BaseLanguages.French);
    const result = await QBApi<FootballFullGameRecord>({
      endpoint: isFrench ? `${POST_GAME_DETAILS}?lang=fr` : POST_GAME_DETAILS,
      method: RestMethods.Post,
      body: { commentary: true, gameId },
    });
    const answer = withoutGaps(recordOf(result));
    if (!answer || !isWhole(answer)) {
      noteUnknown(gameId, result, dispatch);
      return rejectWithValue(gameId);
    }
    const { notified } = answer.game;
    const game = getGameOfAnswer(answer);
    if (!answer.game.game.HasLineups) return { gameId, notified, game, preGameData: getFootballPreGameData(answer) };
    const away = getFootballTeamPlayersFlat(answer.away.positions);
    const home = getFootballTeamPlayersFlat(answer.home.positions);
    const players = [...away, ...home];
    return {
      gameId,
      notified,
      game,
      gameData: getFootballMatchData(answer, withoutRepeats(away), withoutRepeats(home)),
      commentary: answer.commentary,
      playersStatsByGame: getFootballPlayersStatsByGame(players, answer),
      allPlayers: players.map(getPlayerFromPlayerStatsInFormation),
      allPlayerStatuses: players.map(({ playerStatus }) => playerStatus),
      allTeams: [...new Map(players.map(({ team }) => [team?.TeamId, team])).values()],
    };
  },
  { condition: isNotPending },
);

/** A basketball or baseball game. */
const gameOperation = <Answer extends BasketballGameAnswer | BaseballGameAnswer>(
  type: OperationType<Answer, string>,
  endpoint: string,
) =>
  operation(
    type,
    async (gameId, { dispatch, rejectWithValue }) => {
      const result = await QBApi<Answer>({ endpoint: endpoint + encodeURIComponent(gameId) });
      const answer = withoutGaps(recordOf(result));
      if (answer?.game?.game?.GameId) return answer;
      noteUnknown(gameId, result, dispatch);
      return rejectWithValue(gameId);
    },
    { condition: isNotPending },
  );
// Screens call `updateGame` instead.
export const getBasketballGame = gameOperation(types.getBasketballGame, GET_BASKETBALL_GAME_ENDPOINT);
export const getBaseballGame = gameOperation(types.getBaseballGame, GET_BASEBALL_GAME_ENDPOINT);

export const getBaseballGamePlays = operation(
  types.getBaseballGamePlays,
  async (gameId, { rejectWithValue }) => {
    const endpoint = `${GET_BASEBALL_GAME_PLAYS_ENDPOINT}${encodeURIComponent(gameId)}/events`;
    const answer = withoutGaps(recordOf(await QBApi<BaseballPlaysAnswer>({ endpoint })));
    return answer?.game_id ? answer : rejectWithValue(gameId);
  },
  { condition: isNotPending, question: (gameId) => `plays of ${gameId}` },
);

export const getFootballGameMomentum = operation(
  types.getFootballGameMomentum,
  async (gameId, { rejectWithValue }) => {
    const endpoint = GET_GAME_MOMENTUM + encodeURIComponent(gameId);
    return recordOf(await QBApi<Partial<LiveFootballMomentumRecord>>({ endpoint })) ?? rejectWithValue(gameId);
  },
  { question: (gameId) => `momentum of ${gameId}` },
);

const askForCorrection = debounced(
  (dispatch: AppDispatch, gameId: string) => void dispatch(getBasketballGame(gameId)),
  CORRECTION_DELAY,
  (_, gameId) => gameId,
);
/**
 * What an event seems to take back only an answer can confirm. It is asked for soon: the plays let the game pass for
 * fresh.
 */
export const takeBasketballStats =
  (heard: BasketballStatsRecord): PlainOperation<void> =>
  (dispatch, getState) => {
    dispatch(types.newBasketballLiveStats(heard));
    const { playerId = '', gameId = '' } = heard;
    const shown = selectBasketballPlayerStatsByGameById(getState(), getPlayerStatsByGameId(playerId, gameId))?.stats;
    if (shown && hasFallenCounts(heard, shown)) askForCorrection(dispatch, gameId);
  };

/** Whether a game is old enough to be asked for again. One that ended long ago never is. */
export const getShouldRefreshGameDetails = (game?: RefreshableGame) => {
  // A time in the future was left by a clock that was wrong. By the same clock the game may have seemed long over.
  if (!game?.lastFetchTime || Date.parse(game.lastFetchTime) > Date.now()) return true;
  if (!game.refreshAllowed) return false;
  // One that has ended since lacks the last figures: it is old as soon as a running one.
  const cooldown = game.hasEnded ? GAMES_DETAILS_LONG_REFRESH_COOLDOWN : GAMES_DETAILS_PULL_TO_REFRESH_COOLDOWN;
  return Date.now() - cooldown > Date.parse(game.lastFetchTime);
};

/**
 * Asks for a game. A refresh passes over one that is held and new enough; a first look does so in football alone, where
 * nothing happens between two questions. It ends with the game there, or with nothing changed.
 */
export const updateGame =
  (gameId: string, sport: Sports, isRefresh = false): PlainOperation =>
  async (dispatch, getState) => {
    const isFootball = sport === Sports.VexaloFootball;
    // Plays let a game pass for fresh, also where a correction was asked for in vain.
    const hasFailed = selectLiveGamePage(getState(), gameId)?.loadingState === LoadingStates.Rejected;
    const isDue = hasFailed || getShouldRefreshGameDetails(selectLiveGame(getState(), gameId, sport));
    if (!isDue && (isFootball || isRefresh)) {
      // It may have failed, and a game that is over gets no other.
      if (isFootball && !getState().LiveFootballMomentum.entities[gameId])
        void dispatch(getFootballGameMomentum(gameId));
      return;
    }
    if (sport === Sports.VexaloBasketball) {
      // The answer on its way may lack what happened until its plays came by themselves: another one follows soon.
      if (!isRefresh && !isNotPending(gameId, { getState })) askForCorrection(dispatch, gameId);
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
