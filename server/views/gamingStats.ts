import { CardStatuses } from '@/constants/cards';
import { Sports } from '@/constants/sports';
import type { GamingRewardCardRecord, GamingStatsRecord, RewardsGraphEntryRecord } from '@/records/gamingStats';
import { getShownGameweekNumber } from '@/utils/gameweekNumber';
import { sumOf } from '../core/numbers';
import { chanceFor } from '../core/random';
import { lotOf, scarcityCounts, worthOf, type Card } from '../world/cards';
import { entriesSoFar } from '../world/careers';
import type { Win } from '../world/chosenLineups';
import { placesOf, rewardMovesOf, winsOf } from '../world/finances';
import { currentGameweek, type Gameweek } from '../world/gameweeks';
import { leaderboardOf } from '../world/leaderboards';
import { movesOf, tierOf, type Move } from '../world/ledger';
import type { Manager } from '../world/managers';
import { floorOf, valuationOf } from '../world/prices';
import { forEachScarcity } from '../world/scarcities';
import { cardRecord } from './card';
import { isoTime } from './date';
import { lastStatusOf } from './galleryCard';
import { playerStatus } from './player';
import { amounts, averagePrice, marketPrice } from './price';

type Reward = Move & { win: Win };

/** Of lineups that lie so far back that nobody works them out any more, it is a guess. */
const scoreOf = ({ to, win: { gameweek, division, rank }, card }: Reward, now: number) => {
  const entry = entriesSoFar(to, division.sport, now).find(
    ({ lineup, ...one }) =>
      lineup.gameweek.number === gameweek.number && lineup.division === division && one.rank === rank,
  );
  return entry?.score ?? chanceFor('reward score', card.id).between(330, 380) - 25 * Math.log(rank);
};

const rewardCard = (reward: Reward, now: number): GamingRewardCardRecord => {
  const { card, win } = reward;
  const { gameweek, division, rank } = win;
  const lot = lotOf(card, now);
  const { Price, PriceEur, PriceGbp, PriceUsd } = marketPrice(floorOf(lot, now));
  const last = movesOf(card, now).at(-1);
  const chance = chanceFor('reward', card.id);
  return {
    card: {
      ...cardRecord(card, now),
      LastStatus: card.owner === reward.to ? lastStatusOf(last) : CardStatuses.Sold,
      LastPrice: last?.price,
    },
    player_name: card.player.name,
    player_status: playerStatus(card.player, now),
    competition_name: division.name,
    gameweek: { GwNumber: gameweek.number },
    // Those before the count began anew have none.
    vexalo_gw_number: gameweek.number > 480 ? getShownGameweekNumber(gameweek.number) : undefined,
    lineup: { Rank: rank, Score: scoreOf(reward, now).toFixed(2) },
    tier: tierOf(reward) ?? 0,
    pool_position: chance.whole(1, 100),
    total_lineups_for_division: leaderboardOf(division, currentGameweek(division.sport, now), now).length,
    floor_price: Price,
    floor_price_eur: PriceEur,
    floor_price_gbp: PriceGbp,
    floor_price_usd: PriceUsd,
    ...averagePrice(valuationOf(lot, now).eth),
  };
};

const graphEntry = (gameweek: Gameweek, cards: Card[], eth: number, now: number): RewardsGraphEntryRecord => {
  const [limited, rare, superRare, unique] = forEachScarcity((scarcity) => {
    const won = cards.filter((card) => card.scarcity === scarcity);
    return { count: won.length, today: amounts(worthOf(won, now)), before: amounts(worthOf(won, gameweek.end)) };
  });
  return {
    gameweek: { GwNumber: gameweek.number, EndDate: isoTime(gameweek.end) },
    total_details: amounts(eth),
    value_limited_now_details: limited.today,
    value_rare_now_details: rare.today,
    value_super_rare_now_details: superRare.today,
    value_unique_now_details: unique.today,
    value_limited_then_details: limited.before,
    value_rare_then_details: rare.before,
    value_super_rare_then_details: superRare.before,
    value_unique_then_details: unique.before,
    count_limited_won: limited.count,
    count_rare_won: rare.count,
    count_super_rare_won: superRare.count,
    count_unique_won: unique.count,
    count_custom_series_won: 0,
  };
};

export const gamingStats = (manager: Manager, now: number): GamingStatsRecord => {
  const asked = { manager, sport: Sports.VexaloFootball, now };
  const wins = winsOf(asked);
  const rewards = rewardMovesOf(asked).filter((move): move is Reward => !!move.win);
  const cards = rewards.map(({ card }) => card);
  const kept = cards.filter(({ owner }) => owner === manager);
  const [limited_earned, rare_earned, super_rare_earned, unique_earned] = scarcityCounts(cards);
  const ethOf = (some: Win[]) => sumOf(some, ({ prize }) => prize.eth ?? 0);
  const gameweeks = new Map(wins.map(({ gameweek }) => [gameweek.number, gameweek]));
  return {
    total_rewards: cards.length,
    total_rewards_kept: kept.length,
    limited_earned,
    rare_earned,
    super_rare_earned,
    unique_earned,
    custom_series_earned: 0,
    total_rewards_valuation_details: amounts(worthOf(cards, now)),
    total_rewards_kept_valuation_details: amounts(worthOf(kept, now)),
    total_earnings_details: amounts(ethOf(wins)),
    total_lineups: placesOf(asked).length,
    total_winning_lineups: wins.length,
    cards: rewards.map((reward) => rewardCard(reward, now)),
    rewards_graph: Object.fromEntries(
      [...gameweeks].map(([number, gameweek]) => [
        number,
        graphEntry(
          gameweek,
          rewards.filter(({ win }) => win.gameweek.number === number).map(({ card }) => card),
          ethOf(wins.filter((win) => win.gameweek.number === number)),
          now,
        ),
      ]),
    ),
  };
};
