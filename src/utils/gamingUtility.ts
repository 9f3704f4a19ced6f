import { GamingUtilityListSortId } from '@/constants/sortOrders';
import type { GamingUtilityRecord } from '@/records/gallery';
import { matchesSearch } from './foldAccents';

const SORT_FIELDS = {
  [GamingUtilityListSortId.PICK]: 'ratio',
  [GamingUtilityListSortId.PICK_WHEN_PLAY]: 'picked_played_ratio',
  [GamingUtilityListSortId.PICK_WHEN_START]: 'picked_started_ratio',
  [GamingUtilityListSortId.CARDS_WON]: 'won_cards',
  [GamingUtilityListSortId.ETH_WON]: 'won_eth',
  [GamingUtilityListSortId.TOTAL_WON]: 'total_eth_won',
} as const;

interface GamingUtilityFilters {
  footballPositions: readonly string[];
  scarcities: readonly string[];
  sortId: GamingUtilityListSortId;
  search: string;
}

/** Returns the cards that match the filters and the search, sorted by the selected value from high to low. */
export const getFilteredGamingUtilityCards = (
  cards: readonly GamingUtilityRecord[],
  { footballPositions, scarcities, sortId, search }: GamingUtilityFilters,
): GamingUtilityRecord[] => {
  const sortField = SORT_FIELDS[sortId];
  return cards
    .filter(
      ({ card, player }) =>
        (!footballPositions.length || footballPositions.includes(card.Position ?? '')) &&
        (!scarcities.length || scarcities.includes(card.Scarcity)) &&
        matchesSearch(search, player.MatchName, player.DisplayName),
    )
    .sort((a, b) => (b[sortField] ?? 0) - (a[sortField] ?? 0));
};
