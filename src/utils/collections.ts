import { CardsSortOrder, CollectionsSortOrder } from '@/constants/gallery';
import { PlayerPositionsOptions } from '@/constants/positions';
import { UppercaseScarcities } from '@/constants/scarcities';
import { ONE_DAY_AS_MS } from '@/constants/time';
import type {
  CardCollectionMetadataRecord,
  CollectionDetailRecord,
  CollectionEntryRecord,
  CollectionRecord,
} from '@/records/gallery';
import { asList } from './asList';
import { entriesWith } from './entriesWith';
import { isNamed } from './foldAccents';
import { compareTexts } from './sorting';

/** One text for what makes a collection: "arsenal-londonRARE2026". */
export const getCollectionId = (teamId: string, scarcity: string, season: number): string =>
  `${teamId}${scarcity}${season}`;

type Compare = (a: CollectionRecord, b: CollectionRecord) => number;
const highestBonus: Compare = (a, b) => b.bonus - a.bonus;
const ORDERS: Record<CollectionsSortOrder, Compare> = {
  [CollectionsSortOrder.BonusDesc]: (a, b) => highestBonus(a, b) || b.totalScore - a.totalScore,
  [CollectionsSortOrder.BonusAsc]: (a, b) => highestBonus(b, a) || a.totalScore - b.totalScore,
  [CollectionsSortOrder.Scarcity]: (a, b) => compareTexts(a.scarcity, b.scarcity) || highestBonus(a, b),
  [CollectionsSortOrder.Season]: (a, b) => b.season - a.season || highestBonus(a, b),
};

interface CollectionsChoice {
  sortKey: CollectionsSortOrder;
  searchByNameEnabled: boolean;
  searchInput: string;
  leagues: readonly string[];
  scarcities: readonly string[];
  seasons: readonly string[];
}

const isAmong = (chosen: readonly string[], value?: string) =>
  !chosen.length || chosen[0] === 'all' || chosen.includes(value ?? '');

/** Those that pass the manager's filters and his search, in his order. */
export const getShownCollections = (
  collections: readonly CollectionRecord[] | undefined,
  { sortKey, searchByNameEnabled, searchInput, leagues, scarcities, seasons }: CollectionsChoice,
): CollectionRecord[] => {
  const search = searchByNameEnabled ? searchInput : '';
  return asList(collections)
    .filter(
      ({ team, scarcity, season }) =>
        isAmong(leagues, team?.League) &&
        isAmong(scarcities, scarcity) &&
        isAmong(seasons, String(season)) &&
        isNamed(search, team?.DisplayName, team?.Code),
    )
    .sort(ORDERS[sortKey]);
};

const LISTS = {
  [PlayerPositionsOptions.All]: 'allCards',
  [PlayerPositionsOptions.Goalkeeper]: 'goalkeepers',
  [PlayerPositionsOptions.Defender]: 'defenders',
  [PlayerPositionsOptions.Midfielder]: 'midfielders',
  [PlayerPositionsOptions.Forward]: 'forwards',
} as const;

/** The players of a collection, at one position or all. By power they stand as the server has them. */
export const getCollectionCards = (
  detail: CollectionDetailRecord | undefined,
  position: PlayerPositionsOptions,
  order: CardsSortOrder,
): readonly CollectionEntryRecord[] => {
  const entries = entriesWith(asList(detail?.[LISTS[position]]), 'placeholderCard');
  if (order === CardsSortOrder.Position) return entries.sort((a, b) => compareTexts(a.position, b.position));
  return order === CardsSortOrder.ShirtNumber ? entries.sort((a, b) => a.shirtNumber - b.shirtNumber) : entries;
};

const NOTHING_COUNTS: CardCollectionMetadataRecord = {
  owner: 0,
  holding: 0,
  firstOwner: 0,
  specialEdition: 0,
  firstSerialNumber: 0,
  shirtMatchingSerialNumber: 0,
  total: 0,
};
/** What a card counts for; what nobody tells of it counts nothing. */
export const getCardPoints = (metadata?: CardCollectionMetadataRecord): CardCollectionMetadataRecord => ({
  ...NOTHING_COUNTS,
  ...metadata,
});

const HELD_DAYS = 90;
/** In how many days a card will have been held for long enough; 0 where it has, or where nobody knows. */
export const getDaysBeforeBonus = (heldSince: string | null | undefined, now: number): number =>
  Math.max(HELD_DAYS - Math.floor((now - Date.parse(heldSince ?? '')) / ONE_DAY_AS_MS), 0) || 0;

/** What a card would add: of each player the best card counts, and a new owner begins without the points for keeping it. */
export const getCollectionGain = (
  { total, firstOwner, holding }: Pick<CardCollectionMetadataRecord, 'total' | 'firstOwner' | 'holding'>,
  highestOwnedScore: number,
): number => Math.max(total - highestOwnedScore - firstOwner - holding, 0);

/** How far a level is filled, from 0 to 1. Levels count from 0 here. */
export const getCollectionProgressForLvl = (
  level: number,
  { bonus, progress }: Pick<CollectionDetailRecord, 'bonus' | 'progress'>,
): number => {
  if (level === bonus) return progress / 100;
  return level < bonus ? 1 : 0;
};

const SCARCITIES_ORDER = [
  UppercaseScarcities.Common,
  UppercaseScarcities.CustomSeries,
  UppercaseScarcities.Limited,
  UppercaseScarcities.Rare,
  UppercaseScarcities.SuperRare,
  UppercaseScarcities.Unique,
];
export const countCollectionsByScarcity = (collections: readonly CollectionRecord[]) =>
  SCARCITIES_ORDER.map((scarcity) => ({
    scarcity,
    count: collections.filter((collection) => collection.scarcity === scarcity).length,
  }));
