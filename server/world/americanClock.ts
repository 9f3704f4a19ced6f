import { GameStatus } from '@/constants/games';
import { ONE_HOUR_AS_MS } from '@/constants/time';
import { currentGameweek } from './gameweeks';
import type { Game, GameState } from './types';

/** How the games of basketball or baseball go by. Their plays or pitches come at even distances. */
interface Course {
  /** In milliseconds, with the rest: a game that anyone can watch at any time, and an ordinary one. */
  run: number;
  length: number;
  rest: number;
  countOf: (game: Game) => number;
  /** After how many of them it rests. */
  restsAfter: (game: Game) => number;
  restingAs: GameStatus;
  /** The quarter or inning that a moment is in. */
  periodOf: (game: Game, moment: number) => number;
}

export const makeState =
  ({ run, length, rest, countOf, restsAfter, restingAs, periodOf }: Course) =>
  (game: Game, now: number): GameState => {
    const at = (moment: number, status: GameStatus = GameStatus.inProgress): GameState => {
      return { status, period: periodOf(game, moment), moment, hasLineups: true };
    };
    if (game.stage === 'resting' && currentGameweek(game.sport, now).number === game.gameweek)
      return at(restsAfter(game), restingAs);
    const since = now - game.kickOff;
    const [whole, pause] = game.stage === 'running' ? [run, 0] : [length, rest];
    if (since < 0) return { status: GameStatus.scheduled, period: 0, moment: -1, hasLineups: since > -ONE_HOUR_AS_MS };
    if (since >= whole)
      return { status: GameStatus.closed, period: periodOf(game, Infinity), moment: Infinity, hasLineups: true };
    const momentAfter = (time: number) => Math.floor((time / (whole - pause)) * countOf(game));
    const beforeRest = ((whole - pause) * restsAfter(game)) / countOf(game);
    if (since < beforeRest) return at(momentAfter(since));
    return since < beforeRest + pause ? at(restsAfter(game), restingAs) : at(momentAfter(since - pause));
  };
