import { Sports } from '@/constants/sports';
import type { GamingUtilityRecord, ManagerInfoRecord, RewardsSplitRecord } from '@/records/gallery';
import type { GamingStatsRecord } from '@/records/gamingStats';
import { applySortOrder } from '../core/applySortOrder';
import { serve } from '../core/route';
import { gamingUtility } from '../views/galleryCard';
import { gamingStats } from '../views/gamingStats';
import { toTrader } from '../views/manager';
import {
  toBestAmericanLineups,
  bestCards,
  toBestFootballLineups,
  getBestValueCard,
  getMostUsedCard,
  toRewardsSplits,
  toRisingValuation,
} from '../views/managerInfo';
import { getPastEntries, getCardUsages } from '../world/cardUsage';
import { getFinalRanks, getRewardMoves } from '../world/finances';
import { cardsOf } from '../world/galleries';
import { parseSport } from '../world/gameweeks';
import type { LeaderboardEntry } from '../world/leaderboards';
import { findManager } from '../world/managers';

const HALL_OF_FAME_LINEUP_COUNT = 5;

export default [
  serve('GET', 'GET_MANAGER_INFO_ENDPOINT', ':manager', ({ params, query, now }): ManagerInfoRecord => {
    const manager = findManager(params.manager);
    const getUsages = () => getCardUsages(manager, now);
    const countVictories = () => getFinalRanks({ manager, now }).filter(({ rank }) => rank === 1).length;
    return {
      manager: toTrader(manager),
      ...(query.flag('withWinningPct') && {
        winning_pct: { won_cards: getRewardMoves({ manager, now }).length, victories: countVictories() },
      }),
      ...(query.flag('withBestCard') && {
        best_cards: bestCards(getUsages()),
        best_value_won_card: getBestValueCard(getUsages(), now),
      }),
      ...(query.flag('withMostUsedCard') && { most_used_card: getMostUsedCard(getUsages()) }),
      ...(query.flag('withRisingValuation') && { rising_valuation: toRisingValuation(cardsOf(manager), now) }),
    };
  }),
  serve('GET', 'GET_MANAGER_INFO_BEST_LINEUPS', ':manager', ({ params, query, now }) => {
    const sport = parseSport(query.text('sport'));
    const scarcity = query.text('scarcity');
    const entries = getPastEntries(findManager(params.manager), sport, now).filter(
      ({ lineup }) => lineup.division.scarcity === scarcity,
    );
    const sortValueGetters = {
      rank: ({ rank }: LeaderboardEntry) => rank,
      score: ({ score }: LeaderboardEntry) => score,
    };
    const order = query.text('order') === 'score' ? 'score,desc' : 'rank,asc';
    const bestEntries = applySortOrder(entries, order, sortValueGetters, ({ lineup }) => lineup.id).slice(
      0,
      HALL_OF_FAME_LINEUP_COUNT,
    );
    return sport === Sports.VexaloFootball
      ? toBestFootballLineups(bestEntries, now)
      : toBestAmericanLineups(bestEntries, now);
  }),
  serve('GET', 'GET_MANAGER_INFO_REWARDS_SPLITS', ':manager', ({ params, now }): RewardsSplitRecord[] =>
    toRewardsSplits(getRewardMoves({ manager: findManager(params.manager), now })),
  ),
  serve('GET', 'GET_GALLERY_GAMING_UTILITY_ENDPOINT', '', ({ query, now }): GamingUtilityRecord[] =>
    getCardUsages(findManager(query.text('manager')), now).map((usage) => gamingUtility(usage, now)),
  ),
  serve('GET', 'GET_MANAGER_GAMING_STATS_ENDPOINT', ':manager', ({ params, now }): GamingStatsRecord =>
    gamingStats(findManager(params.manager), now),
  ),
];
