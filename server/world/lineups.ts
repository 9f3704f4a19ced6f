import { Sports } from '@/constants/sports';
import { memoize } from '../core/memory';
import { roundTo, sum, sumBy } from '../core/numbers';
import { createRandom, type Random } from '../core/random';
import { getCardPower, type Card } from './cards';
import { DIVISIONS, divisionId, type Division } from './divisions';
import { cardsOf } from './galleries';
import { gamesOfPlayer } from './games';
import type { Gameweek, Sport } from './gameweeks';
import type { Manager } from './managers';
import { ageOf, clubIdAt } from './players';
import { getPlayerCost } from './prospects';
import { getWorld } from './sports';
import type { Slot } from './sportWorld';
import { findTeam } from './teams';

export interface Lineup {
  id: string;
  manager: Manager;
  gameweek: Gameweek;
  division: Division;
  /** Number of the manager's team in the division, starting at 1. Some divisions allow several teams per manager. */
  teamNumber: number;
  /** Cards in the order of the slots. */
  cards: Card[];
  captain: Card;
  /** Whether the lineup is initially hidden in its manager's own list. */
  hidden: boolean;
}

export const fitsSlot = ({ player }: Card, { positions }: Slot) => positions.includes(player.position);

/** Creates a lineup with its best player as captain. */
export const makeLineup = (lineup: Omit<Lineup, 'id' | 'captain'>): Lineup => {
  const { manager, gameweek, division, teamNumber, cards } = lineup;
  const captain = cards.reduce((best, card) => (card.player.talent > best.player.talent ? card : best));
  return { ...lineup, id: `${divisionId(division, gameweek)}--${manager.slug}-${teamNumber}`, captain };
};

const isEligible = (card: Card, { scarcity, maxAge, leagues }: Division, { start }: Gameweek) => {
  if (scarcity && card.scarcity !== scarcity) return false;
  if (maxAge && ageOf(card.player, start) > maxAge) return false;
  const club = clubIdAt(card.player, start);
  return !leagues || (!!club && leagues.includes(findTeam(club).league));
};
const hasGame = ({ player }: Card, { number, start }: Gameweek) => gamesOfPlayer(player, number, start).length > 0;
/** Whether a card can enter a division: it must be eligible, and its player must have a game. */
export const canEnter = (card: Card, division: Division, gameweek: Gameweek) =>
  isEligible(card, division, gameweek) && hasGame(card, gameweek);
/** Whether a card is eligible for a division but its player has no game. */
export const isIdle = (card: Card, division: Division, gameweek: Gameweek) =>
  isEligible(card, division, gameweek) && !hasGame(card, gameweek);
/**
 * Whether the cards' cost at the given time is within the division's cap. In basketball, the most expensive card counts
 * too, although it is free in the lineup builder.
 */
export const isWithinCap = (cards: Card[], { cap }: Division, timestamp: number) =>
  !cap || sumBy(cards, ({ player }) => getPlayerCost(player, timestamp)) <= cap;

/** The fields of a lineup that its score depends on. A lineup that is being built may not have a captain yet. */
export type ScoredLineup = Pick<Lineup, 'cards' | 'gameweek'> & Partial<Pick<Lineup, 'captain'>>;

/** The captain's bonus, as a fraction of their score. */
const CAPTAIN_BONUS = 0.5;
/** Returns the factor by which a card's score is multiplied in a lineup. */
export const getScoreMultiplier = ({ captain, gameweek }: ScoredLineup, card: Card) =>
  roundTo(getCardPower(card, gameweek.start) + (card === captain ? CAPTAIN_BONUS : 0), 3);

/**
 * Returns a card's score in a gameweek, without bonuses. In basketball, only the player's best game counts. In
 * baseball, the scores of all games are added up.
 */
export const cardScoreOf = ({ player }: Card, { number }: Gameweek, now: number) => {
  const scores = gamesOfPlayer(player, number, now).map((game) => getWorld(game.sport).score(game, player, now));
  if (player.sport === Sports.VexaloBaseball) return sum(scores);
  return scores.length ? Math.max(...scores) : 0;
};
/** Returns a lineup's total score, given the score of each card. */
export const getTotalScore = (lineup: ScoredLineup, scoreOf: (card: Card) => number) => {
  const total = sumBy(lineup.cards, (card) => scoreOf(card) * getScoreMultiplier(lineup, card));
  return roundTo(total, 2);
};
export const lineupScoreOf = (lineup: ScoredLineup, now: number) =>
  getTotalScore(lineup, (card) => cardScoreOf(card, lineup.gameweek, now));

/** Share of the eligible managers who enter a division, by the division's short id. */
const ENTRY_RATES: Record<string, number> = {
  '-global-all_star-division-5': 1,
  '-global-all_star-division-4': 1,
  '-global-all_star-division-2': 1,
  '-global-all_star-division-1': 1,
  '-global-cap-division-11': 0.6,
  '-champion_europe-division-5': 0.5,
  '-starter-division-6': 0.1,
  '-champion_limited': 1,
  '-champion_rare': 1,
  '-champion_super_rare': 1,
  '-champion_unique': 1,
  '-slugger_limited': 1,
  '-slugger_rare': 1,
  '-slugger_super_rare': 1,
  '-slugger_unique': 1,
};
const DEFAULT_ENTRY_RATE = 0.3;

/** Picks the first matching card for each slot, without using a player twice. */
export const fillSlots = (cards: readonly Card[], sport: Sport) => {
  const chosenCards: Card[] = [];
  for (const slot of getWorld(sport).slots) {
    const card = cards.find(
      (candidate) => fitsSlot(candidate, slot) && !chosenCards.some(({ player }) => player === candidate.player),
    );
    if (card) chosenCards.push(card);
  }
  return chosenCards;
};

const chooseLineupCards = (
  manager: Manager,
  gameweek: Gameweek,
  division: Division,
  unusedCards: Card[],
  random: Random,
) => {
  const eligibleCards = unusedCards.filter((card) => canEnter(card, division, gameweek));
  const preferences = new Map(
    eligibleCards.map((card) => [card, card.player.talent + random.deviation() * (30 - 25 * manager.skill)]),
  );
  const best = eligibleCards.sort((a, b) => (preferences.get(b) ?? 0) - (preferences.get(a) ?? 0));
  const cards = fillSlots(best, division.sport);
  const isComplete = cards.length === getWorld(division.sport).slots.length;
  return isComplete && isWithinCap(cards, division, gameweek.start) ? cards : undefined;
};

/** Returns the lineups that a manager would enter without knowing the results. Each card is used only once. */
export const generateLineups = memoize(
  4000,
  (manager: Manager, gameweek: Gameweek): Lineup[] => {
    const random = createRandom('lineups', manager.vexaloId, gameweek.number);
    const usedCards = new Set<Card>();
    return DIVISIONS.filter(({ sport, isOpen }) => isOpen && sport === gameweek.sport).flatMap((division) => {
      if (!random.chance(ENTRY_RATES[division.shortId] ?? DEFAULT_ENTRY_RATE)) return [];
      const unusedCards = cardsOf(manager, gameweek.sport).filter((card) => !usedCards.has(card));
      const cards = chooseLineupCards(manager, gameweek, division, unusedCards, random);
      cards?.forEach((card) => usedCards.add(card));
      return cards ? [makeLineup({ manager, gameweek, division, teamNumber: 1, cards, hidden: false })] : [];
    });
  },
  (manager, gameweek) => `${manager.slug} ${gameweek.sport} ${gameweek.number}`,
);
