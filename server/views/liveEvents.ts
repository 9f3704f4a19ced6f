import { BasicError } from '@/constants/apiErrors';
import { GameStatus } from '@/constants/games';
import { Sports } from '@/constants/sports';
import { refuse } from '../core/refusal';
import { pitchesIn, scriptOf } from '../world/baseball/script';
import { PLAYS } from '../world/basketball/script';
import { findGame, stateOf } from '../world/games';
import type { Sport } from '../world/gameweeks';
import type { Game } from '../world/types';
import { baseballEvents } from './baseballGame';
import { basketballEvents } from './basketballGame';
import { gameRowIn } from './game';

interface LiveEvent {
  event: string;
  data: object;
}

const CHANNELS: Record<string, Sport> = { nba_games: Sports.VexaloBasketball, mlb_games: Sports.VexaloBaseball };
/** Each game has a channel: "nba_games_k01209247". */
export const channelEvents = (channel: string, after: number, until: number): LiveEvent[] => {
  const [, kind = '', id] = /^(\w+)_(\w+)$/.exec(channel) ?? [];
  const game = findGame(id, until);
  return CHANNELS[kind] === game.sport
    ? liveEvents(game, after, until)
    : refuse(BasicError.NotFound, `There is no channel "${channel}"`);
};

/** What the followers of a basketball or baseball game hear of all that happens after an instant, until another. */
const liveEvents = (game: Game, after: number, until: number): LiveEvent[] => {
  const isBasketball = game.sport === Sports.VexaloBasketball;
  const count = isBasketball ? PLAYS : pitchesIn(scriptOf(game));
  const [first, last] = [after, until].map((now) => Math.min(Math.max(0, stateOf(game, now).moment), count)) as [
    number,
    number,
  ];
  const now = stateOf(game, until);
  return Array.from({ length: Math.max(0, last - first) }, (_, i) => {
    const moment = first + i + 1;
    // The last one may lead into the break, or end the game.
    const status = moment === last ? now.status : GameStatus.inProgress;
    const state = { ...now, status, moment };
    return isBasketball ? basketballEvents(game, state) : baseballEvents(game, state, gameRowIn(game, state, until));
  }).flat();
};
