import { GAME_LIVE_STATUSES } from '@/constants/games';
import { Sports } from '@/constants/sports';
import { ONE_DAY_AS_MS, ONE_HOUR_AS_MS } from '@/constants/time';
import { remembered } from '../core/memory';
import { chanceFor, type Chance } from '../core/random';
import type { Card } from './cards';
import { findDivision, prizeOf, type Division, type Prize } from './divisions';
import { cardsOf } from './galleries';
import { gamesOfPlayer, stateOf } from './games';
import { currentGameweek, gameweekOf, type Gameweek, type Sport } from './gameweeks';
import {
  cardScoreOf,
  fitsSlot,
  guessedLineups,
  isAffordable,
  isIdle,
  lineupScoreOf,
  makeLineup,
  mayEnter,
  totalOf,
  type Lineup,
} from './lineups';
import { findManager, MAIN, managers, type Manager } from './managers';
import { worldOf } from './sports';

/**
 * The main account's lineups are to show something: a podium, a place just above and just below a line, a gameweek with
 * high rewards and one without any. So they are chosen by who knows the results, and every figure is still worked out.
 * What she entered depends on how long ago the gameweek was.
 */

interface Wish {
  division: string;
  rank: number;
  hidden?: boolean;
  /** One of its players is on court just then, or has no game at all. */
  withOne?: 'live' | 'idle';
}
const wish = (division: string, rank: number, hidden = false): Wish => ({ division, rank, hidden });

interface Wishes {
  now: Wish[];
  /** Counted back from the current gameweek; then from the beginning again. */
  before: Wish[][];
  /** When the current gameweek's places are right: on a Saturday afternoon. */
  shown: number;
}
const WISHES: Record<Sport, Wishes> = {
  [Sports.VexaloFootball]: {
    now: [
      wish('-global-all_star-division-5', 20), // the last who is promoted
      wish('-global-all_star-division-5', 21),
      wish('-global-all_star-division-4', 2),
      wish('-global-all_star-division-2', 3),
      wish('-global-cap-division-11', 12),
      wish('-champion_europe-division-5', 35),
      wish('-global-all_star-division-1', 2, true),
      wish('-global-cap-division-8', 4, true),
    ],
    before: [
      [
        wish('-global-all_star-division-5', 1),
        wish('-global-all_star-division-4', 1),
        wish('-global-cap-division-11', 3),
      ],
      [
        wish('-global-all_star-division-5', 8),
        wish('-champion_europe-division-5', 60),
        wish('-global-all_star-division-2', 3),
      ],
      [wish('-global-all_star-division-5', 45)],
      [wish('-global-all_star-division-5', 62)],
      [wish('-global-all_star-division-5', 170)],
      [],
    ],
    shown: 27.5 * ONE_HOUR_AS_MS,
  },
  [Sports.VexaloBasketball]: {
    now: [
      { ...wish('-champion_limited', 3), withOne: 'live' },
      { ...wish('-champion_rare', 4), withOne: 'idle' },
      wish('-contender_limited', 12, true),
    ],
    before: [[wish('-champion_limited', 2), wish('-champion_rare', 3)], [wish('-champion_limited', 32)], []],
    shown: 123.5 * ONE_HOUR_AS_MS,
  },
  [Sports.VexaloBaseball]: {
    now: [wish('-slugger_limited', 9), wish('-slugger_rare', 2)],
    before: [[wish('-slugger_limited', 3)], [wish('-slugger_limited', 33)], []],
    shown: 27.5 * ONE_HOUR_AS_MS,
  },
};

const isLive = ({ player }: Card, { number }: Gameweek, now: number) =>
  gamesOfPlayer(player, number, now).some((game) => GAME_LIVE_STATUSES.includes(stateOf(game, now).status));

const TRIES = 3000;
/** Nobody wins without his best cards. */
const TOP = 3;

