import { Sports } from '@/constants/sports';
import { memoize } from '../core/memory';
import { sumBy } from '../core/numbers';
import { lastGames } from './averages';
import { getStatsByPlayer as getBaseballStats } from './baseball/playerStats';
import { writeScript as writeBaseballScript } from './baseball/script';
import { getStatsByPlayer as getBasketballStats } from './basketball/playerStats';
import { writeScript as writeBasketballScript } from './basketball/script';
import { getCurrentGameweek } from './gameweeks';
import type { Game, Player } from './types';

type StatValues = Record<string, number>;

/** Returns each player's statistics in a finished game. */
const getFinalStats = memoize(
  3000,
  (game: Game) =>
    (game.sport === Sports.VexaloBaseball
      ? getBaseballStats(writeBaseballScript(game))
      : getBasketballStats(writeBasketballScript(game))) as unknown as Map<Player, StatValues>,
  ({ id }) => id,
);

const toRatio = (sum: number, divisor: number, decimals = 2) =>
  divisor ? Number((sum / divisor).toFixed(decimals)) : -1;

/**
 * Returns a basketball or baseball player's average statistics in their last games, except for their score. An average
 * is -1 if there is no data for it.
 */
export const americanAveragesOf = memoize(
  20_000,
  (player: Player, count: number, now: number): StatValues => {
    const gameStats = lastGames(player, count, now)
      .map((game) => getFinalStats(game).get(player))
      .filter((stats) => stats !== undefined);
    const sum = (...names: string[]) => sumBy(gameStats, (stats) => sumBy(names, (name) => stats[name] ?? 0));
    const gameCount = gameStats.length;
    if (player.sport === Sports.VexaloBasketball)
      return {
        points: toRatio(sum('points'), gameCount, 1),
        rebounds: toRatio(sum('totalRebounds'), gameCount, 1),
        assists: toRatio(sum('assists'), gameCount, 1),
      };
    const innings = sum('EliminatedBatters') / 3;
    const freeBases = sum('WalkAllowed', 'HbpIssued');
    const weightedBases =
      0.7 * sum('Walk', 'Hbp') + 0.9 * sum('Single') + 1.25 * sum('Double') + 1.6 * sum('Triple') + 2 * sum('HomeRun');
    return {
      ip: toRatio(innings, gameCount),
      era: toRatio(9 * sum('EarnedRun'), innings),
      fip: toRatio(13 * sum('HomeRunAllowed') + 3 * freeBases - 2 * sum('Strikeout') + 3.1 * innings, innings),
      apg: toRatio(sum('PlateAppearance'), gameCount),
      woba: toRatio(weightedBases, sum('PlateAppearance'), 3),
      bavg: toRatio(sum('Hit'), sum('AtBats'), 3),
    };
  },
  (player, count, now) => `${player.id} ${count} ${getCurrentGameweek(player.sport, now).number}`,
);
