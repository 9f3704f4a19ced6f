import { PlayingStatus } from '@/constants/playerStatuses';
import { BaseballPositionsShort } from '@/constants/positions';
import { Sports } from '@/constants/sports';
import { memoize } from '../core/memory';
import { roundTo, sumBy } from '../core/numbers';
import { isEdgeCase } from './edgeCases';
import { filterGamesOfPlayer } from './games';
import { getCurrentGameweek } from './gameweeks';
import type { PlayerResult } from './results';
import { getWorld } from './sports';
import type { Game, Player } from './types';

/** Number of past gameweeks in which to look for games. */
const MAX_PAST_GAMEWEEKS = 104;

/**
 * Returns a player's last games, latest first, including those they missed. Games of the current gameweek are left out
 * so that averages don't change while it is in progress.
 */
export const lastGames = (player: Player, count: number, now: number): Game[] => {
  const { number } = getCurrentGameweek(player.sport, now);
  const games: Game[] = [];
  for (let gameweek = number - 1; gameweek >= number - MAX_PAST_GAMEWEEKS && games.length < count; gameweek--) {
    const gameweekGames = filterGamesOfPlayer(player, gameweek, getWorld(player.sport).schedule(gameweek));
    games.push(...[...gameweekGames].sort((a, b) => b.kickOff - a.kickOff));
  }
  return games.slice(0, count);
};

export interface Averages {
  /** Average scores. They are -1 if the player took part in none of the games. */
  total: number;
  decisive: number;
  allAround: number;
  /** Average minutes per game played. In baseball, outs pitched or plate appearances. */
  minutes: number;
  played: number;
  started: number;
  /** Number of games, including those that the player missed. */
  games: number;
}

const mean = (results: PlayerResult[], field: 'total' | 'decisive' | 'allAround' | 'minutes') =>
  results.length ? roundTo(sumBy(results, (result) => result[field]) / results.length, 1) : -1;

/** Returns a player's averages over their last `count` games. Games that they missed don't lower the averages. */
export const averagesOf = memoize(
  20_000,
  (player: Player, count: number, now: number): Averages => {
    const games =
      count === 40 && isEdgeCase('playerWithoutFortyGameAverage', player.id) ? [] : lastGames(player, count, now);
    const results = games.flatMap((game) => getWorld(game.sport).results(game).of(player) ?? []);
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
  (player, count, now) => `${player.id} ${count} ${getCurrentGameweek(player.sport, now).number}`,
);

/**
 * Returns what lists show next to a player's average: minutes per game in basketball, and the number of games in other
 * sports.
 */
export const getGamesOrMinutes = ({ sport }: Player, { minutes, played }: Averages) =>
  sport === Sports.VexaloBasketball ? minutes : played;

/** Number of past games that count as a season. */
export const SEASON_GAME_COUNT = 80;
const BASKETBALL_GAME_COUNTS = { 5: 10, 15: 40, 40: SEASON_GAME_COUNT };
/**
 * Returns a player's averages over one of the three windows that most lists show and filter by. The windows are named
 * after the number of games in football. In basketball they contain more games.
 */
export const getWindowAverages = (player: Player, window: 5 | 15 | 40, now: number) =>
  averagesOf(player, player.sport === Sports.VexaloBasketball ? BASKETBALL_GAME_COUNTS[window] : window, now);
export const getRecentAverages = (player: Player, now: number) => ({
  five: getWindowAverages(player, 5, now),
  fifteen: getWindowAverages(player, 15, now),
  forty: getWindowAverages(player, 40, now),
});

/**
 * Returns how regularly a player plays, based on the last five games. For starting pitchers, who start one game in
 * five, it is based on the last 15.
 */
export const getPlayingStatus = (player: Player, now: number) => {
  const isStartingPitcher = player.position === BaseballPositionsShort.SP;
  const { started, played } = averagesOf(player, isStartingPitcher ? 15 : 5, now);
  if (player.position === BaseballPositionsShort.RP) return played ? PlayingStatus.Reliever : PlayingStatus.Inactive;
  if (started >= (isStartingPitcher ? 1 : 3)) return PlayingStatus.Starter;
  return played >= 2 ? PlayingStatus.Substitute : PlayingStatus.NotPlaying;
};
