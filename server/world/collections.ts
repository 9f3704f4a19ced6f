import { CardEditions } from '@/constants/cards';
import { COLLECTIONS_LEVELS_POINTS } from '@/constants/gallery';
import { Sports } from '@/constants/sports';
import { ONE_DAY_AS_MS } from '@/constants/time';
import { remembered } from '../core/memory';
import { sumOf } from '../core/numbers';
import type { Card } from './cards';
import { cardsOf } from './galleries';
import { movesOf } from './ledger';
import type { Manager } from './managers';
import { clubAt, playersOf } from './players';
import type { CardScarcity } from './scarcities';
import type { Player } from './types';

/** Only football has collections. */
const SPORT = Sports.VexaloFootball;
const HOLDING = 90 * ONE_DAY_AS_MS;

export interface Collection {
  team: string;
  scarcity: CardScarcity;
  season: number;
}

/** What counts, and how much. */
const POINTS = {
  owner: 10,
  holding: 10,
  firstOwner: 20,
  specialEdition: 20,
  firstSerialNumber: 30,
  shirtMatchingSerialNumber: 30,
};
type Merit = keyof typeof POINTS;

/** What a card has of all that counts for whoever has it now, and the points for it. */
export const meritsOf = (card: Card, now: number) => {
  const moves = movesOf(card, now);
  const isOwned = !!card.owner;
  const since = isOwned ? moves.at(-1)?.date : undefined;
  const has: Record<Merit, boolean> = {
    owner: isOwned,
    holding: since !== undefined && now - since >= HOLDING,
    firstOwner: isOwned && moves.length === 1,
    specialEdition: card.edition !== CardEditions.Classic,
    firstSerialNumber: card.serial === 1,
    shirtMatchingSerialNumber: card.serial === card.player.shirtNumber,
  };
  const pointsFor = (merit: Merit) => (has[merit] ? POINTS[merit] : 0);
  const total = sumOf(Object.keys(POINTS) as Merit[], pointsFor);
  return { has, since, total, pointsFor };
};
export type Merits = ReturnType<typeof meritsOf>;

/** Everyone who played for each club when a season's cards were printed. */
const squads = remembered(10, (season: number) => {
  const squad = new Map<string, Player[]>();
  for (const player of playersOf(SPORT).filter(({ hasCards }) => hasCards)) {
    const team = clubAt(player, Date.UTC(season, 8, 1)) ?? player.clubs[0]?.team ?? '';
    squad.set(team, [...(squad.get(team) ?? []), player]);
  }
  return squad;
});

export const squadOf = ({ team, season }: Collection) => squads(season).get(team) ?? [];

export interface CollectionState extends Collection {
  /** The players of the collection, with the manager's cards of each; the best first. */
  players: { player: Player; cards: { card: Card; merits: Merits }[] }[];
  /** One card of each player counts. */
  score: number;
  /** How many levels are reached, where the next one lies, and how far it is to it in per cent. */
  level: number;
  nextLevel: number;
  progress: number;
}

/** A collection as a manager has it. */
export const collectionOf = (manager: Manager, { team, scarcity, season }: Collection, now: number) => {
  const own = cardsOf(manager, SPORT).filter(
    (card) => card.team === team && card.scarcity === scarcity && card.season === season,
  );
  const players = squadOf({ team, scarcity, season })
    .map((player) => ({
      player,
      cards: own
        .filter((card) => card.player === player)
        .map((card) => ({ card, merits: meritsOf(card, now) }))
        .sort((a, b) => b.merits.total - a.merits.total),
    }))
    .sort((a, b) => (b.cards[0]?.merits.total ?? 0) - (a.cards[0]?.merits.total ?? 0));
  const score = sumOf(players, ({ cards: [best] }) => best?.merits.total ?? 0);
  const level = COLLECTIONS_LEVELS_POINTS.filter((points) => points <= score).length;
  const [from, nextLevel] = [COLLECTIONS_LEVELS_POINTS[level - 1] ?? 0, COLLECTIONS_LEVELS_POINTS[level]];
  return {
    team,
    scarcity,
    season,
    players,
    score,
    level,
    nextLevel: nextLevel ?? from,
    progress: nextLevel ? Math.round(((score - from) * 100) / (nextLevel - from)) : 100,
  } satisfies CollectionState;
};

/** Those of which a manager has a card. */
export const collectionsOf = (manager: Manager, now: number): CollectionState[] => {
  const known = new Map(
    cardsOf(manager, SPORT).map(({ team, scarcity, season }) => [
      `${team} ${scarcity} ${season}`,
      { team, scarcity, season },
    ]),
  );
  return [...known.values()].map((collection) => collectionOf(manager, collection, now));
};
