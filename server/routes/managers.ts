import { Sports } from '@/constants/sports';
import type { GamingUtilityRecord, ManagerInfoRecord, RewardsSplitRecord } from '@/records/gallery';
import type { GamingStatsRecord } from '@/records/gamingStats';
import { serve } from '../core/route';
import { sorted } from '../core/sorted';
import { gamingUtility } from '../views/galleryCard';
import { gamingStats } from '../views/gamingStats';
import { dealerRecord } from '../views/manager';
import {
  bestBasketballLineups,
  bestCards,
  bestFootballLineups,
  bestValueCard,
  mostUsedCard,
  rewardsSplits,
  risingValuation,
} from '../views/managerInfo';
import { entriesSoFar, servicesOf } from '../world/careers';
import { placesOf, rewardMovesOf } from '../world/finances';
import { cardsOf } from '../world/galleries';
import { sportOf } from '../world/gameweeks';
import type { Entry } from '../world/leaderboards';
import { findManager } from '../world/managers';

/** So many lineups stand in the hall of fame. */
const BEST = 5;

export default [
  serve('GET', 'GET_MANAGER_INFO_ENDPOINT', ':manager', ({ params, query, now }): ManagerInfoRecord => {
    const manager = findManager(params.manager);
    const services = () => servicesOf(manager, now);
    const victories = () => placesOf({ manager, now }).filter(({ rank }) => rank === 1).length;
    return {
      manager: dealerRecord(manager),
      ...(query.flag('withWinningPct') && {
        winning_pct: { won_cards: rewardMovesOf({ manager, now }).length, victories: victories() },
      }),
      ...(query.flag('withBestCard') && {
        best_cards: bestCards(services()),
        best_value_won_card: bestValueCard(services(), now),
      }),
      ...(query.flag('withMostUsedCard') && { most_used_card: mostUsedCard(services()) }),
      ...(query.flag('withRisingValuation') && { rising_valuation: risingValuation(cardsOf(manager), now) }),
    };
  }),
  serve('GET', 'GET_MANAGER_INFO_BEST_LINEUPS', ':manager', ({ params, query, now }) => {
    const sport = sportOf(query.text('sport'));
    const scarcity = query.text('scarcity');
    const entries = entriesSoFar(findManager(params.manager), sport, now).filter(
      ({ lineup }) => lineup.division.scarcity === scarcity,
    );
    const values = { rank: ({ rank }: Entry) => rank, score: ({ score }: Entry) => score };
    const order = query.text('order') === 'score' ? 'score,desc' : 'rank,asc';
    const best = sorted(entries, order, values, ({ lineup }) => lineup.id).slice(0, BEST);
    return sport === Sports.VexaloFootball ? bestFootballLineups(best, now) : bestBasketballLineups(best, now);
  }),
  serve('GET', 'GET_MANAGER_INFO_REWARDS_SPLITS', ':manager', ({ params, now }): RewardsSplitRecord[] =>
    rewardsSplits(rewardMovesOf({ manager: findManager(params.manager), now })),
  ),
  serve('GET', 'GET_GALLERY_GAMING_UTILITY_ENDPOINT', '', ({ query, now }): GamingUtilityRecord[] =>
    servicesOf(findManager(query.text('manager')), now).map((service) => gamingUtility(service, now)),
  ),
  serve('GET', 'GET_MANAGER_GAMING_STATS_ENDPOINT', ':manager', ({ params, now }): GamingStatsRecord =>
    gamingStats(findManager(params.manager), now),
  ),
];
