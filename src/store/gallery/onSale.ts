import { createSelector } from '@reduxjs/toolkit';
import { GET_GALLERY_GAMING_ON_SALE_ENDPOINT } from '@/api/endpoints';
import { GALLERY_CARDS_BATCH_SIZE } from '@/constants/gallery';
import { Sports } from '@/constants/sports';
import type { CardsOnSaleResponse, OnSaleCardRecord, OnSaleFiltersRecord } from '@/records/gallery';
import { createFilteredList, type FilteredList } from '@/store/lists/filteredList';
import type { RootState } from '@/store/store';
import { toArray } from '@/utils/toArray';
import { withFields } from '@/utils/withFields';
import * as types from './operationTypes';

export const DEFAULT_ON_SALE_FILTERS: OnSaleFiltersRecord = { sport: Sports.VexaloFootball };

/** Cards that a manager offers for sale. The server returns the cards of all sports at once. */
export const cardsOnSale: FilteredList<OnSaleFiltersRecord, OnSaleCardRecord, types.OnSaleRequest> = createFilteredList(
  {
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
    parseResponse: ({ offers }: CardsOnSaleResponse) => ({ offers: withFields(toArray(offers), 'card', 'player') }),
    getRows: ({ offers }) => offers,
    getRowId: ({ card }) => card.TokenId,
  },
);
export const { loadFirst: getGalleryOnSale } = cardsOnSale;

const selectOnSaleList = (state: RootState, id: string) => cardsOnSale.of(id).select(state);
export const selectOnSaleSport = (state: RootState, id: string) => selectOnSaleList(state, id).filters.sport;
export const selectFilteredOnSaleCards = createSelector(
  [(state: RootState, id: string) => selectOnSaleList(state, id).rows, selectOnSaleSport],
  (cards, sport) => (sport === Sports.All ? cards : cards.filter(({ player }) => player.Sport === sport)),
);
export const selectCardsToDisplay = createSelector(
  [selectFilteredOnSaleCards, (state: RootState, id: string) => selectOnSaleList(state, id).shownCount],
  (cards, shownCount) => cards.slice(0, shownCount),
);
