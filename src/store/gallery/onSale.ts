import { createSelector } from '@reduxjs/toolkit';
import { GET_GALLERY_GAMING_ON_SALE_ENDPOINT } from '@/api/endpoints';
import { GALLERY_CARDS_BATCH_SIZE } from '@/constants/gallery';
import { Sports } from '@/constants/sports';
import type { CardsOnSaleRecord, OnSaleCardRecord, OnSaleFiltersRecord } from '@/records/gallery';
import { filteredList, type FilteredList } from '@/store/lists/filteredList';
import type { RootState } from '@/store/store';
import { asList } from '@/utils/asList';
import { entriesWith } from '@/utils/entriesWith';
import * as types from './operationTypes';

export const DEFAULT_ON_SALE_FILTERS: OnSaleFiltersRecord = { sport: Sports.VexaloFootball };

/** The cards that a manager offers for sale. They come whole, of all sports. */
export const cardsOnSale: FilteredList<OnSaleFiltersRecord, OnSaleCardRecord, types.AskedOnSale> = filteredList({
  name: 'onSale',
  kept: { by: 'id', find: (state, id) => state.gallery.entities[id]?.onSale },
  filters: DEFAULT_ON_SALE_FILTERS,
  first: types.getGalleryOnSale,
  keepsRows: true,
  onChange: 'wait',
  batchSize: GALLERY_CARDS_BATCH_SIZE,
  request: (_, __, { address }) => ({
    endpoint: `${GET_GALLERY_GAMING_ON_SALE_ENDPOINT}/${encodeURIComponent(address)}`,
  }),
  answer: ({ offers }: CardsOnSaleRecord) => ({ offers: entriesWith(asList(offers), 'card', 'player') }),
  rows: ({ offers }) => offers,
  idOf: ({ card }) => card.TokenId,
});
export const { loadFirst: getGalleryOnSale } = cardsOnSale;

const selectOnSale = (state: RootState, id: string) => cardsOnSale.of(id).select(state);
export const selectOnSaleSport = (state: RootState, id: string) => selectOnSale(state, id).filters.sport;
export const selectFilteredOnSaleCards = createSelector(
  [(state: RootState, id: string) => selectOnSale(state, id).rows, selectOnSaleSport],
  (cards, sport) => (sport === Sports.All ? cards : cards.filter(({ player }) => player.Sport === sport)),
);
export const selectCardsToDisplay = createSelector(
  [selectFilteredOnSaleCards, (state: RootState, id: string) => selectOnSale(state, id).shown],
  (cards, shown) => cards.slice(0, shown),
);
