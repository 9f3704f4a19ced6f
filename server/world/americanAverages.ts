import { Sports } from '@/constants/sports';
import { remembered } from '../core/memory';
import { sumOf } from '../core/numbers';
import { lastGames } from './averages';
import { writeScript as writeBaseball } from './baseball/script';
import { sheetsIn as baseballSheets } from './baseball/sheet';
import { writeScript as writeBasketball } from './basketball/script';
import { sheetsIn as basketballSheets } from './basketball/sheet';
import { currentGameweek } from './gameweeks';
import type { Game, Player } from './types';

type Counts = Record<string, number>;

/** What everyone did in a game that is over. */
const countsIn = remembered(
  3000,
  (game: Game) =>
    (game.sport === Sports.VexaloBaseball
      ? baseballSheets(writeBaseball(game))
      : basketballSheets(writeBasketball(game))) as unknown as Map<Player, Counts>,
  ({ id }) => id,
);

const ratio = (sum: number, by: number, decimals = 2) => (by ? Number((sum / by).toFixed(decimals)) : -1);

/** What basketball and baseball tell of a player's last games beside his score; -1 for what he never did. */
export const americanAveragesOf = remembered(
  20_000,
  (player: Player, count: number, now: number): Counts => {
    const sheets = lastGames(player, count, now)
      .map((game) => countsIn(game).get(player))
      .filter((sheet) => sheet !== undefined);
    const sum = (...names: string[]) => sumOf(sheets, (sheet) => sumOf(names, (name) => sheet[name] ?? 0));
    const games = sheets.length;
    if (player.sport === Sports.VexaloBasketball)
      return {
        points: ratio(sum('points'), games, 1),
        rebounds: ratio(sum('totalRebounds'), games, 1),
        assists: ratio(sum('assists'), games, 1),
      };
    const innings = sum('EliminatedBatters') / 3;
    const free = sum('WalkAllowed', 'HbpIssued');
    const bases =
      0.7 * sum('Walk', 'Hbp') + 0.9 * sum('Single') + 1.25 * sum('Double') + 1.6 * sum('Triple') + 2 * sum('HomeRun');
    return {
      ip: ratio(innings, games),
      era: ratio(9 * sum('EarnedRun'), innings),
      fip: ratio(13 * sum('HomeRunAllowed') + 3 * free - 2 * sum('Strikeout') + 3.1 * innings, innings),
      apg: ratio(sum('PlateAppearance'), games),
      woba: ratio(bases, sum('PlateAppearance'), 3),
      bavg: ratio(sum('Hit'), sum('AtBats'), 3),
    };
  },
  (player, count, now) => `${player.id} ${count} ${currentGameweek(player.sport, now).number}`,
);
