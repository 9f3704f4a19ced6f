import { GAME_LIVE_STATUSES } from '@/constants/games';
import { Sports } from '@/constants/sports';
import { ONE_DAY_AS_MS, ONE_HOUR_AS_MS } from '@/constants/time';
import { memoize } from '../core/memory';
import { createRandom, type Random } from '../core/random';
import type { Card } from './cards';
import { findDivision, prizeOf, type Division, type Prize } from './divisions';
import { cardsOf } from './galleries';
import { gamesOfPlayer, stateOf } from './games';
import { getCurrentGameweek, getGameweek, getListedGameweeks, type Gameweek, type Sport } from './gameweeks';
import {
  cardScoreOf,
  fitsSlot,
  generateLineups,
  isWithinCap,
  isIdle,
  lineupScoreOf,
  makeLineup,
  canEnter,
  getTotalScore,
  type Lineup,
} from './lineups';
import { findManager, MAIN_ACCOUNT_SLUG, getManagers, type Manager } from './managers';
import { getWorld } from './sports';

/**
 * The main account's lineups are chosen when the results are already known, so that they show certain cases, such as a
 * podium finish, ranks just above and below a threshold, and gameweeks with high rewards or none. Their scores are
 * calculated like those of all other lineups. The choice depends only on the gameweek, so it doesn't change when the
 * next one begins.
 */

interface WantedRank {
  division: string;
  rank: number;
  hidden?: boolean;
  /**
   * Kind of player that the lineup contains if possible: one who is live when the lineup reaches the rank, or one
   * without a game.
   */
  withOne?: 'live' | 'idle';
}
const toWantedRank = (division: string, rank: number, hidden = false): WantedRank => ({ division, rank, hidden });

interface WantedRankSchedule {
  /** Number of the gameweek that tests and screenshots show. */
  shown: number;
  /**
   * Milliseconds from the start of the shown gameweek until the lineups have the wanted ranks, which is on a Saturday
   * afternoon. In all other gameweeks, they have them at the end.
   */
  after: number;
  /** Wanted ranks in the shown gameweek and all later ones. */
  now: WantedRank[];
  /** Wanted ranks in earlier gameweeks, latest gameweek first. For even earlier ones, the list repeats. */
  before: WantedRank[][];
}
const WANTED_RANK_SCHEDULES: Record<Sport, WantedRankSchedule> = {
  [Sports.VexaloFootball]: {
    shown: 560,
    after: 27.5 * ONE_HOUR_AS_MS,
    now: [
      toWantedRank('-global-all_star-division-5', 20), // the last rank that is promoted
      toWantedRank('-global-all_star-division-5', 21),
      toWantedRank('-global-all_star-division-4', 2),
      toWantedRank('-global-all_star-division-2', 3),
      toWantedRank('-global-cap-division-11', 12),
      toWantedRank('-champion_europe-division-5', 35),
      toWantedRank('-global-all_star-division-1', 2, true),
      toWantedRank('-global-cap-division-8', 4, true),
    ],
    before: [
      [
        toWantedRank('-global-all_star-division-5', 1),
        toWantedRank('-global-all_star-division-4', 1),
        toWantedRank('-global-cap-division-11', 3),
      ],
      [
        toWantedRank('-global-all_star-division-5', 8),
        toWantedRank('-champion_europe-division-5', 60),
        toWantedRank('-global-all_star-division-2', 3),
      ],
      [toWantedRank('-global-all_star-division-5', 45)],
      [toWantedRank('-global-all_star-division-5', 62)],
      [toWantedRank('-global-all_star-division-5', 170)],
      [],
    ],
  },
  [Sports.VexaloBasketball]: {
    shown: 120,
    after: 123.5 * ONE_HOUR_AS_MS,
    now: [
      { ...toWantedRank('-champion_limited', 3), withOne: 'live' },
      { ...toWantedRank('-champion_rare', 4), withOne: 'idle' },
      toWantedRank('-contender_limited', 12, true),
    ],
    before: [
      [toWantedRank('-champion_limited', 2), toWantedRank('-champion_rare', 3)],
      [toWantedRank('-champion_limited', 32)],
      [],
    ],
  },
  [Sports.VexaloBaseball]: {
    shown: 240,
    after: 27.5 * ONE_HOUR_AS_MS,
    now: [toWantedRank('-slugger_limited', 9), toWantedRank('-slugger_rare', 2)],
    before: [[toWantedRank('-slugger_limited', 3)], [toWantedRank('-slugger_limited', 33)], []],
  },
};

