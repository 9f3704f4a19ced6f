import { createSelector, type UnknownAction } from '@reduxjs/toolkit';
import { DEBOUNCE_FILTER_TIME } from '@/constants/filters';
import { Sports } from '@/constants/sports';
import { setAsyncStorageKey } from '@/platform/asyncStorage';
import { createEffectiveFiltersSelector, type SportsByFilter } from '@/store/filters/effectiveFilters';
import { markAsChanged, watchForNewerRequest } from '@/store/latestRequest';
import type { AppThunk, RootState } from '@/store/store';
import { selectVexaloId } from '@/store/user/selectors';
import { debounce } from '@/utils/debounce';
import { getNewValuesOnPressItem } from '@/utils/filters';
import type { Description, ListLoader } from './description';
import { createListState, EMPTY_ROWS_STATE, type ListState } from './listState';

type MultiValueField<Filters> = {
  [Field in keyof Filters]: Filters[Field] extends string[] ? Field : never;
}[keyof Filters];

/** Selectors and actions of one list, for its screen and filter sheet. */
export interface ListHandle<Filters, Row = unknown> {
  defaults: Filters;
  select: (state: RootState) => ListState<Filters, Row>;
  /** The filters as selected by the user. Use these to change or save filters. */
  selectFilters: (state: RootState) => Filters;
  /** The sport that the filter sheet shows filters for. */
  selectSport: (state: RootState) => Sports;
  /** The filters that currently apply. Use these except to change or save filters. */
  selectEffectiveFilters: (state: RootState) => Filters;
  /** Overrides the sports for which certain filters are shown. See `isFilterShown`. */
  shownFor?: SportsByFilter;
  /** The rows to render. */
  selectVisibleRows: (state: RootState) => readonly Row[];
  /** Whether the filters differ from the applied preset, or from the defaults if there is none. */
  selectIsModified: (state: RootState) => boolean;
  /** Changes filters without loading. */
  set(filters: Partial<Filters>): UnknownAction | AppThunk<void>;
  /** Changes filters, then loads the list as configured by `onChange`. */
  change(filters: Partial<Filters>): AppThunk<unknown>;
  /** Adds a value to a filter, or removes it if it's already selected. */
  toggle(field: MultiValueField<Filters>, value: string): AppThunk<unknown>;
  /** Clears the filter if it has any value, otherwise selects all values. */
  toggleAll(field: MultiValueField<Filters>, allValues: readonly string[]): AppThunk<unknown>;
  reset(): AppThunk<unknown>;
  /**
   * Sets filters that suit the user's profile, such as their currency. Only the first call after the profile is loaded
   * can have an effect, until the list is cleared.
   */
  initialize(getFilters: (state: RootState) => Partial<Filters>): AppThunk<void>;
  applyPreset(name: string, filters: Partial<Filters>): AppThunk<unknown>;
  /** Marks the filters as saved under a preset name. */
  setSavedPreset(name: string, filters: Filters): UnknownAction;
  /** Resets the filters to the applied preset, or to the defaults if there is none. */
  restore(): AppThunk<unknown>;
  /** Shows more rows of a list that is loaded in full. */
  showMore(): AppThunk<void>;
  /** Resets the list and its filters, and ignores any pending response. */
  clear(): AppThunk<void>;
}

interface ListInternals<Filters, Row> {
  id: string;
  find: (state: RootState) => ListState<Filters, Row> | undefined;
  /** Key of the requests for the first page. See `takeLatest`. */
  requestKey: string;
  load: () => ReturnType<ListLoader>;
  set: (filters: Partial<Filters>) => UnknownAction;
  put: (changes: Partial<ListState<Filters, Row>>) => UnknownAction;
}

