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
import { newList, type ListState } from '@/store/lists/listState';
import type { RootState } from '@/store/store';
import { selectMainCurrency } from '@/store/user/selectors';
import { galleryCards } from './cards';
import { injuries } from './injuries';
import { cardsOnSale } from './onSale';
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
  /** In which the roster's prices are shown; null for the main currency. */
  roasterPriceCurrencyFilters: Currencies | null;
  onSale: ListState<OnSaleFiltersRecord, OnSaleCardRecord>;
  injuries: ListState<InjuriesFiltersRecord, GalleryInjuryRecord>;
  transactions: ListState<TransactionFiltersRecord, TransactionRecord>;
  /** Which lineups the hall of fame shows. Without a scarcity it is the manager's favourite one. */
  managerInfoFilters: { sport: Sports; scarcity: TradableUppercaseScarcities | null; order: OverviewListSortId };
  /** Of his money. Without a currency it is the manager's main one. */
  managerStatsFilters: ManagerStatsFiltersRecord;
}
type State = EntityState<GalleryRecord, string>;

export interface ManagerStatsFiltersRecord {
  sports: Sports;
  currency: Currencies | null;
}

/** How a gallery begins. */
export const initialGalleryState = {
  cards: newList<GalleryCardsFiltersRecord, GalleryCardRecord>(galleryCards.defaults),
  gridMode: false,
  gridCardsByLine: GALLERY_DEFAULT_CARDS_BY_LINE,
  rosterPrice: newList<RosterPriceFiltersRecord, RosterPriceRecord>(rosterPrice.defaults),
  roasterPriceCurrencyFilters: null,
  onSale: newList<OnSaleFiltersRecord, OnSaleCardRecord>(cardsOnSale.defaults),
  injuries: newList<InjuriesFiltersRecord, GalleryInjuryRecord>(injuries.defaults),
  transactions: newList<TransactionFiltersRecord, TransactionRecord>(transactions.defaults),
  managerInfoFilters: { sport: Sports.VexaloFootball, scarcity: null, order: OverviewListSortId.BY_POINTS },
  managerStatsFilters: { sports: Sports.VexaloFootball, currency: null },
} satisfies Partial<GalleryRecord>;

export const galleryAdapter = createEntityAdapter<GalleryRecord>();

type ChangeOf<Changes> = PayloadAction<{ id: string } & Changes>;
/** Sets one field of a gallery. */
const setting =
  <Field extends keyof GalleryRecord>() =>
  (state: State, { payload: { id, ...changes } }: ChangeOf<Pick<GalleryRecord, Field>>) => {
    galleryAdapter.updateOne(state, { id, changes: changes as Partial<GalleryRecord> });
  };
type ListName = 'cards' | 'injuries' | 'onSale' | 'rosterPrice' | 'transactions';
/** For a tab that closes: its filters stay. */
const emptying =
  (list: ListName) =>
  (state: State, { payload: { id } }: ChangeOf<object>) => {
    const gallery = state.entities[id];
    if (gallery) Object.assign(gallery[list], { rows: [], given: 0, shown: 0, loading: true });
  };

/** The galleries that are open. What comes for another one is passed over. */
export const gallerySlice = createSlice({
  name: 'gallery',
  initialState: galleryAdapter.getInitialState(),
  reducers: {
    /** A new gallery begins with what is not given. */
    upsertGallery: (state, { payload }: ChangeOf<Partial<GalleryRecord>>) => {
      const before = state.entities[payload.id] ?? { ...initialGalleryState, managerSlug: '' };
      galleryAdapter.setOne(state, { ...before, ...payload });
    },
    resetGalleryState: galleryAdapter.removeAll,

    setGalleryCardsGridMode: setting<'gridMode'>(),
    setGalleryCardsGridCardsByLine: setting<'gridCardsByLine'>(),
    setCurrencyToRoasterPriceFilters: (state, { payload }: ChangeOf<{ currency: Currencies }>) => {
      const { id, currency: roasterPriceCurrencyFilters } = payload;
      galleryAdapter.updateOne(state, { id, changes: { roasterPriceCurrencyFilters } });
    },
    setGalleryHallOfFameFilters: (
      state,
      { payload: { id, filters } }: ChangeOf<{ filters: Partial<GalleryRecord['managerInfoFilters']> }>,
    ) => void Object.assign(state.entities[id]?.managerInfoFilters ?? {}, filters),
    setManagerStatsFilters: (
      state,
      { payload: { id, filters } }: ChangeOf<{ filters: Partial<ManagerStatsFiltersRecord> }>,
    ) => void Object.assign(state.entities[id]?.managerStatsFilters ?? {}, filters),

    resetCardsState: emptying('cards'),
    /** The next visit begins in the main currency again. */
    resetRoasterPriceState: (state, action: ChangeOf<object>) => {
      emptying('rosterPrice')(state, action);
      galleryAdapter.updateOne(state, { id: action.payload.id, changes: { roasterPriceCurrencyFilters: null } });
    },
    resetOnSaleState: emptying('onSale'),
    resetInjuriesState: emptying('injuries'),
    resetTransactionsState: emptying('transactions'),
  },
  extraReducers: (listen) => {
    galleryCards.listen(listen, (state: State, id) => state.entities[id]?.cards);
    rosterPrice.listen(listen, (state: State, id) => state.entities[id]?.rosterPrice);
    cardsOnSale.listen(listen, (state: State, id) => state.entities[id]?.onSale);
    injuries.listen(listen, (state: State, id) => state.entities[id]?.injuries);
    transactions.listen(listen, (state: State, id) => state.entities[id]?.transactions);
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

const galleryOf = (state: RootState, id: string): GalleryRecord | undefined => state.gallery.entities[id];
export const selectGalleryManagerSlug = (state: RootState, id: string) => galleryOf(state, id)?.managerSlug ?? '';
export const selectGalleryCardsIsGridMode = (state: RootState, id: string) => !!galleryOf(state, id)?.gridMode;
export const selectGalleryCardsGridCardsByLine = (state: RootState, id: string) =>
  galleryOf(state, id)?.gridCardsByLine || GALLERY_DEFAULT_CARDS_BY_LINE;
export const selectGalleryHallOfFameFilters = (state: RootState, id: string) =>
  galleryOf(state, id)?.managerInfoFilters ?? initialGalleryState.managerInfoFilters;
const statsFiltersOf = (state: RootState, id: string) =>
  galleryOf(state, id)?.managerStatsFilters ?? initialGalleryState.managerStatsFilters;
export const selectManagerStatsSport = (state: RootState, id: string) => statsFiltersOf(state, id).sports;
export const selectManagerStatsCurrencyFilters = (state: RootState, id: string) =>
  statsFiltersOf(state, id).currency ?? selectMainCurrency(state);
