import { memoize } from '../../core/memory';
import { Results } from '../results';
import type { Game, Points } from '../types';
import { STAT_NAME_COUNT, calculateScore, calculatePlayerGameStats } from './playerStats';
import { GAME_MINUTES, isGoal, writeScript, type Script } from './script';

export const countGoalsUntil = ({ events }: Script, { home, away }: Game, minute: number): Points => {
  const goals = events.filter((event) => isGoal(event) && event.minute <= minute);
  const count = (team: string) => goals.filter((goal) => goal.team === team).length;
  return { home: count(home), away: count(away) };
};

/** Array of stat counts that is reused for all players, because creating a new one for each player is slower. */
const SHARED_STAT_COUNTS = new Uint8Array(STAT_NAME_COUNT);

/**
 * Returns a game's final score and the results of everyone who played. Each player is scored for their own position.
 */
export const outcomeOf = memoize(
  6000,
  (game: Game) => {
    const script = writeScript(game);
    const results = new Results();
    for (const { timesOnField } of [script.home, script.away])
      for (const player of timesOnField.keys()) {
        const stats = calculatePlayerGameStats(script, game, player, GAME_MINUTES, SHARED_STAT_COUNTS.fill(0));
        const { total, decisive, allAround } = calculateScore(stats, player.position);
        results.add(player, { total, decisive, allAround, started: stats.started, minutes: stats.minutes });
      }
    return { results, goals: countGoalsUntil(script, game, GAME_MINUTES) };
  },
  ({ id }) => id,
);