interface Search extends Pick<Wish, 'withOne'> {
  /** What no other lineup holds. */
  free: Card[];
  lineup: Omit<Lineup, 'id' | 'captain' | 'cards'>;
  now: number;
  low: number;
  high: number;
  chance: Chance;
}
/** A lineup whose score lies between two others; the nearest that was found. */
const search = ({ free, lineup, now, low, high, withOne, chance }: Search) => {
  const { division, gameweek } = lineup;
  const fitting = free.filter((card) => mayEnter(card, division, gameweek));
  const scores = new Map(fitting.map((card) => [card, cardScoreOf(card, gameweek, now)]));
  const scoreOf = (card: Card) => scores.get(card) ?? 0;
  const best = fitting.sort((a, b) => scoreOf(b) - scoreOf(a));
  const { slots } = worldOf(division.sport);
  const places = slots.map((slot) =>
    best.filter((card) => fitsSlot(card, slot)).slice(0, high === Infinity ? TOP : undefined),
  );
  const special = {
    live: () => best.filter((card) => isLive(card, gameweek, now)).slice(0, 1),
    idle: () => free.filter((card) => isIdle(card, division, gameweek)),
  };
  const ones = withOne ? special[withOne]() : [];
  if (ones.length) places.splice(-1, 1, ones);
  if (places.some(({ length }) => !length)) return undefined;

  const wanted = (low + high) / 2 / slots.length;
  const isNearer = (one: Card, other: Card) => (scoreOf(one) - wanted) ** 2 < (scoreOf(other) - wanted) ** 2;
  let nearest: Lineup | undefined;
  let distance = Infinity;
  for (let i = 0; i < TRIES && distance > 0; i++) {
    const cards = places.map((place) => {
      const [one, other] = [chance.pick(place), chance.pick(place)];
      return isNearer(one, other) ? one : other;
    });
    const made = makeLineup({ ...lineup, cards });
    const score = totalOf(made, scoreOf);
    const away = score <= low ? low - score + 0.01 : score >= high ? score - high + 0.01 : 0;
    const isOpen = new Set(cards.map(({ player }) => player)).size === cards.length;
    if (away < distance && isOpen && isAffordable(cards, division, gameweek)) [nearest, distance] = [made, away];
  }
  return nearest;
};

const wishesOf = (sport: Sport, back: number) => {
  const { now, before } = WISHES[sport];
  return back ? (before[(back - 1) % before.length] ?? []) : now;
};

const choose = (gameweek: Gameweek, back: number): Lineup[] => {
  const instant = back ? gameweek.end : gameweek.start + WISHES[gameweek.sport].shown;
  const chance = chanceFor('chosen', gameweek.number, back);
  const others = othersLineups(gameweek);
  const manager = findManager(MAIN);
  const chosen: Lineup[] = [];
  for (const { division: id, rank, hidden = false, withOne } of wishesOf(gameweek.sport, back)) {
    const division = findDivision(id);
    const own = chosen.filter((lineup) => lineup.division === division);
    const rivals = [...others.filter((lineup) => lineup.division === division), ...own];
    const scores = rivals.map((lineup) => lineupScoreOf(lineup, instant)).sort((a, b) => b - a);
    const used = new Set(chosen.flatMap(({ cards }) => cards));
    const free = cardsOf(manager, gameweek.sport).filter((card) => !used.has(card));
    const high = rank === 1 ? Infinity : (scores[rank - 2] ?? scores.at(-1) ?? Infinity);
    const lineup = { manager, gameweek, division, teamNumber: own.length + 1, hidden };
    const found = search({ free, lineup, now: instant, low: scores[rank - 1] ?? 0, high, withOne, chance });
    if (found) chosen.push(found);
  }
  return chosen;
};
const chosenLineups = remembered(100, choose, ({ sport, number }, back) => `${sport} ${number} ${back}`);

const othersLineups = remembered(
  100,
  (gameweek: Gameweek) =>
    managers()
      .filter(({ slug }) => slug !== MAIN)
      .flatMap((manager) => guessedLineups(manager, gameweek)),
  ({ sport, number }) => `${sport} ${number}`,
);

const backOf = ({ sport, number }: Gameweek, now: number) => currentGameweek(sport, now).number - number;

/** What a manager has entered in a gameweek; nothing before it begins. */
export const lineupsOf = (manager: Manager, gameweek: Gameweek, now: number): Lineup[] => {
  const back = backOf(gameweek, now);
  if (back < 0) return [];
  return manager.slug === MAIN ? chosenLineups(gameweek, back) : guessedLineups(manager, gameweek);
};

export const allLineups = (gameweek: Gameweek, now: number): Lineup[] =>
  backOf(gameweek, now) < 0 ? [] : [...lineupsOf(findManager(MAIN), gameweek, now), ...othersLineups(gameweek)];

/** Where a lineup has ended. */
export interface Place {
  gameweek: Gameweek;
  division: Division;
  rank: number;
  prize?: Prize;
}
export type Win = Place & { prize: Prize };
/** So long she has played: somewhat more than a year. */
const SO_FAR = 455 * ONE_DAY_AS_MS;
/** What the main account has entered in past gameweeks, the latest first: the ranks that her lineups were chosen for. */
export const placesOfMain = (sport: Sport, now: number): Place[] => {
  const { number } = currentGameweek(sport, now);
  const first = currentGameweek(sport, now - SO_FAR).number;
  return Array.from({ length: number - first }, (_, i) => i + 1).flatMap((back) =>
    wishesOf(sport, back).map(({ division: id, rank }) => {
      const division = findDivision(id);
      return { gameweek: gameweekOf(sport, number - back), division, rank, prize: prizeOf(division, rank) };
    }),
  );
};
/** What she has won with these. */
export const winsOfMain = (sport: Sport, now: number): Win[] =>
  placesOfMain(sport, now).flatMap(({ prize, ...place }) => (prize ? { ...place, prize } : []));
