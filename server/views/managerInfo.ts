import { ONE_DAY_AS_MS } from '@/constants/time';
import type {
  BasketballLineupRecord,
  BestBasketballLineupsRecord,
  BestFootballLineupsRecord,
  ManagerInfoRecord,
  RewardsSplitRecord,
} from '@/records/gallery';
import { scarcityCounts, worthOn, type Card } from '../world/cards';
import { wonBy, type Service } from '../world/careers';
import { gamesOfPlayer } from '../world/games';
import { gameweekId, secondGameweekId, SPORTS, type Gameweek } from '../world/gameweeks';
import type { Entry } from '../world/leaderboards';
import { movesOf, type Move } from '../world/ledger';
import { cardScoreOf, multiplierOf } from '../world/lineups';
import { cardRecord } from './card';
import { americanDivision } from './division';
import { footballLineup } from './footballResults';
import { footballStats } from './footballStats';
import { picture } from './picture';
import { playerRecord } from './player';
import { amounts } from './price';

const cardPicture = ({ id }: Card) => ({ TokenId: id, PictureUrl: picture('cards', id) });
const NO_CARD = { TokenId: '', PictureUrl: '' };

/** The item with the highest figure above 0. */
const best = <Item>(items: readonly Item[], figureOf: (item: Item) => number): Item | undefined => {
  const [first] = [...items].sort((a, b) => figureOf(b) - figureOf(a));
  return first && figureOf(first) > 0 ? first : undefined;
};

export const bestCards = (services: Service[]): ManagerInfoRecord['best_cards'] =>
  services
    .filter(({ cards }) => cards)
    .sort((a, b) => b.cards - a.cards)
    .slice(0, 3)
    .map(({ card, cards }) => ({ card: cardPicture(card), won: cards }));

export const mostUsedCard = (services: Service[]): ManagerInfoRecord['most_used_card'] => {
  const most = best(services, ({ picked }) => picked);
  return {
    ...(most ? cardPicture(most.card) : NO_CARD),
    total_picked: most?.picked ?? 0,
    total_eligible: most?.eligible ?? 0,
  };
};

export const bestValueCard = (services: Service[], now: number): ManagerInfoRecord['best_value_won_card'] => {
  const most = best(services, (service) => wonBy(service, now));
  const total = amounts(most ? wonBy(most, now) : 0);
  return {
    card: most ? cardPicture(most.card) : NO_CARD,
    number_rewards: most?.cards ?? 0,
    total_won: total.eth,
    total_won_details: total,
    part_details: amounts(most?.eth ?? 0),
  };
};

export const risingValuation = (cards: Card[], now: number): ManagerInfoRecord['rising_valuation'] => {
  const rises = (sinceOf: (card: Card) => number) =>
    cards.map((card) => ({ card, before: worthOn(card, sinceOf(card)), today: worthOn(card, now) }));
  type Rise = ReturnType<typeof rises>[number];
  const riseOf = ({ before, today }: Rise) => (before ? today / before : 0);
  const week = best(
    rises(() => now - 7 * ONE_DAY_AS_MS),
    riseOf,
  );
  const ever = best(
    rises((card) => movesOf(card, now).at(-1)?.date ?? now),
    riseOf,
  );
  return {
    oneWeekCard: week && cardPicture(week.card),
    oneWeekValuationNow: week?.today ?? 0,
    oneWeekValuationOldDetails: amounts(week?.before ?? 0),
    oneWeekValuationNowDetails: amounts(week?.today ?? 0),
    AllTimeCard: ever && cardPicture(ever.card),
    AllTimeValuationNow: ever?.today ?? 0,
    AllTimeValuationWhenOwnedDetails: amounts(ever?.before ?? 0),
    AllTimeValuationNowDetails: amounts(ever?.today ?? 0),
  };
};

/** Of the cards that a manager has won. */
export const rewardsSplits = (rewards: Move[]): RewardsSplitRecord[] =>
  SPORTS.flatMap((sport) => {
    const won = rewards.map(({ card }) => card).filter(({ player }) => player.sport === sport);
    const [total_limited, total_rare, total_super_rare, total_unique] = scarcityCounts(won);
    return won.length
      ? [{ sport, total_limited, total_rare, total_super_rare, total_unique, total_custom_series: 0 }]
      : [];
  });

/** Statistics of everyone in some lineups, by gameweek and player. */
const statsOf = <Statistics>(
  entries: Entry[],
  idOf: (gameweek: Gameweek) => string,
  make: (card: Card, gameweek: Gameweek) => Statistics | undefined,
) => {
  const stats: Record<string, Record<string, Statistics>> = {};
  for (const { lineup } of entries)
    for (const card of lineup.cards) {
      const made = make(card, lineup.gameweek);
      if (made) (stats[idOf(lineup.gameweek)] ??= {})[card.player.id] = made;
    }
  return stats;
};

export const bestFootballLineups = (entries: Entry[], now: number): BestFootballLineupsRecord => ({
  lineups: Object.fromEntries(entries.map((entry) => [entry.lineup.id, footballLineup(entry, [], now)])),
  stats: statsOf(entries, gameweekId, ({ player }, { number }) => {
    const [game] = gamesOfPlayer(player, number, now);
    return game && footballStats(player, game, now);
  }),
});

const gwIdOf = (gameweek: Gameweek) => secondGameweekId(gameweek) ?? gameweekId(gameweek);

const basketballLineup = ({ lineup, score, rank }: Entry, now: number): BasketballLineupRecord => {
  const { id, gameweek, division, cards } = lineup;
  const { displayName, logo, paidRankLimit } = americanDivision(division, gameweek);
  return {
    lineup: { lineupId: id, gwId: gwIdOf(gameweek), score, rank },
    competition: { displayName, logo, paidRankLimit },
    players: cards.map((card) => ({
      card: cardRecord(card, now),
      player: playerRecord(card.player, now),
      lineupPlayer: { power: multiplierOf(lineup, card) },
    })),
  };
};

export const bestBasketballLineups = (entries: Entry[], now: number): BestBasketballLineupsRecord => ({
  lineups: Object.fromEntries(entries.map((entry) => [entry.lineup.id, basketballLineup(entry, now)])),
  stats: statsOf(entries, gwIdOf, (card, gameweek) => ({
    playerId: card.player.id,
    score: cardScoreOf(card, gameweek, now),
  })),
});