const isLive = ({ player }: Card, { number }: Gameweek, now: number) =>
  gamesOfPlayer(player, number, now).some((game) => GAME_LIVE_STATUSES.includes(stateOf(game, now).status));

const MAX_ATTEMPTS = 3000;
/** Number of cards that are tried in each slot when a lineup should finish first. Only the best ones are used. */
const TOP_CARD_COUNT = 3;

interface Search extends Pick<WantedRank, 'withOne'> {
  /** Cards that aren't in another lineup. */
  free: Card[];
  lineup: Omit<Lineup, 'id' | 'captain' | 'cards'>;
  now: number;
  low: number;
  high: number;
  chance: Random;
}
/**
 * Returns a lineup with a score between `low` and `high`, or the closest one that was found. Returns `undefined` if no
 * valid lineup was found.
 */
const findLineupInScoreRange = ({ free, lineup, now, low, high, withOne, chance }: Search) => {
  const { division, gameweek } = lineup;
  const eligibleCards = free.filter((card) => canEnter(card, division, gameweek));
  const scores = new Map(eligibleCards.map((card) => [card, cardScoreOf(card, gameweek, now)]));
  const scoreOf = (card: Card) => scores.get(card) ?? 0;
  const sortedCards = eligibleCards.sort((a, b) => scoreOf(b) - scoreOf(a));
  const { slots } = getWorld(division.sport);
  const cardsBySlot = slots.map((slot) =>
    sortedCards.filter((card) => fitsSlot(card, slot)).slice(0, high === Infinity ? TOP_CARD_COUNT : undefined),
  );
  const requiredCardFinders = {
    live: () => sortedCards.filter((card) => isLive(card, gameweek, now)).slice(0, 1),
    idle: () => free.filter((card) => isIdle(card, division, gameweek)),
  };
  const requiredCards = withOne ? requiredCardFinders[withOne]() : [];
  if (requiredCards.length) cardsBySlot.splice(-1, 1, requiredCards);
  if (cardsBySlot.some(({ length }) => !length)) return undefined;

  const targetCardScore = (low + high) / 2 / slots.length;
  const isCloserToTarget = (candidate: Card, other: Card) =>
    (scoreOf(candidate) - targetCardScore) ** 2 < (scoreOf(other) - targetCardScore) ** 2;
  let closestLineup: Lineup | undefined;
  let smallestGap = Infinity;
  for (let i = 0; i < MAX_ATTEMPTS && smallestGap > 0; i++) {
    const cards = cardsBySlot.map((place) => {
      const [candidate, other] = [chance.pick(place), chance.pick(place)];
      return isCloserToTarget(candidate, other) ? candidate : other;
    });
    const newLineup = makeLineup({ ...lineup, cards });
    const score = getTotalScore(newLineup, scoreOf);
    const gap = score <= low ? low - score + 0.01 : score >= high ? score - high + 0.01 : 0;
    const hasDistinctPlayers = new Set(cards.map(({ player }) => player)).size === cards.length;
    if (gap < smallestGap && hasDistinctPlayers && isWithinCap(cards, division, gameweek.start))
      [closestLineup, smallestGap] = [newLineup, gap];
  }
  return closestLineup;
};

const getWantedRanks = ({ sport, number }: Gameweek) => {
  const { shown, now, before } = WANTED_RANK_SCHEDULES[sport];
  return number < shown ? (before[(shown - number - 1) % before.length] ?? []) : now;
};

const chooseMainAccountLineups = (gameweek: Gameweek): Lineup[] => {
  const { shown, after } = WANTED_RANK_SCHEDULES[gameweek.sport];
  const timestamp = gameweek.number === shown ? gameweek.start + after : gameweek.end;
  const random = createRandom('chosen', gameweek.number, shown - gameweek.number);
  const competitorLineups = getCompetitorLineups(gameweek);
  const manager = findManager(MAIN_ACCOUNT_SLUG);
  const chosenLineups: Lineup[] = [];
  for (const { division: shortId, rank, hidden = false, withOne } of getWantedRanks(gameweek)) {
    const division = findDivision(shortId);
    const ownLineups = chosenLineups.filter((lineup) => lineup.division === division);
    const divisionLineups = [...competitorLineups.filter((lineup) => lineup.division === division), ...ownLineups];
    const scores = divisionLineups.map((lineup) => lineupScoreOf(lineup, timestamp)).sort((a, b) => b - a);
    const usedCards = new Set(chosenLineups.flatMap(({ cards }) => cards));
    const unusedCards = cardsOf(manager, gameweek.sport).filter((card) => !usedCards.has(card));
    const high = rank === 1 ? Infinity : (scores[rank - 2] ?? scores.at(-1) ?? Infinity);
    const lineup = { manager, gameweek, division, teamNumber: ownLineups.length + 1, hidden };
    const foundLineup = findLineupInScoreRange({
      free: unusedCards,
      lineup,
      now: timestamp,
      low: scores[rank - 1] ?? 0,
      high,
      withOne,
      chance: random,
    });
    if (foundLineup) chosenLineups.push(foundLineup);
  }
  return chosenLineups;
};
const getMainAccountLineups = memoize(100, chooseMainAccountLineups, ({ sport, number }) => `${sport} ${number}`);

