import { CardStatuses } from '@/constants/cards';
import { Sports } from '@/constants/sports';
import type { GamingRewardCardRecord, GamingStatsRecord, RewardsGraphEntryRecord } from '@/records/gamingStats';
import { getDisplayedGameweekNumber } from '@/utils/gameweekNumber';
import { sumBy } from '../core/numbers';
import { createRandom } from '../core/random';
import { toPriceGroup, countCardsByScarcity, getTotalCardValue, type Card } from '../world/cards';
import { getPastEntries } from '../world/cardUsage';
import type { Win } from '../world/chosenLineups';
import { getFinalRanks, getRewardMoves, getWins } from '../world/finances';
import { getCurrentGameweek, type Gameweek } from '../world/gameweeks';
import { leaderboardOf } from '../world/leaderboards';
import { movesOf, getRewardTier, type CardMove } from '../world/ledger';
import type { Manager } from '../world/managers';
import { getFloorPrice, getValuation } from '../world/prices';
import { mapScarcities } from '../world/scarcities';
import { toCardRecord } from './card';
import { toIsoTime } from './date';
import { getLastStatus } from './galleryCard';
import { playerStatus } from './player';
import { toCurrencyValues, toAveragePrice, marketPrice } from './price';

type Reward = CardMove & { win: Win };

/**
 * Returns the score of the lineup that won a reward. The score is made up if the lineup isn't among the manager's
 * recent ones.
 */
const getWinningLineupScore = ({ to, win: { gameweek, division, rank }, card }: Reward, now: number) => {
  const entry = getPastEntries(to, division.sport, now).find(
    ({ lineup, ...rest }) =>
      lineup.gameweek.number === gameweek.number && lineup.division === division && rest.rank === rank,
  );
  return entry?.score ?? createRandom('reward score', card.id).between(330, 380) - 25 * Math.log(rank);
};

const toRewardCard = (reward: Reward, now: number): GamingRewardCardRecord => {
  const { card, win } = reward;
  const { gameweek, division, rank } = win;
  const priceGroup = toPriceGroup(card, now);
  const { Price, PriceEur, PriceGbp, PriceUsd } = marketPrice(getFloorPrice(priceGroup, now));
  const lastMove = movesOf(card, now).at(-1);
  const random = createRandom('reward', card.id);
  return {
    card: {
      ...toCardRecord(card, now),
      LastStatus: card.owner === reward.to ? getLastStatus(lastMove) : CardStatuses.Sold,
      LastPrice: lastMove?.price,
    },
    player_name: card.player.name,
    player_status: playerStatus(card.player, now),
    competition_name: division.name,
    gameweek: { GwNumber: gameweek.number },
    // Rewards from older gameweeks don't have this number.
    vexalo_gw_number: gameweek.number > 480 ? getDisplayedGameweekNumber(gameweek.number) : undefined,
    lineup: { Rank: rank, Score: getWinningLineupScore(reward, now).toFixed(2) },
    tier: getRewardTier(reward) ?? 0,
    pool_position: random.whole(1, 100),
    total_lineups_for_division: leaderboardOf(division, getCurrentGameweek(division.sport, now), now).length,
    floor_price: Price,
    floor_price_eur: PriceEur,
    floor_price_gbp: PriceGbp,
    floor_price_usd: PriceUsd,
    ...toAveragePrice(getValuation(priceGroup, now).eth),
  };
};

const toRewardsGraphEntry = (gameweek: Gameweek, cards: Card[], eth: number, now: number): RewardsGraphEntryRecord => {
  const [limited, rare, superRare, unique] = mapScarcities((scarcity) => {
    const wonCards = cards.filter((card) => card.scarcity === scarcity);
    return {
      count: wonCards.length,
      today: toCurrencyValues(getTotalCardValue(wonCards, now)),
      before: toCurrencyValues(getTotalCardValue(wonCards, gameweek.end)),
    };
  });
  return {
    gameweek: { GwNumber: gameweek.number, EndDate: toIsoTime(gameweek.end) },
    total_details: toCurrencyValues(eth),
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
  const query = { manager, sport: Sports.VexaloFootball, now };
  const wins = getWins(query);
  const rewards = getRewardMoves(query).filter((move): move is Reward => !!move.win);
  const cards = rewards.map(({ card }) => card);
  const keptCards = cards.filter(({ owner }) => owner === manager);
  const [limited_earned, rare_earned, super_rare_earned, unique_earned] = countCardsByScarcity(cards);
  const sumEth = (includedWins: Win[]) => sumBy(includedWins, ({ prize }) => prize.eth ?? 0);
  const gameweeks = new Map(wins.map(({ gameweek }) => [gameweek.number, gameweek]));
  return {
    total_rewards: cards.length,
    total_rewards_kept: keptCards.length,
    limited_earned,
    rare_earned,
    super_rare_earned,
    unique_earned,
    custom_series_earned: 0,
    total_rewards_valuation_details: toCurrencyValues(getTotalCardValue(cards, now)),
    total_rewards_kept_valuation_details: toCurrencyValues(getTotalCardValue(keptCards, now)),
    total_earnings_details: toCurrencyValues(sumEth(wins)),
    total_lineups: getFinalRanks(query).length,
    total_winning_lineups: wins.length,
    cards: rewards.map((reward) => toRewardCard(reward, now)),
    rewards_graph: Object.fromEntries(
      [...gameweeks].map(([number, gameweek]) => [
        number,
        toRewardsGraphEntry(
          gameweek,
          rewards.filter(({ win }) => win.gameweek.number === number).map(({ card }) => card),
          sumEth(wins.filter((win) => win.gameweek.number === number)),
          now,
        ),
      ]),
    ),
  };
};
