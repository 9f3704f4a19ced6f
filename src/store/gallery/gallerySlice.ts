import { createEntityAdapter, createSlice, type EntityState, type PayloadAction } from '@reduxjs/toolkit';
import type { Currencies } from '@/constants/currencies';
import { GALLERY_DEFAULT_CARDS_BY_LINE } from '@/constants/gallery';
import type { TradableUppercaseScarcities } from '@/constants/scarcities';
import { OverviewListSortId } from '@/constants/sortOrders';
import { Sports } from '@/constants/sports';
import type {
  GalleryCardRecord,
  GalleryCardsFiltersRecord,
  GalleryInjuryRecord,
  InjuriesFiltersRecord,
  OnSaleCardRecord,
  OnSaleFiltersRecord,
  RosterPriceFiltersRecord,
  RosterPriceRecord,
  TransactionFiltersRecord,
  TransactionRecord,
} from '@/records/gallery';
import { createListState, type ListState } from '@/store/lists/listState';
import type { RootState } from '@/store/store';
import { selectMainCurrency } from '@/store/user/selectors';
import { galleryCards } from './cards';
import { injuries } from './injuries';
import { cardsOnSale } from './onSale';
import { rosterPrices } from './rosterPrice';
import { transactions } from './transactions';

/** Settings, filters and lists of one gallery. */
export interface GalleryRecord {
  id: string;
  managerSlug: string;
  cards: ListState<GalleryCardsFiltersRecord, GalleryCardRecord>;
  /** Whether cards are shown as a grid of pictures. */
  gridMode: boolean;
  gridCardsByLine: number;
  rosterPrice: ListState<RosterPriceFiltersRecord, RosterPriceRecord>;
  /** Currency of the roster's prices, or `null` for the user's main currency. */
  roasterPriceCurrencyFilters: Currencies | null;
  onSale: ListState<OnSaleFiltersRecord, OnSaleCardRecord>;
  injuries: ListState<InjuriesFiltersRecord, GalleryInjuryRecord>;
  transactions: ListState<TransactionFiltersRecord, TransactionRecord>;
  /** Filters for the lineups in the hall of fame. Without a scarcity, the user's favorite one is used. */
  managerInfoFilters: { sport: Sports; scarcity: TradableUppercaseScarcities | null; order: OverviewListSortId };
  /** Filters of the financial stats. Without a currency, the user's main one is used. */
  managerStatsFilters: ManagerStatsFiltersRecord;
}
type GalleryState = EntityState<GalleryRecord, string>;

export interface ManagerStatsFiltersRecord {
  sports: Sports;
  currency: Currencies | null;
}

export const initialGalleryState = {
  cards: createListState<GalleryCardsFiltersRecord, GalleryCardRecord>(galleryCards.defaults),
  gridMode: false,
  gridCardsByLine: GALLERY_DEFAULT_CARDS_BY_LINE,
  rosterPrice: createListState<RosterPriceFiltersRecord, RosterPriceRecord>(rosterPrices.defaults),
  roasterPriceCurrencyFilters: null,
  onSale: createListState<OnSaleFiltersRecord, OnSaleCardRecord>(cardsOnSale.defaults),
  injuries: createListState<InjuriesFiltersRecord, GalleryInjuryRecord>(injuries.defaults),
  transactions: createListState<TransactionFiltersRecord, TransactionRecord>(transactions.defaults),
  managerInfoFilters: { sport: Sports.VexaloFootball, scarcity: null, order: OverviewListSortId.BY_POINTS },
  managerStatsFilters: { sports: Sports.VexaloFootball, currency: null },
} satisfies Partial<GalleryRecord>;

export const galleryAdapter = createEntityAdapter<GalleryRecord>();

type GalleryAction<Changes> = PayloadAction<{ id: string } & Changes>;
const createGalleryFieldSetter =
  <Field extends keyof GalleryRecord>() =>
  (state: GalleryState, { payload: { id, ...changes } }: GalleryAction<Pick<GalleryRecord, Field>>) => {
    galleryAdapter.updateOne(state, { id, changes: changes as Partial<GalleryRecord> });
  };
type GalleryListName = 'cards' | 'injuries' | 'onSale' | 'rosterPrice' | 'transactions';
/** Creates a reducer that clears a list when its tab is closed, but keeps its filters. */
const createListReset =
  (listName: GalleryListName) =>
  (state: GalleryState, { payload: { id } }: GalleryAction<object>) => {
    const gallery = state.entities[id];
    if (gallery) Object.assign(gallery[listName], { rows: [], receivedCount: 0, shownCount: 0, loading: true });
  };

