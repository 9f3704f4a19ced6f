import { BasicError } from '@/constants/apiErrors';
import { GameStatus } from '@/constants/games';
import { Sports } from '@/constants/sports';
import { refuse } from '../core/refusal';
import { countGamePitches, scriptOf } from '../world/baseball/script';
import { PLAYS_PER_GAME } from '../world/basketball/script';
import { findGame, stateOf } from '../world/games';
import type { Sport } from '../world/gameweeks';
import type { Game } from '../world/types';
import { getBaseballEvents } from './baseballGame';
import { getBasketballEvents } from './basketballGame';
import { toGameRowInState } from './game';

interface LiveEvent {
  event: string;
  data: object;
}

const CHANNEL_SPORTS: Record<string, Sport> = { nba_games: Sports.VexaloBasketball, mlb_games: Sports.VexaloBaseball };
/**
 * Returns the live events of a channel. Each basketball or baseball game has its own channel, such as
 * "nba_games_k01209247".
 */
export const getChannelEvents = (channel: string, after: number, until: number): LiveEvent[] => {
  const [, channelType = '', id] = /^(\w+)_(\w+)$/.exec(channel) ?? [];
  const game = findGame(id, until);
  return CHANNEL_SPORTS[channelType] === game.sport
    ? getLiveEvents(game, after, until)
    : refuse(BasicError.NotFound, `There is no channel "${channel}"`);
};

/** Returns the events of a basketball or baseball game between two timestamps. */
const getLiveEvents = (game: Game, after: number, until: number): LiveEvent[] => {
  const isBasketball = game.sport === Sports.VexaloBasketball;
  const momentCount = isBasketball ? PLAYS_PER_GAME : countGamePitches(scriptOf(game));
  const [previousMoment, lastMoment] = [after, until].map((current) =>
    Math.min(Math.max(0, stateOf(game, current).moment), momentCount),
  ) as [number, number];
  const current = stateOf(game, until);
  return Array.from({ length: Math.max(0, lastMoment - previousMoment) }, (_, i) => {
    const moment = previousMoment + i + 1;
    // Only the last play or pitch can lead to a break or end the game. During all earlier ones, the game was in
    // progress.
    const status = moment === lastMoment ? current.status : GameStatus.inProgress;
    const state = { ...current, status, moment };
    return isBasketball
      ? getBasketballEvents(game, state)
      : getBaseballEvents(game, state, toGameRowInState(game, state, until));
  }).flat();
};
