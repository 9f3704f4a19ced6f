import { createSelector } from '@reduxjs/toolkit';
import { Sports } from '@/constants/sports';
import { getSelectedLeaguesLabelFromStore, getSelectedSeasonsLabel } from '@/i18n/filterLabels';
import { selectAllFootballSeasonsWithClassic, selectLeagues } from '@/store/leagues/selectors';
import type { AppThunk, RootState } from '@/store/store';
import { selectLocale, selectVexaloSlug } from '@/store/user/selectors';
import { getShownCollections } from '@/utils/collections';
import { getNewValuesForListWithAll } from '@/utils/filters';
import { setCollectionsFilters } from './collectionsPrefSlice';
import { galleryApi } from './galleryApi';

/** Higher numbers are shown as "500+". */
const MAX_SHOWN_COUNT = 500;

export const selectCollectionsPreferences = (state: RootState) => state.collectionsPref;
const selectCollections = (state: RootState) =>
  galleryApi.endpoints.getCollections.select({ managerSlug: selectVexaloSlug(state) })(state).data;

/** Collections that match the filters and the search, in the selected order. */
export const selectSortedCollections = createSelector(
  [selectCollections, selectCollectionsPreferences],
  getShownCollections,
);
/** Number of collections that match the filters, or `undefined` until the collections are loaded. */
export const selectCollectionsTotalNumber = (state: RootState) => {
  if (!selectCollections(state)) return undefined;
  const { length } = selectSortedCollections(state);
  return length > MAX_SHOWN_COUNT ? `${MAX_SHOWN_COUNT}+` : length;
};
export const countCollectionsFilter = (state: RootState) => {
  const { leagues, scarcities, seasons } = selectCollectionsPreferences(state);
  return [leagues, scarcities, seasons].filter(({ length }) => length).length;
};

export const selectCollectionsLeagues = (state: RootState) => selectCollectionsPreferences(state).leagues;
export const selectCollectionsSeasons = (state: RootState) => selectCollectionsPreferences(state).seasons;
export const selectCollectionsScarcities = (state: RootState) => selectCollectionsPreferences(state).scarcities;

const selectFootballLeagues = (state: RootState) => selectLeagues(state, Sports.VexaloFootball);
// `selectLocale` makes the labels update when the language changes.
export const selectCollectionsLeaguesLabel = createSelector(
  [selectFootballLeagues, selectCollectionsLeagues, selectLocale],
  getSelectedLeaguesLabelFromStore,
);
export const selectCollectionsSeasonsLabel = createSelector(
  [selectCollectionsSeasons, selectAllFootballSeasonsWithClassic, selectLocale],
  getSelectedSeasonsLabel,
);

/** Adds or removes a value. Removing the last value selects "all". */
export const toggleCollectionsFilter =
  (field: 'leagues' | 'seasons', value: string): AppThunk<void> =>
  (dispatch, getState) => {
    const values = getNewValuesForListWithAll(selectCollectionsPreferences(getState())[field], value);
    dispatch(setCollectionsFilters({ [field]: values }));
  };
/** Clears the selection if any league is selected, otherwise selects all leagues by name. */
export const toggleCollectionsSelectAllLeagues = (): AppThunk<void> => (dispatch, getState) => {
  const state = getState();
  const leagues = selectCollectionsLeagues(state).length ? [] : selectFootballLeagues(state).map(({ name }) => name);
  dispatch(setCollectionsFilters({ leagues }));
};
