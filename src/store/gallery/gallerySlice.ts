import { createEntityAdapter, createSlice, type EntityState, type PayloadAction } from '@reduxjs/toolkit';
import { Currencies } from '@/constants/currencies';
import { GALLERY_DEFAULT_CARDS_BY_LINE } from '@/constants/gallery';
import type { TradableUppercaseScarcities } from '@/constants/scarcities';
import { OverviewListSortId } from '@/constants/sortOrders';
import { Sports } from '@/constants/sports';
import type {
  GalleryCardRecord,
  GalleryCardsFiltersRecord,
  RosterPriceFiltersRecord,
  RosterPriceRecord,
  TransactionFiltersRecord,
  TransactionRecord,
} from '@/records/gallery';
import { newList, type ListState } from '@/store/lists/listState';
import type { SCARCITY_SERIES, SPORT_SERIES } from '@/utils/rosterGraph';
import { galleryCards } from './cards';
import { rosterPrice } from './rosterPrice';
import { transactions } from './transactions';

/** What the manager has chosen in a gallery, and the lists that he has open there. */
export interface GalleryRecord {
  id: string;
  managerSlug: string;
  cards: ListState<GalleryCardsFiltersRecord, GalleryCardRecord>;
  /** The cards stand side by side as pictures alone. */
  gridMode: boolean;
  gridCardsByLine: number;
  rosterPrice: ListState<RosterPriceFiltersRecord, RosterPriceRecord>;
  rosterCurrency: Currencies;
  rosterGraph: {
    type: 'scarcity' | 'sport';
    scarcity: keyof typeof SCARCITY_SERIES | 'all';
    sport: keyof typeof SPORT_SERIES | 'all';
  };
  transactions: ListState<TransactionFiltersRecord, TransactionRecord>;
  /** Which lineups the hall of fame shows. Without a scarcity it is the manager's favourite one. */
  hallOfFame: { sport: Sports; scarcity: TradableUppercaseScarcities | null; order: OverviewListSortId };
}
type State = EntityState<GalleryRecord, string>;

const newGallery = {
  cards: newList<GalleryCardsFiltersRecord, GalleryCardRecord>(galleryCards.defaults),
  gridMode: false,
  gridCardsByLine: GALLERY_DEFAULT_CARDS_BY_LINE,
  rosterPrice: newList<RosterPriceFiltersRecord, RosterPriceRecord>(rosterPrice.defaults),
  rosterCurrency: Currencies.eth,
  rosterGraph: { type: 'scarcity', scarcity: 'all', sport: Sports.VexaloFootball },
  transactions: newList<TransactionFiltersRecord, TransactionRecord>(transactions.defaults),
  hallOfFame: { sport: Sports.VexaloFootball, scarcity: null, order: OverviewListSortId.BY_POINTS },
} satisfies Partial<GalleryRecord>;

const galleryAdapter = createEntityAdapter<GalleryRecord>();

/** The galleries that are open. What comes for another one is passed over. */
export const gallerySlice = createSlice({
  name: 'gallery',
  initialState: galleryAdapter.getInitialState(),
  reducers: {
    openGallery: (state, { payload }: PayloadAction<Pick<GalleryRecord, 'id' | 'managerSlug'>>) => {
      galleryAdapter.setOne(state, { ...newGallery, ...payload });
    },
    setGallery: (state, { payload: { id, ...changes } }: PayloadAction<{ id: string } & Partial<GalleryRecord>>) => {
      galleryAdapter.updateOne(state, { id, changes });
    },
    closeGallery: galleryAdapter.removeOne,
  },
  extraReducers: (listen) => {
    galleryCards.listen(listen, (state: State, id) => state.entities[id]?.cards);
    rosterPrice.listen(listen, (state: State, id) => state.entities[id]?.rosterPrice);
    transactions.listen(listen, (state: State, id) => state.entities[id]?.transactions);
  },
});
export const { openGallery, setGallery, closeGallery } = gallerySlice.actions;
