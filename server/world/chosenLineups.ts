import { GAME_LIVE_STATUSES } from '@/constants/games';
import { Sports } from '@/constants/sports';
import { ONE_DAY_AS_MS, ONE_HOUR_AS_MS } from '@/constants/time';
import { remembered } from '../core/memory';
import { chanceFor, type Chance } from '../core/random';
import type { Card } from './cards';
import { findDivision, prizeOf, type Division, type Prize } from './divisions';
import { cardsOf } from './galleries';
import { gamesOfPlayer, stateOf } from './games';
import { currentGameweek, gameweekOf, listedGameweeks, type Gameweek, type Sport } from './gameweeks';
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
 * What she enters depends on the gameweek alone: it stays hers when the next one begins.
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
  /** The gameweek that tests and pictures show. */
  shown: number;
  /** Its places are right so long after it began: on a Saturday afternoon. Those of all others are right at their end. */
  after: number;
  /** For this gameweek and all that follow. */
  now: Wish[];
  /** Counted back from it; then from the beginning again. */
  before: Wish[][];
}
const WISHES: Record<Sport, Wishes> = {
  [Sports.VexaloFootball]: {
    shown: 560,
    after: 27.5 * ONE_HOUR_AS_MS,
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
  },
  [Sports.VexaloBasketball]: {
    shown: 120,
    after: 123.5 * ONE_HOUR_AS_MS,
    now: [
      { ...wish('-champion_limited', 3), withOne: 'live' },
      { ...wish('-champion_rare', 4), withOne: 'idle' },
      wish('-contender_limited', 12, true),
    ],
    before: [[wish('-champion_limited', 2), wish('-champion_rare', 3)], [wish('-champion_limited', 32)], []],
  },
  [Sports.VexaloBaseball]: {
    shown: 240,
    after: 27.5 * ONE_HOUR_AS_MS,
    now: [wish('-slugger_limited', 9), wish('-slugger_rare', 2)],
    before: [[wish('-slugger_limited', 3)], [wish('-slugger_limited', 33)], []],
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
    if (away < distance && isOpen && isAffordable(cards, division, gameweek.start)) [nearest, distance] = [made, away];
  }
  return nearest;
};

const wishesOf = ({ sport, number }: Gameweek) => {
  const { shown, now, before } = WISHES[sport];
  return number < shown ? (before[(shown - number - 1) % before.length] ?? []) : now;
};

const choose = (gameweek: Gameweek): Lineup[] => {
  const { shown, after } = WISHES[gameweek.sport];
  const instant = gameweek.number === shown ? gameweek.start + after : gameweek.end;
  const chance = chanceFor('chosen', gameweek.number, shown - gameweek.number);
  const others = othersLineups(gameweek);
  const manager = findManager(MAIN);
  const chosen: Lineup[] = [];
  for (const { division: id, rank, hidden = false, withOne } of wishesOf(gameweek)) {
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
const chosenLineups = remembered(100, choose, ({ sport, number }) => `${sport} ${number}`);

const othersLineups = remembered(
  100,
  (gameweek: Gameweek) =>
    managers()
      .filter(({ slug }) => slug !== MAIN)
      .flatMap((manager) => guessedLineups(manager, gameweek)),
  ({ sport, number }) => `${sport} ${number}`,
);

/** What a manager has entered in a gameweek; nothing before it begins. */
export const lineupsOf = (manager: Manager, gameweek: Gameweek, now: number): Lineup[] => {
  if (now < gameweek.start) return [];
  return manager.slug === MAIN ? chosenLineups(gameweek) : guessedLineups(manager, gameweek);
};

export const allLineups = (gameweek: Gameweek, now: number): Lineup[] =>
  now < gameweek.start ? [] : [...lineupsOf(findManager(MAIN), gameweek, now), ...othersLineups(gameweek)];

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

/** Where her lineups stood in the end. */
const finalPlaces = remembered(
  100,
  (gameweek: Gameweek): Place[] => {
    const scores = allLineups(gameweek, gameweek.end).map((lineup) => ({
      lineup,
      score: lineupScoreOf(lineup, gameweek.end),
    }));
    return scores
      .filter(({ lineup }) => lineup.manager.slug === MAIN)
      .map(({ lineup: { division }, score }) => {
        const better = scores.filter((one) => one.lineup.division === division && one.score > score);
        const rank = better.length + 1;
        return { gameweek, division, rank, prize: prizeOf(division, rank) };
      });
  },
  ({ sport, number }) => `${sport} ${number}`,
);

/**
 * What the main account has entered in past gameweeks, the latest first. With many lineups she can't have every rank
 * that is wished for: of these the app's lists show the true ones. All others count as wished, which takes no time.
 */
export const placesOfMain = (sport: Sport, now: number): Place[] => {
  const { number } = currentGameweek(sport, now);
  const first = currentGameweek(sport, now - SO_FAR).number;
  const listed = Math.max(WISHES[sport].shown, listedGameweeks(sport, now)[0]?.number ?? 0);
  return Array.from({ length: number - first }, (_, i) => gameweekOf(sport, number - 1 - i)).flatMap((gameweek) =>
    gameweek.number >= listed
      ? finalPlaces(gameweek)
      : wishesOf(gameweek).map(({ division: id, rank }) => {
          const division = findDivision(id);
          return { gameweek, division, rank, prize: prizeOf(division, rank) };
        }),
  );
};
/** What she has won with these. */
export const winsOfMain = (sport: Sport, now: number): Win[] =>
  placesOfMain(sport, now).flatMap(({ prize, ...place }) => (prize ? { ...place, prize } : []));