const getCompetitorLineups = memoize(
  100,
  (gameweek: Gameweek) =>
    getManagers()
      .filter(({ slug }) => slug !== MAIN_ACCOUNT_SLUG)
      .flatMap((manager) => generateLineups(manager, gameweek)),
  ({ sport, number }) => `${sport} ${number}`,
);

/** Returns a manager's lineups in a gameweek, or an empty list before the gameweek begins. */
export const lineupsOf = (manager: Manager, gameweek: Gameweek, now: number): Lineup[] => {
  if (now < gameweek.start) return [];
  return manager.slug === MAIN_ACCOUNT_SLUG ? getMainAccountLineups(gameweek) : generateLineups(manager, gameweek);
};

export const allLineups = (gameweek: Gameweek, now: number): Lineup[] =>
  now < gameweek.start
    ? []
    : [...lineupsOf(findManager(MAIN_ACCOUNT_SLUG), gameweek, now), ...getCompetitorLineups(gameweek)];

/** The final rank of a lineup in its division. */
export interface FinalRank {
  gameweek: Gameweek;
  division: Division;
  rank: number;
  prize?: Prize;
}
export type Win = FinalRank & { prize: Prize };
/** How far back the main account's final ranks go: about 15 months. */
const RANK_HISTORY_MS = 455 * ONE_DAY_AS_MS;

/** Returns the final ranks of the main account's lineups in a gameweek. */
const calculateMainAccountRanks = memoize(
  100,
  (gameweek: Gameweek): FinalRank[] => {
    const scores = allLineups(gameweek, gameweek.end).map((lineup) => ({
      lineup,
      score: lineupScoreOf(lineup, gameweek.end),
    }));
    return scores
      .filter(({ lineup }) => lineup.manager.slug === MAIN_ACCOUNT_SLUG)
      .map(({ lineup: { division }, score }) => {
        const betterLineups = scores.filter(
          (candidate) => candidate.lineup.division === division && candidate.score > score,
        );
        const rank = betterLineups.length + 1;
        return { gameweek, division, rank, prize: prizeOf(division, rank) };
      });
  },
  ({ sport, number }) => `${sport} ${number}`,
);

/**
 * Returns the final ranks of the main account's lineups, latest first. They are calculated for gameweeks that the app
 * lists, starting with the shown one, and may then differ from the wanted ranks. For all other gameweeks, the wanted
 * ranks are returned, which is faster.
 */
export const getMainAccountRanks = (sport: Sport, now: number): FinalRank[] => {
  const { number } = getCurrentGameweek(sport, now);
  const firstGameweek = getCurrentGameweek(sport, now - RANK_HISTORY_MS).number;
  const firstCalculatedGameweek = Math.max(
    WANTED_RANK_SCHEDULES[sport].shown,
    getListedGameweeks(sport, now)[0]?.number ?? 0,
  );
  return Array.from({ length: number - firstGameweek }, (_, i) => getGameweek(sport, number - 1 - i)).flatMap(
    (gameweek) =>
      gameweek.number >= firstCalculatedGameweek
        ? calculateMainAccountRanks(gameweek)
        : getWantedRanks(gameweek).map(({ division: shortId, rank }) => {
            const division = findDivision(shortId);
            return { gameweek, division, rank, prize: prizeOf(division, rank) };
          }),
  );
};
/** Returns the main account's final ranks that won a prize, latest first. */
export const getMainAccountWins = (sport: Sport, now: number): Win[] =>
  getMainAccountRanks(sport, now).flatMap(({ prize, ...place }) => (prize ? { ...place, prize } : []));
