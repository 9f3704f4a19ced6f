import { Sports } from '@/constants/sports';
import type { PlayersRankingRecord } from '@/records/scouting';
import { roundTo } from '../core/numbers';
import { americanAveragesOf } from '../world/americanAverages';
import { averagesOf, SEASON_GAME_COUNT } from '../world/averages';
import { getFloorPrice, getPriceGroups, getValuation } from '../world/prices';
import { getPlayerCost } from '../world/prospects';
import type { Player } from '../world/types';
import { toPlayerRecord, playerStatus } from './player';
import { toAveragePrice, marketPrice } from './price';
import { toClubRecord } from './team';

/**
 * Returns stats over several ranges of past games. `gameCounts` maps the suffix of the field names to the number of
 * games, which may differ: the suffix 20 stands for 15 games.
 */
const getWindowStats = (gameCounts: Record<string, number>, stats: (count: number) => Record<string, number>) =>
  Object.fromEntries(
    Object.entries(gameCounts).flatMap(([suffix, count]) =>
      Object.entries(stats(count)).map(([name, value]) => [name + suffix, value]),
    ),
  );

/** Returns the stats that players can be ranked by, except for prices. */
const getRankingStats = (player: Player, now: number): Record<string, number> => {
  const getAverages = (count: number) => averagesOf(player, count, now);
  const getAmericanAverages = (count: number) => americanAveragesOf(player, count, now);
  const scores = {
    ...getWindowStats({ 5: player.sport === Sports.VexaloBasketball ? 10 : 5, 20: 15, 40: 40 }, (count) => {
      const { total, allAround, decisive, played } = getAverages(count);
      return { avg: total, aa: allAround, d: decisive, l: played };
    }),
    avgseason: getAverages(SEASON_GAME_COUNT).total,
  };
  if (player.sport === Sports.VexaloFootball) return scores;
  if (player.sport === Sports.VexaloBaseball)
    return { ...scores, ...getWindowStats({ 15: 15, 40: 40, season: SEASON_GAME_COUNT }, getAmericanAverages) };
  return {
    ...scores,
    ...getWindowStats({ 10: 10, 40: 40, Season: SEASON_GAME_COUNT }, (count) => {
      const { minutes, total } = getAverages(count);
      return { minutes, fppm: minutes > 0 ? roundTo(total / minutes, 2) : -1 };
    }),
    ...getWindowStats({ 10: 10, 40: 40 }, getAmericanAverages),
  };
};

/** Creates a function that returns a player's value for the given sort field. */
export const createStatReader = (name: string, now: number) => {
  const priceIndex = ['bmpl', 'bmpr', 'bmpsr', 'l_avg', 'r_avg', 'sr_avg'].indexOf(name);
  return (player: Player) => {
    const priceGroup = getPriceGroups(player)[priceIndex % 3];
    if (priceIndex >= 0 && priceGroup)
      return priceIndex < 3 ? getFloorPrice(priceGroup, now) : getValuation(priceGroup, now).eth;
    const stats = getRankingStats(player, now);
    return stats[name] ?? stats[name.replace('Season', 'season')];
  };
};

export const toRankingRow = (player: Player, now: number): PlayersRankingRecord => {
  const priceGroups = getPriceGroups(player);
  const [bmpl, bmp_r, bmp_sr] = priceGroups.map((priceGroup) => marketPrice(getFloorPrice(priceGroup, now)));
  const [l_avg, r_avg, sr_avg] = priceGroups.map((priceGroup) => {
    const { eth, origin } = getValuation(priceGroup, now);
    return { ...toAveragePrice(eth), ValuationOrigin: origin };
  });
  const countStartedGames = (count: number) => averagesOf(player, count, now).started;
  return {
    ...getRankingStats(player, now),
    player: toPlayerRecord(player, now),
    team: toClubRecord(player, now),
    availability_status: playerStatus(player, now),
    last5Started: countStartedGames(5),
    last20Started: countStartedGames(15),
    last40Started: countStartedGames(40),
    cost: getPlayerCost(player, now),
    bmpl,
    bmp_r,
    bmp_sr,
    l_avg,
    r_avg,
    sr_avg,
  };
};
