import { Sports } from '@/constants/sports';
import { remembered } from '../core/memory';
import { rounded, sum, sumOf } from '../core/numbers';
import { chanceFor, type Chance } from '../core/random';
import { powerOf, type Card } from './cards';
import { DIVISIONS, divisionId, type Division } from './divisions';
import { cardsOf } from './galleries';
import { gamesOfPlayer } from './games';
import type { Gameweek, Sport } from './gameweeks';
import type { Manager } from './managers';
import { ageOf, clubAt } from './players';
import { costOf } from './prospects';
import { worldOf } from './sports';
import type { Slot } from './sportWorld';
import { findTeam } from './teams';

export interface Lineup {
  id: string;
  manager: Manager;
  gameweek: Gameweek;
  division: Division;
  /** From 1: a division may take several lineups of one manager. */
  teamNumber: number;
  /** In the order of the slots. */
  cards: Card[];
  captain: Card;
  /** The manager's own list leaves it out until he shows it again. */
  hidden: boolean;
}

export const fitsSlot = ({ player }: Card, { positions }: Slot) => positions.includes(player.position);

/** The best player is its captain. */
export const makeLineup = (lineup: Omit<Lineup, 'id' | 'captain'>): Lineup => {
  const { manager, gameweek, division, teamNumber, cards } = lineup;
  const captain = cards.reduce((best, card) => (card.player.talent > best.player.talent ? card : best));
  return { ...lineup, id: `${divisionId(division, gameweek)}--${manager.slug}-${teamNumber}`, captain };
};

const isTaken = (card: Card, { scarcity, maxAge, leagues }: Division, { start }: Gameweek) => {
  if (scarcity && card.scarcity !== scarcity) return false;
  if (maxAge && ageOf(card.player, start) > maxAge) return false;
  const club = clubAt(card.player, start);
  return !leagues || (!!club && leagues.includes(findTeam(club).league));
};
const hasGame = ({ player }: Card, { number, start }: Gameweek) => gamesOfPlayer(player, number, start).length > 0;
/** Whether a card may enter: its player has a game, and the division takes him. */
export const mayEnter = (card: Card, division: Division, gameweek: Gameweek) =>
  isTaken(card, division, gameweek) && hasGame(card, gameweek);
/** Whether it may, though its player has no game. */
export const isIdle = (card: Card, division: Division, gameweek: Gameweek) =>
  isTaken(card, division, gameweek) && !hasGame(card, gameweek);
/** By what they cost at an instant. */
export const isAffordable = (cards: Card[], { cap }: Division, instant: number) =>
  !cap || sumOf(cards, ({ player }) => costOf(player, instant)) <= cap;

/** What its score follows from. Whoever only tries a lineup may have no captain yet. */
export type ScoredLineup = Pick<Lineup, 'cards' | 'gameweek'> & Partial<Pick<Lineup, 'captain'>>;

/** The captain's points count half as much again. */
const CAPTAIN = 0.5;
/** By which a lineup multiplies a card's score. */
export const multiplierOf = ({ captain, gameweek }: ScoredLineup, card: Card) =>
  rounded(powerOf(card, gameweek.start) + (card === captain ? CAPTAIN : 0), 3);

/** Of several basketball games the best one counts, and of baseball games every one. */
export const cardScoreOf = ({ player }: Card, { number }: Gameweek, now: number) => {
  const scores = gamesOfPlayer(player, number, now).map((game) => worldOf(game.sport).score(game, player, now));
  if (player.sport === Sports.VexaloBaseball) return sum(scores);
  return scores.length ? Math.max(...scores) : 0;
};
/** What a lineup makes of its cards' scores. */
export const totalOf = (lineup: ScoredLineup, scoreOf: (card: Card) => number) => {
  const total = sumOf(lineup.cards, (card) => scoreOf(card) * multiplierOf(lineup, card));
  return rounded(total, 2);
};
export const lineupScoreOf = (lineup: ScoredLineup, now: number) =>
  totalOf(lineup, (card) => cardScoreOf(card, lineup.gameweek, now));

/** How often those who can enter a division do so. */
const SHARES: Record<string, number> = {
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
const OTHERWISE = 0.3;

/** For each slot in turn the first card that fits and whose player isn't in yet. */
export const fillSlots = (cards: readonly Card[], sport: Sport) => {
  const chosen: Card[] = [];
  for (const slot of worldOf(sport).slots) {
    const card = cards.find((one) => fitsSlot(one, slot) && !chosen.some(({ player }) => player === one.player));
    if (card) chosen.push(card);
  }
  return chosen;
};

const choose = (manager: Manager, gameweek: Gameweek, division: Division, free: Card[], chance: Chance) => {
  const fitting = free.filter((card) => mayEnter(card, division, gameweek));
  const liking = new Map(
    fitting.map((card) => [card, card.player.talent + chance.swing() * (30 - 25 * manager.skill)]),
  );
  const best = fitting.sort((a, b) => (liking.get(b) ?? 0) - (liking.get(a) ?? 0));
  const cards = fillSlots(best, division.sport);
  const isWhole = cards.length === worldOf(division.sport).slots.length;
  return isWhole && isAffordable(cards, division, gameweek.start) ? cards : undefined;
};

/** What a manager enters who does not know how it ends. No card plays twice. */
export const guessedLineups = remembered(
  4000,
  (manager: Manager, gameweek: Gameweek): Lineup[] => {
    const chance = chanceFor('lineups', manager.vexaloId, gameweek.number);
    const used = new Set<Card>();
    return DIVISIONS.filter(({ sport, isOpen }) => isOpen && sport === gameweek.sport).flatMap((division) => {
      if (!chance.happens(SHARES[division.shortId] ?? OTHERWISE)) return [];
      const free = cardsOf(manager, gameweek.sport).filter((card) => !used.has(card));
      const cards = choose(manager, gameweek, division, free, chance);
      cards?.forEach((card) => used.add(card));
      return cards ? [makeLineup({ manager, gameweek, division, teamNumber: 1, cards, hidden: false })] : [];
    });
  },
  (manager, gameweek) => `${manager.slug} ${gameweek.sport} ${gameweek.number}`,
);
