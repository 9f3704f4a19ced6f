import { CardEditions } from '@/constants/cards';
import { COLLECTIONS_LEVELS_POINTS } from '@/constants/gallery';
import { Sports } from '@/constants/sports';
import { ONE_DAY_AS_MS } from '@/constants/time';
import { groupBy } from '../core/groups';
import { memoize } from '../core/memory';
import { sumBy } from '../core/numbers';
import { getPrintedClubId, type Card } from './cards';
import { cardsOf } from './galleries';
import { movesOf } from './ledger';
import type { Manager } from './managers';
import { playersOf } from './players';
import type { CardScarcity } from './scarcities';
import type { Player } from './types';

/** Only football has collections. */
const COLLECTION_SPORT = Sports.VexaloFootball;
const MIN_HOLDING_MS = 90 * ONE_DAY_AS_MS;

export interface Collection {
  team: string;
  scarcity: CardScarcity;
  season: number;
}

/** Points that a card adds to its collection for each attribute. */
const ATTRIBUTE_POINTS = {
  owner: 10,
  holding: 10,
  firstOwner: 20,
  specialEdition: 20,
  firstSerialNumber: 30,
  shirtMatchingSerialNumber: 30,
};
type CardAttribute = keyof typeof ATTRIBUTE_POINTS;

/** Returns the points that a card adds to its collection, and the date when its owner got it. */
export const getCardCollectionPoints = (card: Card, now: number) => {
  const moves = movesOf(card, now);
  const isOwned = !!card.owner;
  const since = isOwned ? moves.at(-1)?.date : undefined;
  const hasAttribute: Record<CardAttribute, boolean> = {
    owner: isOwned,
    holding: since !== undefined && now - since >= MIN_HOLDING_MS,
    firstOwner: isOwned && moves.length === 1,
    specialEdition: card.edition !== CardEditions.Classic,
    firstSerialNumber: card.serial === 1,
    shirtMatchingSerialNumber: card.serial === card.player.shirtNumber,
  };
  const pointsFor = (attribute: CardAttribute) => (hasAttribute[attribute] ? ATTRIBUTE_POINTS[attribute] : 0);
  const total = sumBy(Object.keys(ATTRIBUTE_POINTS) as CardAttribute[], pointsFor);
  return { has: hasAttribute, since, total, pointsFor };
};
export type CardCollectionPoints = ReturnType<typeof getCardCollectionPoints>;

/** Returns the players who have cards, grouped by the club printed on their cards from the given season. */
const getPlayersByClub = memoize(10, (season: number) => {
  const players = playersOf(COLLECTION_SPORT).filter(({ hasCards }) => hasCards);
  return groupBy(players.map((player) => [getPrintedClubId(player, season), player]));
});

export const getCollectionPlayers = ({ team, season }: Collection) => getPlayersByClub(season).get(team) ?? [];

export interface CollectionState extends Collection {
  /**
   * The collection's players, each with the cards that the manager owns. Players and cards with the most points come
   * first.
   */
  players: { player: Player; cards: { card: Card; merits: CardCollectionPoints }[] }[];
  /** Total points. Only the best card of each player counts. */
  score: number;
  /** The level that has been reached, the points required for the next one, and the progress toward it in percent. */
  level: number;
  nextLevel: number;
  progress: number;
}

/** Returns a manager's cards, points and level in a collection. */
export const getCollectionState = (manager: Manager, { team, scarcity, season }: Collection, now: number) => {
  const ownCards = cardsOf(manager, COLLECTION_SPORT).filter(
    (card) => card.team === team && card.scarcity === scarcity && card.season === season,
  );
  const players = getCollectionPlayers({ team, scarcity, season })
    .map((player) => ({
      player,
      cards: ownCards
        .filter((card) => card.player === player)
        .map((card) => ({ card, merits: getCardCollectionPoints(card, now) }))
        .sort((a, b) => b.merits.total - a.merits.total),
    }))
    .sort((a, b) => (b.cards[0]?.merits.total ?? 0) - (a.cards[0]?.merits.total ?? 0));
  const score = sumBy(players, ({ cards: [best] }) => best?.merits.total ?? 0);
  const level = COLLECTIONS_LEVELS_POINTS.filter((points) => points <= score).length;
  const [levelStartPoints, nextLevel] = [COLLECTIONS_LEVELS_POINTS[level - 1] ?? 0, COLLECTIONS_LEVELS_POINTS[level]];
  return {
    team,
    scarcity,
    season,
    players,
    score,
    level,
    nextLevel: nextLevel ?? levelStartPoints,
    progress: nextLevel ? Math.round(((score - levelStartPoints) * 100) / (nextLevel - levelStartPoints)) : 100,
  } satisfies CollectionState;
};

/** Returns a manager's cards, points and level in each collection from which they own at least one card. */
export const getCollectionStates = (manager: Manager, now: number): CollectionState[] => {
  const collections = new Map(
    cardsOf(manager, COLLECTION_SPORT).map(({ team, scarcity, season }) => [
      `${team} ${scarcity} ${season}`,
      { team, scarcity, season },
    ]),
  );
  return [...collections.values()].map((collection) => getCollectionState(manager, collection, now));
};
