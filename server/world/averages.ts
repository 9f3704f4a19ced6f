import { PlayingStatus } from '@/constants/playerStatuses';
import { BaseballPositionsShort } from '@/constants/positions';
import { Sports } from '@/constants/sports';
import { remembered } from '../core/memory';
import { rounded, sumOf } from '../core/numbers';
import { isCast } from './cast';
import { gamesWith } from './games';
import { currentGameweek } from './gameweeks';
import type { Result } from './results';
import { worldOf } from './sports';
import type { Game, Player } from './types';

/** Games are kept for so many gameweeks. */
const KEPT = 104;

/**
 * A player's last games, the latest first, whether he took part or not. Only gameweeks count that ended before the
 * current one: figures hold still while one works.
 */
export const lastGames = (player: Player, count: number, now: number): Game[] => {
  const { number } = currentGameweek(player.sport, now);
  const games: Game[] = [];
  for (let gameweek = number - 1; gameweek >= number - KEPT && games.length < count; gameweek--) {
    const played = gamesWith(player, gameweek, worldOf(player.sport).schedule(gameweek));
    games.push(...[...played].sort((a, b) => b.kickOff - a.kickOff));
  }
  return games.slice(0, count);
};

export interface Averages {
  /** -1 when he took part in none of the games. */
  total: number;
  decisive: number;
  allAround: number;
  /** Those of a game in which he played; outs or times at bat in baseball. */
  minutes: number;
  played: number;
  started: number;
  /** How many games there were. */
  games: number;
}

const mean = (results: Result[], field: 'total' | 'decisive' | 'allAround' | 'minutes') =>
  results.length ? rounded(sumOf(results, (result) => result[field]) / results.length, 1) : -1;

/** What a player scored on average in those of his last games in which he played. The app asks for 5, 15 and 40. */
export const averagesOf = remembered(
  20_000,
  (player: Player, count: number, now: number): Averages => {
    const games =
      count === 40 && isCast('playerWithoutFortyGameAverage', player.id) ? [] : lastGames(player, count, now);
    const results = games.flatMap((game) => worldOf(game.sport).results(game).of(player) ?? []);
    return {
      total: mean(results, 'total'),
      decisive: mean(results, 'decisive'),
      allAround: mean(results, 'allAround'),
      minutes: mean(results, 'minutes'),
      played: results.length,
      started: results.filter(({ started }) => started).length,
      games: games.length,
    };
  },
  (player, count, now) => `${player.id} ${count} ${currentGameweek(player.sport, now).number}`,
);

/** What lists show beside a player's average: the minutes of his games in basketball, elsewhere their number. */
export const gamesOrMinutes = ({ sport }: Player, { minutes, played }: Averages) =>
  sport === Sports.VexaloBasketball ? minutes : played;

/** More games than any team plays in a season. */
export const SEASON = 80;
const BASKETBALL_WINDOWS = { 5: 10, 15: 40, 40: SEASON };
/**
 * What the three windows that most lists show and filter by come to. They bear football's names in every sport, but
 * basketball looks farther back.
 */
export const averagesIn = (player: Player, window: 5 | 15 | 40, now: number) =>
  averagesOf(player, player.sport === Sports.VexaloBasketball ? BASKETBALL_WINDOWS[window] : window, now);
export const recentAverages = (player: Player, now: number) => ({
  five: averagesIn(player, 5, now),
  fifteen: averagesIn(player, 15, now),
  forty: averagesIn(player, 40, now),
});

/** How regularly he plays, by his last five games. A pitcher who starts does so in one of five. */
export const playingStatusOf = (player: Player, now: number) => {
  const isStartingPitcher = player.position === BaseballPositionsShort.SP;
  const { started, played } = averagesOf(player, isStartingPitcher ? 15 : 5, now);
  if (player.position === BaseballPositionsShort.RP) return played ? PlayingStatus.Reliever : PlayingStatus.Inactive;
  if (started >= (isStartingPitcher ? 1 : 3)) return PlayingStatus.Starter;
  return played >= 2 ? PlayingStatus.Substitute : PlayingStatus.NotPlaying;
};
