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
  isTransactionOfKind,
} from '@/utils/priceGraph';

// `id` is the route key of the player page that the graph belongs to. The selectors return default values until the
// graph has been set up.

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
const selectStoredStartDate = (state: RootState, id: string) => selectGraph(state, id)?.priceGraphStartDate ?? '';
/** The selected start date, or the latest `min_date` of the series if that is later. */
export const selectPriceGraphStartDate = createSelector([selectStoredStartDate, selectSeries], getEffectiveStartDate);
export const selectPriceGraphRange = createSelector(
  [selectPriceGraphStartDate, selectPriceGraphEndDate],
  getRangeInMilliseconds,
);

/**
 * The transactions that the graph shows. The list is memoized, because its points get new ids whenever it is
 * calculated.
 */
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

/**
 * Index of the selected transaction in the filtered data, or -1 for none. In the store, -1 stands for the latest
 * transaction instead.
 */
export const selectPriceGraphTooltipCorrectedIndex = (state: RootState, id: string): number => {
  const { priceGraphTooltipIndex: index, loading } = selectGraph(state, id) ?? {};
  const { length } = selectPriceGraphFilteredData(state, id);
  if (index === undefined || loading || !length) return -1;
  return index === -1 ? length - 1 : index;
};

const createValuationHistorySelector = (seasonType: CardSeasonTypes) =>
  createSelector(
    [
      (state: RootState, id: string) =>
        selectGraph(state, id)?.histories.find((history) => history.split === seasonType)?.data,
      selectPriceGraphStartDate,
      selectPriceGraphEndDate,
    ],
    getFormattedValuationHistoryData,
  );
export const selectPriceGraphValuationHistoryDataClassic = createValuationHistorySelector(CardSeasonTypes.Classic);
export const selectPriceGraphValuationHistoryDataInSeason = createValuationHistorySelector(CardSeasonTypes.InSeason);

/**
 * Creates a selector that returns whether the graph has any transactions of a kind, including those outside the shown
 * period.
 */
const createHasTransactionsSelector =
  (kind: Parameters<typeof isTransactionOfKind>[1]) => (state: RootState, id: string) =>
    selectSeries(state, id).some((series) => isTransactionOfKind(series.id, kind) && !!series.data?.length);
// The user's own sales and purchases, not those of other managers
export const selectPriceGraphHasSales = createHasTransactionsSelector('Your sales');
export const selectPriceGraphHasPurchases = createHasTransactionsSelector('Your purchases');
export const selectPriceGraphHasInstantBuy = createHasTransactionsSelector('Instant buys');

export const selectPriceGraphSeasonsLabel = createSelector(
  [selectPriceGraphSeasons, selectAllFootballSeasonsWithClassic, selectLocale],
  // "all" isn't a season, so it has no name to show.
  (seasons, seasonOptions) =>
    getSelectedSeasonsLabel(
      seasons.filter((season) => season !== 'all'),
      seasonOptions,
    ),
);
export const selectAllPriceGraphSeasonsEnabled = (state: RootState, id: string) =>
  selectPriceGraphSeasons(state, id).includes('all');
