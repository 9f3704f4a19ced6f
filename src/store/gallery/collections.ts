import { createSelector } from '@reduxjs/toolkit';
import { Sports } from '@/constants/sports';
import { getSelectedLeaguesLabelFromStore, getSelectedSeasonsLabel } from '@/i18n/filterLabels';
import { selectAllFootballSeasonsWithClassic, selectLeagueItems } from '@/store/leagues/selectors';
import type { PlainOperation, RootState } from '@/store/store';
import { selectLocale, selectVexaloSlug } from '@/store/user/selectors';
import { getShownCollections } from '@/utils/collections';
import { getNewValuesForListWithAll } from '@/utils/filters';
import { setCollectionsFilters } from './collectionsPrefSlice';
import { galleryApi } from './galleryApi';

/** More are not counted. */
const MOST = 500;

export const selectCollectionsPreferences = (state: RootState) => state.collectionsPref;
const selectCollections = (state: RootState) =>
  galleryApi.endpoints.getCollections.select({ managerSlug: selectVexaloSlug(state) })(state).data;

/** Those that pass the filters and the search, in the chosen order. */
export const selectSortedCollections = createSelector(
  [selectCollections, selectCollectionsPreferences],
  getShownCollections,
);
/** Nothing until they are known. */
export const selectCollectionsTotalNumber = (state: RootState) => {
  if (!selectCollections(state)) return undefined;
  const { length } = selectSortedCollections(state);
  return length > MOST ? `${MOST}+` : length;
};
export const countCollectionsFilter = (state: RootState) => {
  const { leagues, scarcities, seasons } = selectCollectionsPreferences(state);
  return [leagues, scarcities, seasons].filter(({ length }) => length).length;
};

export const selectCollectionsLeagues = (state: RootState) => selectCollectionsPreferences(state).leagues;
export const selectCollectionsSeasons = (state: RootState) => selectCollectionsPreferences(state).seasons;
export const selectCollectionsScarcities = (state: RootState) => selectCollectionsPreferences(state).scarcities;

const selectFootballLeagues = (state: RootState) => selectLeagueItems(state, Sports.VexaloFootball);
// Their functions take the language from the app.
export const selectCollectionsLeaguesLabel = createSelector(
  [selectFootballLeagues, selectCollectionsLeagues, selectLocale],
  getSelectedLeaguesLabelFromStore,
);
export const selectCollectionsSeasonsLabel = createSelector(
  [selectCollectionsSeasons, selectAllFootballSeasonsWithClassic, selectLocale],
  getSelectedSeasonsLabel,
);

/** Pressing the last chosen value leaves "all". */
export const toggleCollectionsFilter =
  (field: 'leagues' | 'seasons', pressed: string): PlainOperation<void> =>
  (dispatch, getState) => {
    const values = getNewValuesForListWithAll(selectCollectionsPreferences(getState())[field], pressed);
    dispatch(setCollectionsFilters({ [field]: values }));
  };
/** All leagues by their names, or none where any is chosen. */
export const toggleCollectionsSelectAllLeagues = (): PlainOperation<void> => (dispatch, getState) => {
  const state = getState();
  const leagues = selectCollectionsLeagues(state).length ? [] : selectFootballLeagues(state).map(({ name }) => name);
  dispatch(setCollectionsFilters({ leagues }));
};
