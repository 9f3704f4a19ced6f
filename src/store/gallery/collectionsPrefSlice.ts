import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { CardsSortOrder, CollectionsSortOrder } from '@/constants/gallery';
import { PlayerPositionsOptions } from '@/constants/positions';
import { createFieldSetter } from '@/store/createFieldSetter';

/**
 * Sort order, search and filters of the user's collections. A filter that is empty or contains "all" doesn't restrict
 * anything.
 */
export interface CollectionsPreferences {
  sortKey: CollectionsSortOrder;
  searchByNameEnabled: boolean;
  /** Kept while the search is closed, but not applied. */
  searchInput: string;
  /** League names. */
  leagues: string[];
  scarcities: string[];
  seasons: string[];
  // Settings for the cards within a collection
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

const setField = createFieldSetter<CollectionsPreferences>();

export const collectionsPrefSlice = createSlice({
  name: 'collectionsPref',
  initialState,
  reducers: {
    setSortKey: setField('sortKey'),
    setSearchByNameEnabled: setField('searchByNameEnabled'),
    setSearchInputValue: setField('searchInput'),
    setCardsPositionFilter: setField('cardsPositionFilter'),
    setCardsSortOrder: setField('cardsSortOrder'),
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