export const createListHandle = <Filters extends object, Row, Result, Body, Argument>(
  { filters: defaults, batchSize = 0, onChange, ...description }: Description<Filters, Row, Result, Body, Argument>,
  { id, find, requestKey, load, put, ...internals }: ListInternals<Filters, Row>,
): ListHandle<Filters, Row> => {
  type State = ListState<Filters, Row>;
  const initialList = createListState<Filters, Row>(defaults);
  const selectList = (state: RootState) => find(state) ?? initialList;
  const selectFilters = (state: RootState) => selectList(state).filters;
  const selectSport = (state: RootState) =>
    description.selectSport?.(state, id) ?? (selectFilters(state) as { sport?: Sports }).sport ?? Sports.VexaloFootball;
  const createEffectiveSelector = (selectChosenFilters: typeof selectFilters) =>
    createEffectiveFiltersSelector({ ...description, defaults, selectFilters: selectChosenFilters, selectSport });
  const selectEffectiveFilters = createEffectiveSelector(selectFilters);
  const runDebounced = debounce((run: () => void) => run(), DEBOUNCE_FILTER_TIME);
  /** Reloads the list. The old rows are removed first because they don't match the new filters. */
  const reload = (): AppThunk<unknown> => (dispatch) => {
    dispatch(put(EMPTY_ROWS_STATE));
    return dispatch(load());
  };
  /** Dispatches an action, then stores the filters for the next app start if the list has a `storageKey`. */
  const persistFiltersAfter =
    (action: UnknownAction): AppThunk<void> =>
    (dispatch, getState) => {
      dispatch(action);
      if (description.storageKey) void setAsyncStorageKey(description.storageKey, selectFilters(getState()));
    };
  const setFilters = (filters: Partial<Filters>) => persistFiltersAfter(internals.set(filters));
  const changeFilters =
    (filters: Partial<Filters>): AppThunk<unknown> =>
    (dispatch) => {
      dispatch(setFilters(filters));
      if (onChange === 'wait') return;
      if (onChange === 'load') return dispatch(reload());
      const hasNewerRequest = watchForNewerRequest(requestKey);
      // Don't reload if a newer request has already used these filters.
      runDebounced(() => {
        if (!hasNewerRequest()) dispatch(reload());
      });
    };
  const changeValues =
    (field: MultiValueField<Filters>, getNewValues: (values: string[]) => readonly string[]): AppThunk<unknown> =>
    (dispatch, getState) => {
      const values = selectFilters(getState())[field] as string[];
      return dispatch(changeFilters({ [field]: getNewValues(values) } as Partial<Filters>));
    };
  const updateAndReload =
    (getChanges: (state: State) => Partial<State>): AppThunk<unknown> =>
    (dispatch, getState) => {
      dispatch(persistFiltersAfter(put(getChanges(selectList(getState())))));
      return onChange === 'wait' ? undefined : dispatch(reload());
    };
  return {
    defaults,
    select: selectList,
    selectFilters,
    selectSport,
    selectEffectiveFilters,
    shownFor: description.shownFor,
    selectVisibleRows: createSelector(
      [(state: RootState) => selectList(state).rows, (state) => selectList(state).shownCount],
      (rows, shownCount) => (batchSize ? rows.slice(0, shownCount) : rows),
    ),
    selectIsModified: createSelector(
      [selectEffectiveFilters, createEffectiveSelector((state) => selectList(state).presetFilters ?? defaults)],
      (filters, baseFilters) => JSON.stringify(filters) !== JSON.stringify(baseFilters),
    ),
    set: setFilters,
    change: changeFilters,
    toggle: (field, value) => changeValues(field, (values) => getNewValuesOnPressItem(values, value)),
    toggleAll: (field, allValues) => changeValues(field, (values) => (values.length ? [] : allValues)),
    reset: () => updateAndReload(() => ({ filters: defaults, presetFilters: null, presetName: '' })),
    initialize: (getFilters) => (dispatch, getState) => {
      const { filters, initialized } = selectList(getState());
      if (initialized || !selectVexaloId(getState())) return;
      // Keep filters that the user has already changed.
      if (filters === defaults) dispatch(setFilters(getFilters(getState())));
      dispatch(put({ initialized: true }));
    },
    // Filters that the preset doesn't contain keep their values.
    applyPreset: (presetName, filters) =>
      updateAndReload((list) => ({
        presetName,
        presetFilters: { ...defaults, ...filters },
        filters: { ...list.filters, ...filters },
      })),
    setSavedPreset: (presetName, presetFilters) => put({ presetName, presetFilters }),
    restore: () => updateAndReload(({ presetFilters }) => ({ filters: presetFilters ?? defaults })),
    showMore: () => (dispatch, getState) => {
      const { endReached, rows, shownCount } = selectList(getState());
      if (endReached) return;
      dispatch(put(shownCount >= rows.length ? { endReached: true } : { shownCount: shownCount + batchSize }));
    },
    clear: () => (dispatch) => {
      markAsChanged(requestKey);
      dispatch(put(initialList));
    },
  };
};
