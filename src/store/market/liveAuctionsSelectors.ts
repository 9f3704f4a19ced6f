import { createSelector } from '@reduxjs/toolkit';
import type { RootState } from '@/store/store';
import { DEFAULT_AUCTIONS_FILTERS } from './defaultFilters';
import {
  areModified,
  countActiveFilters,
  getChoiceSelectors,
  getFieldSelectors,
  getResultsNumber,
} from './filterSelectors';
import { getAuctionId } from './liveAuctionsSlice';
import { getDistinct } from './pageReducers';
import { getSportFields } from './sportFields';

export const selectMarketPageLiveAuctions = (state: RootState) => state.liveAuctions.liveAuctions;
export const selectUniqueLiveAuctions = createSelector([selectMarketPageLiveAuctions], (auctions) =>
  getDistinct(auctions, getAuctionId),
);
export const selectLiveAuctionsLoading = (state: RootState) => state.liveAuctions.loading;
export const selectLiveAuctionsHasFailed = (state: RootState) => state.liveAuctions.hasFailed;
export const selectLiveAuctionsIsLoadingMore = (state: RootState) => state.liveAuctions.isLoadingMore;
export const selectLiveAuctionsEndReached = (state: RootState) => state.liveAuctions.endReached;
export const selectLiveAuctionsTotalNumber = (state: RootState) => state.liveAuctions.totalAuctions;
export const selectLiveAuctionsHasTooMany = (state: RootState) => state.liveAuctions.hasTooMany;
export const selectLiveAuctionsResultsNumber = createSelector(
  [selectLiveAuctionsTotalNumber, selectLiveAuctionsHasTooMany],
  getResultsNumber,
);

export const selectLiveAuctionsFilters = (state: RootState) => state.liveAuctions.filters;
export const liveAuctionsFields = getFieldSelectors(selectLiveAuctionsFilters, DEFAULT_AUCTIONS_FILTERS);
export const {
  sport: selectMarketPageLiveAuctionsSport,
  averagePriceFilter: selectMarketPageLiveAuctionsAveragePriceFilter,
  averagePriceRange: selectMarketPageLiveAuctionsAveragePriceRange,
  bmpFilter: selectMarketPageLiveAuctionsBmpFilter,
  bmpRange: selectMarketPageLiveAuctionsBmpRange,
  currentPriceFilter: selectMarketPageLiveAuctionsCurrentPriceFilter,
  currentPriceRange: selectMarketPageLiveAuctionsCurrentPriceRange,
  localCurrency: selectMarketPageLiveAuctionsCurrency,
  ageRange: selectMarketPageLiveAuctionsAgeRange,
  u23Only: selectMarketPageLiveAuctionsU23Only,
  underMp: selectMarketPageLiveAuctionsUnderMarketPrice,
  underAverage: selectMarketPageLiveAuctionsUnderAveragePrice,
  leagues: selectMarketPageLiveAuctionsLeagues,
  scarcities: selectMarketPageLiveAuctionsScarcities,
  footballPositions: selectMarketPageLiveAuctionsFootballPositions,
  basketballPositions: selectMarketPageLiveAuctionsBasketballPositions,
  baseballPositions: selectMarketPageLiveAuctionsBaseballPositions,
  footballPlayingStatus: selectLiveAuctionsFootballPlayingStatus,
  basketballPlayingStatus: selectLiveAuctionsBasketballPlayingStatus,
  baseballPlayingStatus: selectLiveAuctionsBaseballPlayingStatus,
  footballTeams: selectMarketPageLiveAuctionsFootballTeams,
  basketballTeams: selectMarketPageLiveAuctionsBasketballTeams,
  baseballTeams: selectMarketPageLiveAuctionsBaseballTeams,
  competitionsEligible: selectLiveAuctionsEligibleCompetitions,
  watchlists: selectLiveAuctionsSelectedWatchlistsIds,
  gameweekFilterValue: selectMarketPageLiveAuctionsGameweekFilterValue,
  scoreFiltersL5: selectLiveAuctionsFiltersL5,
  scoreFiltersL15: selectLiveAuctionsFiltersL15,
  scoreFiltersL40: selectLiveAuctionsFiltersL40,
} = liveAuctionsFields;

export const {
  teamsSelected: selectLiveAuctionsTeamsSelected,
  allTeams: selectLiveAuctionsAllTeams,
  allTeamsEnabled: selectLiveAuctionsAllTeamsEnabled,
  teamsLabel: selectLiveAuctionsTeamsLabel,
  allLeaguesEnabled: selectLiveAuctionsAllLeaguesEnabled,
  leaguesLabel: selectLiveAuctionsLeaguesLabel,
  allEligibleCompetitions: selectLiveAuctionsAllEligibleCompetitions,
  allEligibleCompetitionsEnabled: selectLiveAuctionsAllEligibleCompetitionsEnabled,
  eligibleCompetitionsLabel: selectLiveAuctionEligibleCompetitionSubtitle,
  gameweekFilterLabel: selectMarketPageLiveAuctionsGameweekFilterLabel,
  scoreFiltersL5Enabled: selectLiveAuctionsFiltersL5Enabled,
  scoreFiltersL15Enabled: selectLiveAuctionsFiltersL15Enabled,
  scoreFiltersL40Enabled: selectLiveAuctionsFiltersL40Enabled,
} = getChoiceSelectors(selectLiveAuctionsFilters, liveAuctionsFields);

export const selectLiveAuctionsActiveFilters = createSelector([selectLiveAuctionsFilters], (filters) =>
  countActiveFilters(filters, filters[getSportFields(filters.sport).playingStatus].length > 0),
);

/** Empty while no preset is applied. */
export const selectLiveAuctionsSelectedPreset = (state: RootState) => state.liveAuctions.selectedPresetName;
export const selectLiveAuctionsSelectedPresetFilters = (state: RootState) => state.liveAuctions.presetFilters;
export const selectLiveAuctionsFiltersModified = createSelector(
  [selectLiveAuctionsFilters, selectLiveAuctionsSelectedPresetFilters],
  (filters, preset) => areModified(filters, preset ?? DEFAULT_AUCTIONS_FILTERS),
);
