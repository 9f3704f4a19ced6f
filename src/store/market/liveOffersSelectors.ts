import { createSelector } from '@reduxjs/toolkit';
import { getSelectedSeasonsLabel } from '@/i18n/filterLabels';
import { getLiveTransactionsSortOrders } from '@/i18n/liveTransactionsSortOrders';
import { selectAllFootballSeasonsWithClassic } from '@/store/leagues/selectors';
import type { RootState } from '@/store/store';
import { selectLocale } from '@/store/user/selectors';
import { DEFAULT_OFFERS_FILTERS } from './defaultFilters';
import {
  areModified,
  countActiveFilters,
  getChoiceSelectors,
  getFieldSelectors,
  getResultsNumber,
} from './filterSelectors';
import { getOfferId } from './liveOffersSlice';
import { getDistinct } from './pageReducers';
import { getOffersPlayingStatus } from './requestBodies';
import { getSportFields } from './sportFields';

export const selectMarketPageLiveOffers = (state: RootState) => state.liveOffers.liveOffers;
export const selectUniqueLiveOffers = createSelector([selectMarketPageLiveOffers], (offers) =>
  getDistinct(offers, getOfferId),
);
export const selectLiveOffersLoading = (state: RootState) => state.liveOffers.loading;
export const selectLiveOffersHasFailed = (state: RootState) => state.liveOffers.hasFailed;
export const selectLiveOffersIsLoadingMore = (state: RootState) => state.liveOffers.isLoadingMore;
export const selectLiveOffersEndReached = (state: RootState) => state.liveOffers.endReached;
export const selectLiveOffersTotalNumber = (state: RootState) => state.liveOffers.totalOffers;
export const selectLiveOffersHasTooMany = (state: RootState) => state.liveOffers.hasTooMany;
export const selectLiveOffersResultsNumber = createSelector(
  [selectLiveOffersTotalNumber, selectLiveOffersHasTooMany],
  getResultsNumber,
);

export const selectLiveOffersFilters = (state: RootState) => state.liveOffers.filters;
export const liveOffersFields = getFieldSelectors(selectLiveOffersFilters, DEFAULT_OFFERS_FILTERS);
export const {
  sport: selectMarketPageLiveOffersSport,
  averagePriceFilter: selectMarketPageLiveOffersAveragePriceFilter,
  averagePriceRange: selectMarketPageLiveOffersAveragePriceRange,
  bmpFilter: selectMarketPageLiveOffersBmpFilter,
  bmpRange: selectMarketPageLiveOffersBmpRange,
  currentPriceFilter: selectMarketPageLiveOffersCurrentPriceFilter,
  currentPriceRange: selectMarketPageLiveOffersCurrentPriceRange,
  localCurrency: selectMarketPageLiveOffersCurrency,
  ageRange: selectMarketPageLiveOffersAgeRange,
  u23Only: selectMarketPageLiveOffersU23Only,
  underMp: selectMarketPageLiveOffersUnderMarketPrice,
  underAverage: selectMarketPageLiveOffersUnderAveragePrice,
  leagues: selectMarketPageLiveOffersLeagues,
  scarcities: selectMarketPageLiveOffersScarcities,
  footballPositions: selectLiveOffersFootballPositions,
  basketballPositions: selectLiveOffersBasketballPositions,
  baseballPositions: selectLiveOffersBaseballPositions,
  footballPlayingStatus: selectLiveOffersFootballPlayingStatus,
  basketballPlayingStatus: selectLiveOffersBasketballPlayingStatus,
  footballTeams: selectMarketPageLiveOffersFootballTeams,
  basketballTeams: selectMarketPageLiveOffersBasketballTeams,
  baseballTeams: selectMarketPageLiveOffersBaseballTeams,
  competitionsEligible: selectLiveOffersEligibleCompetitions,
  watchlists: selectLiveOffersSelectedWatchlistsIds,
  gameweekFilterValue: selectMarketPageLiveOffersGameweekFilterValue,
  scoreFiltersL5: selectLiveOffersFiltersL5,
  scoreFiltersL15: selectLiveOffersFiltersL15,
  scoreFiltersL40: selectLiveOffersFiltersL40,
  order: selectMarketPageLiveOffersOrder,
  seasons: selectMarketPageLiveOffersSeasonsFilter,
} = liveOffersFields;

export const {
  teamsSelected: selectLiveOffersTeamsSelected,
  allTeams: selectLiveOffersAllTeams,
  allTeamsEnabled: selectLiveOffersAllTeamsEnabled,
  teamsLabel: selectLiveOffersTeamsLabel,
  allLeaguesEnabled: selectLiveOffersAllLeaguesEnabled,
  leaguesLabel: selectLiveOffersLeaguesLabel,
  allEligibleCompetitions: selectLiveOffersAllEligibleCompetitions,
  allEligibleCompetitionsEnabled: selectLiveOffersAllEligibleCompetitionsEnabled,
  eligibleCompetitionsLabel: selectLiveOffersEligibleCompetitionSubtitle,
  gameweekFilterLabel: selectMarketPageLiveOffersGameweekFilterLabel,
  scoreFiltersL5Enabled: selectLiveOffersFiltersL5Enabled,
  scoreFiltersL15Enabled: selectLiveOffersFiltersL15Enabled,
  scoreFiltersL40Enabled: selectLiveOffersFiltersL40Enabled,
} = getChoiceSelectors(selectLiveOffersFilters, liveOffersFields);

export const selectLiveOffersOrderLabel = createSelector(
  [selectMarketPageLiveOffersOrder, selectLocale],
  (order) => getLiveTransactionsSortOrders().find(({ value }) => value === order)?.name,
);
export const selectLiveOffersAllSeasonsEnabled = (state: RootState) =>
  selectMarketPageLiveOffersSeasonsFilter(state).length > 0;
export const selectLiveOffersSeasonsLabel = createSelector(
  [selectMarketPageLiveOffersSeasonsFilter, selectAllFootballSeasonsWithClassic],
  getSelectedSeasonsLabel,
);
export const selectLiveOffersPlayingStatus = (state: RootState) =>
  getOffersPlayingStatus(selectLiveOffersFilters(state));

export const selectLiveOffersActiveFilters = createSelector([selectLiveOffersFilters], (filters) => {
  // Baseball's own status is never chosen here, and the one that it shares with football counts for football alone.
  const [status = 'all'] = filters[getSportFields(filters.sport).playingStatus];
  return countActiveFilters(filters, status !== 'all', filters.seasons.length > 0);
});

/** Empty while no preset is applied. */
export const selectLiveOffersSelectedPreset = (state: RootState) => state.liveOffers.selectedPresetName;
export const selectLiveOffersSelectedPresetFilters = (state: RootState) => state.liveOffers.presetFilters;
export const selectLiveOffersFiltersModified = createSelector(
  [selectLiveOffersFilters, selectLiveOffersSelectedPresetFilters],
  (filters, preset) => areModified(filters, preset ?? DEFAULT_OFFERS_FILTERS),
);
