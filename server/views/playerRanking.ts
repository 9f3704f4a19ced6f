import { Sports } from '@/constants/sports';
import type { PlayersRankingRecord } from '@/records/scouting';
import { rounded } from '../core/numbers';
import { americanAveragesOf } from '../world/americanAverages';
import { averagesOf, SEASON } from '../world/averages';
import { floorOf, lotsOf, valuationOf } from '../world/prices';
import { costOf } from '../world/prospects';
import type { Player } from '../world/types';
import { playerRecord, playerStatus } from './player';
import { averagePrice, marketPrice } from './price';
import { clubRecord } from './team';

/** What a window of games is called, and how many games it holds. Football's 15 games are called 20. */
const windows = (names: Record<string, number>, figures: (count: number) => Record<string, number>) =>
  Object.fromEntries(
    Object.entries(names).flatMap(([window, count]) =>
      Object.entries(figures(count)).map(([name, value]) => [name + window, value]),
    ),
  );

/** Every figure that players are ranked by. */
const figuresOf = (player: Player, now: number): Record<string, number> => {
  const averages = (count: number) => averagesOf(player, count, now);
  const american = (count: number) => americanAveragesOf(player, count, now);
  const scores = {
    ...windows({ 5: player.sport === Sports.VexaloBasketball ? 10 : 5, 20: 15, 40: 40 }, (count) => {
      const { total, allAround, decisive, played } = averages(count);
      return { avg: total, aa: allAround, d: decisive, l: played };
    }),
    avgseason: averages(SEASON).total,
  };
  if (player.sport === Sports.VexaloFootball) return scores;
  if (player.sport === Sports.VexaloBaseball)
    return { ...scores, ...windows({ 15: 15, 40: 40, season: SEASON }, american) };
  return {
    ...scores,
    ...windows({ 10: 10, 40: 40, Season: SEASON }, (count) => {
      const { minutes, total } = averages(count);
      return { minutes, fppm: minutes > 0 ? rounded(total / minutes, 2) : -1 };
    }),
    ...windows({ 10: 10, 40: 40 }, american),
  };
};

/** One figure, by the name that requests sort by. */
export const rankedBy = (name: string, now: number) => {
  const price = ['bmpl', 'bmpr', 'bmpsr', 'l_avg', 'r_avg', 'sr_avg'].indexOf(name);
  return (player: Player) => {
    const lot = lotsOf(player)[price % 3];
    if (price >= 0 && lot) return price < 3 ? floorOf(lot, now) : valuationOf(lot, now).eth;
    const figures = figuresOf(player, now);
    return figures[name] ?? figures[name.replace('Season', 'season')];
  };
};

export const rankingRow = (player: Player, now: number): PlayersRankingRecord => {
  const lots = lotsOf(player);
  const [bmpl, bmp_r, bmp_sr] = lots.map((lot) => marketPrice(floorOf(lot, now)));
  const [l_avg, r_avg, sr_avg] = lots.map((lot) => {
    const { eth, origin } = valuationOf(lot, now);
    return { ...averagePrice(eth), ValuationOrigin: origin };
  });
  const started = (count: number) => averagesOf(player, count, now).started;
  return {
    ...figuresOf(player, now),
    player: playerRecord(player, now),
    team: clubRecord(player, now),
    availability_status: playerStatus(player, now),
    last5Started: started(5),
    last20Started: started(15),
    last40Started: started(40),
    cost: costOf(player, now),
    bmpl,
    bmp_r,
    bmp_sr,
    l_avg,
    r_avg,
    sr_avg,
  };
};
