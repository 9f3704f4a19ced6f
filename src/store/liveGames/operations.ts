import { GET_GAME_MOMENTUM, POST_GAME_DETAILS } from '@/api/endpoints';
import { hasError, QBApi, recordOf, RestMethods } from '@/api/QBApi';
import { LoadingStates } from '@/constants/filters';
import { GameStatus } from '@/constants/games';
import { GAMES_DETAILS_LONG_REFRESH_COOLDOWN, GAMES_DETAILS_PULL_TO_REFRESH_COOLDOWN } from '@/constants/liveGames';
import { BaseLanguages } from '@/constants/locales';
import { Sports } from '@/constants/sports';
import type {
  FootballFullGameRecord,
  LiveFootballMomentumRecord,
  PlayerStatsInFormationRecord,
  RefreshableGame,
} from '@/records/liveGames';
import { getFootballPlayersStatsByGame } from '@/store/games/footballPlayerStats';
import { operation } from '@/store/operation';
import type { PlainOperation } from '@/store/store';
import { selectLocale } from '@/store/user/selectors';
import {
  getFootballMatchData,
  getFootballPreGameData,
  getFootballTeamPlayersFlat,
  getPlayerFromPlayerStatsInFormation,
} from './footballMatchData';
import { updateLiveGamePage } from './liveGamePageSlice';
import * as types from './operationTypes';
import { selectLiveGame, selectLiveGamePage } from './selectors';

const isWhole = ({ game, home, away, events, game_team_stats }: Partial<FootballFullGameRecord>) =>
  !!game?.game?.GameId &&
  [home, away].every((side) => side?.team && side.positions) &&
  (!game.game.HasLineups || (!!events && !!game_team_stats));

const withoutRepeats = (players: readonly PlayerStatsInFormationRecord[]) =>
  players.filter(({ PlayerId }, place) => players.findIndex((player) => player.PlayerId === PlayerId) === place);

/** Screens call `updateGame` instead. While a game is asked for, it is not asked for again. */
export const getFootballGame = operation(
  types.getFootballGame,
  async (gameId, { dispatch, getState, rejectWithValue }) => {
    const isFrench = selectLocale(getState()).startsWith(BaseLanguages.French);
    const result = await QBApi<FootballFullGameRecord>({
      endpoint: isFrench ? `${POST_GAME_DETAILS}?lang=fr` : POST_GAME_DETAILS,
      method: RestMethods.Post,
      body: { commentary: true, gameId },
    });
    const answer = recordOf(result);
    if (!answer || !isWhole(answer)) {
      const isUnknown = hasError(result) && result.status === 404;
      if (isUnknown) dispatch(updateLiveGamePage({ id: gameId, changes: { isUnknown } }));
      return rejectWithValue(gameId);
    }
    const { notified } = answer.game;
    if (!answer.game.game.HasLineups) return { gameId, notified, preGameData: getFootballPreGameData(answer) };
    const away = getFootballTeamPlayersFlat(answer.away.positions);
    const home = getFootballTeamPlayersFlat(answer.home.positions);
    const players = [...away, ...home];
    return {
      gameId,
      notified,
      gameData: getFootballMatchData(answer, withoutRepeats(away), withoutRepeats(home)),
      commentary: answer.commentary,
      playersStatsByGame: getFootballPlayersStatsByGame(players, answer),
      allPlayers: players.map(getPlayerFromPlayerStatsInFormation),
      allPlayerStatuses: players.map(({ playerStatus }) => playerStatus),
    };
  },
  {
    condition: (gameId, { getState }) => selectLiveGamePage(getState(), gameId)?.loadingState !== LoadingStates.Pending,
  },
);

export const getFootballGameMomentum = operation(
  types.getFootballGameMomentum,
  async (gameId, { rejectWithValue }) => {
    const endpoint = GET_GAME_MOMENTUM + encodeURIComponent(gameId);
    return recordOf(await QBApi<Partial<LiveFootballMomentumRecord>>({ endpoint })) ?? rejectWithValue(gameId);
  },
  { question: (gameId) => `momentum of ${gameId}` },
);

/** Whether a game is old enough to be asked for again. One that ended long ago never is. */
export const getShouldRefreshGameDetails = (game?: RefreshableGame) => {
  if (!game?.lastFetchTime) return true;
  if (!game.refreshAllowed) return false;
  const hasEnded = game.status === GameStatus.played || game.status === GameStatus.complete;
  const cooldown = hasEnded ? GAMES_DETAILS_LONG_REFRESH_COOLDOWN : GAMES_DETAILS_PULL_TO_REFRESH_COOLDOWN;
  return Date.now() - cooldown > Date.parse(game.lastFetchTime);
};

/** Asks for a game, if what is held of it is old enough. It ends with the game there, or with nothing changed. */
export const updateGame =
  (gameId: string, sport: Sports): PlainOperation =>
  async (dispatch, getState) => {
    if (sport !== Sports.VexaloFootball) return;
    if (!getShouldRefreshGameDetails(selectLiveGame(getState(), gameId, sport))) return;
    await dispatch(getFootballGame(gameId));
    void dispatch(getFootballGameMomentum(gameId));
  };
