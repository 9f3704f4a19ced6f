import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { CardsSortOrder, CollectionsSortOrder } from '@/constants/gallery';
import { PlayerPositionsOptions } from '@/constants/positions';
import { setterOf } from '@/store/setterOf';

/** How the manager looks at his collections. An empty list, and "all" in one, restrict nothing. */
export interface CollectionsPreferences {
  sortKey: CollectionsSortOrder;
  searchByNameEnabled: boolean;
  /** It stays when the search is closed, and filters nothing then. */
  searchInput: string;
  /** By name. */
  leagues: string[];
  scarcities: string[];
  seasons: string[];
  // Of the cards in a collection
  cardsPositionFilter: PlayerPositionsOptions;
  cardsSortOrder: CardsSortOrder;
}

const DEFAULT_COLLECTIONS_FILTERS = {
  leagues: [],
  scarcities: [],
  seasons: [],
} satisfies Partial<CollectionsPreferences>;

const initialState: CollectionsPreferences = {
  ...DEFAULT_COLLECTIONS_FILTERS,
  sortKey: CollectionsSortOrder.BonusDesc,
  searchByNameEnabled: false,
  searchInput: '',
  cardsPositionFilter: PlayerPositionsOptions.All,
  cardsSortOrder: CardsSortOrder.Power,
};

const set = setterOf<CollectionsPreferences>();

export const collectionsPrefSlice = createSlice({
  name: 'collectionsPref',
  initialState,
  reducers: {
    setSortKey: set('sortKey'),
    setSearchByNameEnabled: set('searchByNameEnabled'),
    setSearchInputValue: set('searchInput'),
    setCardsPositionFilter: set('cardsPositionFilter'),
    setCardsSortOrder: set('cardsSortOrder'),
    setCollectionsFilters: (
      state,
      { payload }: PayloadAction<Partial<Pick<CollectionsPreferences, 'leagues' | 'scarcities' | 'seasons'>>>,
    ) => ({ ...state, ...payload }),
    resetCollectionsFilters: (state) => ({ ...state, ...DEFAULT_COLLECTIONS_FILTERS }),
  },
});
export const {
  setSortKey,
  setSearchByNameEnabled,
  setSearchInputValue,
  setCardsPositionFilter,
  setCardsSortOrder,
  setCollectionsFilters,
  resetCollectionsFilters,
} = collectionsPrefSlice.actions;
