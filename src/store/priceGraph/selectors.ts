import { createSelector } from '@reduxjs/toolkit';
import { CardSeasonTypes } from '@/constants/cards';
import { getSelectedSeasonsLabel } from '@/i18n/filterLabels';
import type { PriceGraphSeriesRecord } from '@/records/priceGraph';
import { selectAllFootballSeasonsWithClassic } from '@/store/leagues/selectors';
import type { RootState } from '@/store/store';
import { selectFavoriteScarcity, selectLocale, selectMainCurrency } from '@/store/user/selectors';
import {
  getEffectiveStartDate,
  getFilteredPriceGraphData,
  getFormattedValuationHistoryData,
  getRangeInMilliseconds,
  isOfKind,
} from '@/utils/priceGraph';

// `id` is the key of the page that the graph stands on. Before it is set up, each gives what a new graph would show.

const NONE: string[] = [];
const NO_SERIES: PriceGraphSeriesRecord[] = [];
const selectGraph = (state: RootState, id: string) => state.priceGraph.entities[id];

export const selectPriceGraphTimeFrame = (state: RootState, id: string) =>
  selectGraph(state, id)?.priceGraphTimeFrame ?? null;
export const selectPriceGraphScarcity = (state: RootState, id: string) =>
  selectGraph(state, id)?.scarcity || selectFavoriteScarcity(state);
export const selectPriceGraphCurrency = (state: RootState, id: string) =>
  selectGraph(state, id)?.currency || selectMainCurrency(state);
export const selectPriceGraphCardSeasonType = (state: RootState, id: string) =>
  selectGraph(state, id)?.cardSeasonType || CardSeasonTypes.All;
export const selectPriceGraphShowDirectOffers = (state: RootState, id: string) =>
  selectGraph(state, id)?.priceGraphShowDirectOffers ?? false;
export const selectPriceGraphShowExpiredListings = (state: RootState, id: string) =>
  selectGraph(state, id)?.priceGraphShowExpiredListings ?? false;
export const selectPriceGraphLoading = (state: RootState, id: string) => selectGraph(state, id)?.loading ?? true;
export const selectPriceGraphHasFailed = (state: RootState, id: string) => selectGraph(state, id)?.hasFailed ?? false;
export const selectPriceGraphPlayerName = (state: RootState, id: string) => selectGraph(state, id)?.playerName;
export const selectPriceGraphDataFloorPrice = (state: RootState, id: string) => selectGraph(state, id)?.floor ?? 0;
export const selectPriceGraphSeasons = (state: RootState, id: string) => selectGraph(state, id)?.seasons ?? NONE;
export const selectPriceGraphPlayerPositions = (state: RootState, id: string) =>
  selectGraph(state, id)?.positions ?? NONE;
export const selectPriceGraphEndDate = (state: RootState, id: string) =>
  selectGraph(state, id)?.priceGraphEndDate ?? '';

const selectSeries = (state: RootState, id: string) => selectGraph(state, id)?.priceGraphData ?? NO_SERIES;
const selectStoredStart = (state: RootState, id: string) => selectGraph(state, id)?.priceGraphStartDate ?? '';
/** Where the graph begins: not before there is anything to know. */
export const selectPriceGraphStartDate = createSelector([selectStoredStart, selectSeries], getEffectiveStartDate);
export const selectPriceGraphRange = createSelector(
  [selectPriceGraphStartDate, selectPriceGraphEndDate],
  getRangeInMilliseconds,
);

/** What is drawn. The list stays the same, ids and all, until its input changes. */
export const selectPriceGraphFilteredData = createSelector(
  [
    selectSeries,
    selectPriceGraphShowDirectOffers,
    selectPriceGraphShowExpiredListings,
    selectPriceGraphStartDate,
    selectPriceGraphEndDate,
  ],
  getFilteredPriceGraphData,
);

/** The place of the selected transaction in that list, which may have become shorter; -1 for none. */
export const selectPriceGraphTooltipCorrectedIndex = (state: RootState, id: string): number => {
  const { priceGraphTooltipIndex: index, loading } = selectGraph(state, id) ?? {};
  const { length } = selectPriceGraphFilteredData(state, id);
  if (index === undefined || loading || !length) return -1;
  return index === -1 ? length - 1 : index;
};

const historyOf = (split: CardSeasonTypes) =>
  createSelector(
    [
      (state: RootState, id: string) => selectGraph(state, id)?.histories.find((one) => one.split === split)?.data,
      selectPriceGraphStartDate,
      selectPriceGraphEndDate,
    ],
    getFormattedValuationHistoryData,
  );
export const selectPriceGraphValuationHistoryDataClassic = historyOf(CardSeasonTypes.Classic);
export const selectPriceGraphValuationHistoryDataInSeason = historyOf(CardSeasonTypes.InSeason);

/** Whether any transaction of a kind came, also outside the shown time. */
const has = (kind: Parameters<typeof isOfKind>[1]) => (state: RootState, id: string) =>
  selectSeries(state, id).some((series) => isOfKind(series.id, kind) && !!series.data?.length);
export const selectPriceGraphHasSales = has('Your sales');
export const selectPriceGraphHasPurchases = has('Your purchases');
export const selectPriceGraphHasInstantBuy = has('Instant buys');

export const selectPriceGraphSeasonsLabel = createSelector(
  [selectPriceGraphSeasons, selectAllFootballSeasonsWithClassic, selectLocale],
  // "all" marks a whole list, and has no name.
  (seasons, items) =>
    getSelectedSeasonsLabel(
      seasons.filter((season) => season !== 'all'),
      items,
    ),
);
export const selectAllPriceGraphSeasonsEnabled = (state: RootState, id: string) =>
  selectPriceGraphSeasons(state, id).includes('all');
