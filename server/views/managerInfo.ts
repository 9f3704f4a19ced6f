import { ONE_DAY_AS_MS } from '@/constants/time';
import type {
  BasketballLineupRecord,
  BestBasketballLineupsRecord,
  BestFootballLineupsRecord,
  ManagerInfoRecord,
  RewardsSplitRecord,
} from '@/records/gallery';
import { countCardsByScarcity, getCardValue, type Card } from '../world/cards';
import { getTotalWinnings, type CardUsage } from '../world/cardUsage';
import { gamesOfPlayer } from '../world/games';
import { gameweekId, getAlternativeGameweekId, SPORTS, type Gameweek } from '../world/gameweeks';
import type { LeaderboardEntry } from '../world/leaderboards';
import { movesOf, type CardMove } from '../world/ledger';
import { cardScoreOf, getScoreMultiplier } from '../world/lineups';
import { toCardRecord } from './card';
import { toAmericanDivision } from './division';
import { toFootballPlayerStats } from './footballPlayerStats';
import { footballLineup } from './footballResults';
import { getPictureUrl } from './pictureUrl';
import { toPlayerRecord } from './player';
import { toCurrencyValues } from './price';

const cardPicture = ({ id }: Card) => ({ TokenId: id, PictureUrl: getPictureUrl('cards', id) });
const NO_CARD = { TokenId: '', PictureUrl: '' };

/** Returns the item with the highest value, or `undefined` if no value is above 0. */
const findBest = <Item>(items: readonly Item[], getValue: (item: Item) => number): Item | undefined => {
  const [bestItem] = [...items].sort((a, b) => getValue(b) - getValue(a));
  return bestItem && getValue(bestItem) > 0 ? bestItem : undefined;
};

export const bestCards = (usages: CardUsage[]): ManagerInfoRecord['best_cards'] =>
  usages
    .filter(({ cards }) => cards)
    .sort((a, b) => b.cards - a.cards)
    .slice(0, 3)
    .map(({ card, cards }) => ({ card: cardPicture(card), won: cards }));

export const getMostUsedCard = (usages: CardUsage[]): ManagerInfoRecord['most_used_card'] => {
  const topUsage = findBest(usages, ({ picked }) => picked);
  return {
    ...(topUsage ? cardPicture(topUsage.card) : NO_CARD),
    total_picked: topUsage?.picked ?? 0,
    total_eligible: topUsage?.eligible ?? 0,
  };
};

export const getBestValueCard = (usages: CardUsage[], now: number): ManagerInfoRecord['best_value_won_card'] => {
  const topUsage = findBest(usages, (usage) => getTotalWinnings(usage, now));
  const total = toCurrencyValues(topUsage ? getTotalWinnings(topUsage, now) : 0);
  return {
    card: topUsage ? cardPicture(topUsage.card) : NO_CARD,
    number_rewards: topUsage?.cards ?? 0,
    total_won: total.eth,
    total_won_details: total,
    part_details: toCurrencyValues(topUsage?.eth ?? 0),
  };
};

export const toRisingValuation = (cards: Card[], now: number): ManagerInfoRecord['rising_valuation'] => {
  const getValueChanges = (getStartDate: (card: Card) => number) =>
    cards.map((card) => ({ card, before: getCardValue(card, getStartDate(card)), today: getCardValue(card, now) }));
  type ValueChange = ReturnType<typeof getValueChanges>[number];
  const getGrowthFactor = ({ before, today }: ValueChange) => (before ? today / before : 0);
  const weekBest = findBest(
    getValueChanges(() => now - 7 * ONE_DAY_AS_MS),
    getGrowthFactor,
  );
  const allTimeBest = findBest(
    getValueChanges((card) => movesOf(card, now).at(-1)?.date ?? now),
    getGrowthFactor,
  );
  return {
    oneWeekCard: weekBest && cardPicture(weekBest.card),
    oneWeekValuationNow: weekBest?.today ?? 0,
    oneWeekValuationOldDetails: toCurrencyValues(weekBest?.before ?? 0),
    oneWeekValuationNowDetails: toCurrencyValues(weekBest?.today ?? 0),
    AllTimeCard: allTimeBest && cardPicture(allTimeBest.card),
    AllTimeValuationNow: allTimeBest?.today ?? 0,
    AllTimeValuationWhenOwnedDetails: toCurrencyValues(allTimeBest?.before ?? 0),
    AllTimeValuationNowDetails: toCurrencyValues(allTimeBest?.today ?? 0),
  };
};

/** Counts the cards that a manager has won, by sport and scarcity. */
export const toRewardsSplits = (rewards: CardMove[]): RewardsSplitRecord[] =>
  SPORTS.flatMap((sport) => {
    const wonCards = rewards.map(({ card }) => card).filter(({ player }) => player.sport === sport);
    const [total_limited, total_rare, total_super_rare, total_unique] = countCardsByScarcity(wonCards);
    return wonCards.length
      ? [{ sport, total_limited, total_rare, total_super_rare, total_unique, total_custom_series: 0 }]
      : [];
  });

/** Returns the statistics of the players in the given lineups, keyed by gameweek and player id. */
const collectPlayerStats = <Statistics>(
  entries: LeaderboardEntry[],
  getGameweekKey: (gameweek: Gameweek) => string,
  getStats: (card: Card, gameweek: Gameweek) => Statistics | undefined,
) => {
  const stats: Record<string, Record<string, Statistics>> = {};
  for (const { lineup } of entries)
    for (const card of lineup.cards) {
      const playerStats = getStats(card, lineup.gameweek);
      if (playerStats) (stats[getGameweekKey(lineup.gameweek)] ??= {})[card.player.id] = playerStats;
    }
  return stats;
};

export const toBestFootballLineups = (entries: LeaderboardEntry[], now: number): BestFootballLineupsRecord => ({
  lineups: Object.fromEntries(entries.map((entry) => [entry.lineup.id, footballLineup(entry, [], now)])),
  stats: collectPlayerStats(entries, gameweekId, ({ player }, { number }) => {
    const [game] = gamesOfPlayer(player, number, now);
    return game && toFootballPlayerStats(player, game, now);
  }),
});

const getPreferredGameweekId = (gameweek: Gameweek) => getAlternativeGameweekId(gameweek) ?? gameweekId(gameweek);

const basketballLineup = ({ lineup, score, rank }: LeaderboardEntry, now: number): BasketballLineupRecord => {
  const { id, gameweek, division, cards } = lineup;
  const { displayName, logo, paidRankLimit } = toAmericanDivision(division, gameweek);
  return {
    lineup: { lineupId: id, gwId: getPreferredGameweekId(gameweek), score, rank },
    competition: { displayName, logo, paidRankLimit },
    players: cards.map((card) => ({
      card: toCardRecord(card, now),
      player: toPlayerRecord(card.player, now),
      lineupPlayer: { power: getScoreMultiplier(lineup, card) },
    })),
  };
};

export const toBestAmericanLineups = (entries: LeaderboardEntry[], now: number): BestBasketballLineupsRecord => ({
  lineups: Object.fromEntries(entries.map((entry) => [entry.lineup.id, basketballLineup(entry, now)])),
  stats: collectPlayerStats(entries, getPreferredGameweekId, (card, gameweek) => ({
    playerId: card.player.id,
    score: cardScoreOf(card, gameweek, now),
  })),
});
