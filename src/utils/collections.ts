import { CardsSortOrder, CollectionsSortOrder } from '@/constants/gallery';
import { PlayerPositionsOptions } from '@/constants/positions';
import { UppercaseScarcities } from '@/constants/scarcities';
import { ONE_DAY_AS_MS } from '@/constants/time';
import type {
  CardCollectionMetadataRecord,
  CollectionDetailRecord,
  CollectionPlayerRecord,
  CollectionRecord,
} from '@/records/gallery';
import { matchesSearch } from './foldAccents';
import { compareTexts } from './sorting';
import { toArray } from './toArray';
import { withFields } from './withFields';

/** Combines a collection's team, scarcity and season into an id, such as "arsenal-londonRARE2026". */
export const getCollectionId = (teamId: string, scarcity: string, season: number): string =>
  `${teamId}${scarcity}${season}`;

type CollectionComparator = (a: CollectionRecord, b: CollectionRecord) => number;
const compareByBonus: CollectionComparator = (a, b) => b.bonus - a.bonus;
const COMPARATOR_BY_SORT_ORDER: Record<CollectionsSortOrder, CollectionComparator> = {
  [CollectionsSortOrder.BonusDesc]: (a, b) => compareByBonus(a, b) || b.totalScore - a.totalScore,
  [CollectionsSortOrder.BonusAsc]: (a, b) => compareByBonus(b, a) || a.totalScore - b.totalScore,
  // The alphabetical order of the scarcities is also their order from common to unique.
  [CollectionsSortOrder.Scarcity]: (a, b) => compareTexts(a.scarcity, b.scarcity) || compareByBonus(a, b),
  [CollectionsSortOrder.Season]: (a, b) => b.season - a.season || compareByBonus(a, b),
};

interface CollectionListOptions {
  sortKey: CollectionsSortOrder;
  searchByNameEnabled: boolean;
  searchInput: string;
  leagues: readonly string[];
  scarcities: readonly string[];
  seasons: readonly string[];
}

const matchesFilter = (selectedValues: readonly string[], value?: string) =>
  !selectedValues.length || selectedValues[0] === 'all' || selectedValues.includes(value ?? '');

/** Returns the collections that match the user's filters and search, in the selected order. */
export const getShownCollections = (
  collections: readonly CollectionRecord[] | undefined,
  { sortKey, searchByNameEnabled, searchInput, leagues, scarcities, seasons }: CollectionListOptions,
): CollectionRecord[] => {
  const search = searchByNameEnabled ? searchInput : '';
  return toArray(collections)
    .filter(
      ({ team, scarcity, season }) =>
        matchesFilter(leagues, team?.League) &&
        matchesFilter(scarcities, scarcity) &&
        matchesFilter(seasons, String(season)) &&
        matchesSearch(search, team?.DisplayName, team?.Code),
    )
    .sort(COMPARATOR_BY_SORT_ORDER[sortKey]);
};

const PLAYERS_FIELD_BY_POSITION = {
  [PlayerPositionsOptions.All]: 'allCards',
  [PlayerPositionsOptions.Goalkeeper]: 'goalkeepers',
  [PlayerPositionsOptions.Defender]: 'defenders',
  [PlayerPositionsOptions.Midfielder]: 'midfielders',
  [PlayerPositionsOptions.Forward]: 'forwards',
} as const;

/** Returns a collection's players at one position or at all positions. Sorting by power keeps the server's order. */
export const getCollectionPlayers = (
  detail: CollectionDetailRecord | undefined,
  position: PlayerPositionsOptions,
  order: CardsSortOrder,
): readonly CollectionPlayerRecord[] => {
  const players = withFields(toArray(detail?.[PLAYERS_FIELD_BY_POSITION[position]]), 'placeholderCard');
  if (order === CardsSortOrder.Position) return players.sort((a, b) => compareTexts(a.position, b.position));
  return order === CardsSortOrder.ShirtNumber ? players.sort((a, b) => a.shirtNumber - b.shirtNumber) : players;
};

const ZERO_CARD_POINTS: CardCollectionMetadataRecord = {
  owner: 0,
  holding: 0,
  firstOwner: 0,
  specialEdition: 0,
  firstSerialNumber: 0,
  shirtMatchingSerialNumber: 0,
  total: 0,
};
/** Returns the points that a card adds to its collection. Missing values count as 0. */
export const getCardCollectionPoints = (metadata?: CardCollectionMetadataRecord): CardCollectionMetadataRecord => ({
  ...ZERO_CARD_POINTS,
  ...metadata,
});

const REQUIRED_HOLDING_DAYS = 90;
/**
 * Returns the number of days until a card has been held long enough for its bonus. 0 if it already has been, or if the
 * date is missing.
 */
export const getDaysUntilBonus = (heldSince: string | null | undefined, now: number): number =>
  Math.max(REQUIRED_HOLDING_DAYS - Math.floor((now - Date.parse(heldSince ?? '')) / ONE_DAY_AS_MS), 0) || 0;

/**
 * Returns the points that buying a card would add to the collection. Only a player's best card counts, and a new owner
 * gets no points for being the first owner or for holding the card.
 */
export const getCollectionPointsGain = (
  { total, firstOwner, holding }: Pick<CardCollectionMetadataRecord, 'total' | 'firstOwner' | 'holding'>,
  highestOwnedScore: number,
): number => Math.max(total - highestOwnedScore - firstOwner - holding, 0);

/** Returns the progress within a bonus level, from 0 to 1. Levels start at 0. */
export const getCollectionProgressForLvl = (
  level: number,
  { bonus = 0, progress = 0 }: Pick<CollectionDetailRecord, 'bonus' | 'progress'>,
): number => {
  if (level === bonus) return progress / 100;
  return level < bonus ? 1 : 0;
};

const SCARCITY_ORDER = [
  UppercaseScarcities.Common,
  UppercaseScarcities.CustomSeries,
  UppercaseScarcities.Limited,
  UppercaseScarcities.Rare,
  UppercaseScarcities.SuperRare,
  UppercaseScarcities.Unique,
];
export const countCollectionsByScarcity = (collections: readonly CollectionRecord[]) =>
  SCARCITY_ORDER.map((scarcity) => ({
    scarcity,
    count: collections.filter((collection) => collection.scarcity === scarcity).length,
  }));