/** Open galleries. Responses for other galleries are ignored. */
export const gallerySlice = createSlice({
  name: 'gallery',
  initialState: galleryAdapter.getInitialState(),
  reducers: {
    /** Adds or updates a gallery. Omitted fields keep their current value, or the initial one in a new gallery. */
    upsertGallery: (state, { payload }: GalleryAction<Partial<GalleryRecord>>) => {
      const currentGallery = state.entities[payload.id] ?? { ...initialGalleryState, managerSlug: '' };
      galleryAdapter.setOne(state, { ...currentGallery, ...payload });
    },
    resetGalleryState: galleryAdapter.removeAll,

    setGalleryCardsGridMode: createGalleryFieldSetter<'gridMode'>(),
    setGalleryCardsGridCardsByLine: createGalleryFieldSetter<'gridCardsByLine'>(),
    setCurrencyToRoasterPriceFilters: (state, { payload }: GalleryAction<{ currency: Currencies }>) => {
      const { id, currency: roasterPriceCurrencyFilters } = payload;
      galleryAdapter.updateOne(state, { id, changes: { roasterPriceCurrencyFilters } });
    },
    setGalleryHallOfFameFilters: (
      state,
      { payload: { id, filters } }: GalleryAction<{ filters: Partial<GalleryRecord['managerInfoFilters']> }>,
    ) => void Object.assign(state.entities[id]?.managerInfoFilters ?? {}, filters),
    setManagerStatsFilters: (
      state,
      { payload: { id, filters } }: GalleryAction<{ filters: Partial<ManagerStatsFiltersRecord> }>,
    ) => void Object.assign(state.entities[id]?.managerStatsFilters ?? {}, filters),

    resetCardsState: createListReset('cards'),
    /** Clears the list and resets its currency to the user's main one. */
    resetRoasterPriceState: (state, action: GalleryAction<object>) => {
      createListReset('rosterPrice')(state, action);
      galleryAdapter.updateOne(state, { id: action.payload.id, changes: { roasterPriceCurrencyFilters: null } });
    },
    resetOnSaleState: createListReset('onSale'),
    resetInjuriesState: createListReset('injuries'),
    resetTransactionsState: createListReset('transactions'),
  },
  extraReducers: (builder) => {
    galleryCards.addReducers(builder, (state: GalleryState, id) => state.entities[id]?.cards);
    rosterPrices.addReducers(builder, (state: GalleryState, id) => state.entities[id]?.rosterPrice);
    cardsOnSale.addReducers(builder, (state: GalleryState, id) => state.entities[id]?.onSale);
    injuries.addReducers(builder, (state: GalleryState, id) => state.entities[id]?.injuries);
    transactions.addReducers(builder, (state: GalleryState, id) => state.entities[id]?.transactions);
  },
});
export const {
  upsertGallery,
  resetGalleryState,
  setGalleryCardsGridMode,
  setGalleryCardsGridCardsByLine,
  setCurrencyToRoasterPriceFilters,
  setGalleryHallOfFameFilters,
  setManagerStatsFilters,
  resetCardsState,
  resetRoasterPriceState,
  resetOnSaleState,
  resetInjuriesState,
  resetTransactionsState,
} = gallerySlice.actions;

const selectGallery = (state: RootState, id: string): GalleryRecord | undefined => state.gallery.entities[id];
export const selectGalleryManagerSlug = (state: RootState, id: string) => selectGallery(state, id)?.managerSlug ?? '';
export const selectGalleryCardsIsGridMode = (state: RootState, id: string) => !!selectGallery(state, id)?.gridMode;
export const selectGalleryCardsGridCardsByLine = (state: RootState, id: string) =>
  selectGallery(state, id)?.gridCardsByLine || GALLERY_DEFAULT_CARDS_BY_LINE;
export const selectGalleryHallOfFameFilters = (state: RootState, id: string) =>
  selectGallery(state, id)?.managerInfoFilters ?? initialGalleryState.managerInfoFilters;
const selectManagerStatsFilters = (state: RootState, id: string) =>
  selectGallery(state, id)?.managerStatsFilters ?? initialGalleryState.managerStatsFilters;
export const selectManagerStatsSport = (state: RootState, id: string) => selectManagerStatsFilters(state, id).sports;
export const selectManagerStatsCurrencyFilters = (state: RootState, id: string) =>
  selectManagerStatsFilters(state, id).currency ?? selectMainCurrency(state);
