import { createSelector, type UnknownAction } from '@reduxjs/toolkit';
import { DEBOUNCE_FILTER_TIME } from '@/constants/filters';
import { Sports } from '@/constants/sports';
import { setAsyncStorageKey } from '@/platform/asyncStorage';
import { askNewest, followNewest } from '@/store/askNewest';
import { selectorInForce, type ShownFor } from '@/store/filters/filtersInForce';
import type { PlainOperation, RootState } from '@/store/store';
import { selectVexaloId } from '@/store/user/selectors';
import { debounced } from '@/utils/debounced';
import { getNewValuesOnPressItem } from '@/utils/filters';
import type { Description, Load } from './description';
import { newList, NOTHING, type ListState } from './listState';

type Values<Filters> = { [Field in keyof Filters]: Filters[Field] extends string[] ? Field : never }[keyof Filters];

/** One list as its screen and its filter sheet see it. */
export interface ListHandle<Filters, Row = unknown> {
  defaults: Filters;
  select: (state: RootState) => ListState<Filters, Row>;
  /** As they were chosen, for what changes or keeps them. */
  selectFilters: (state: RootState) => Filters;
  /** For which the sheet shows filters. */
  selectSport: (state: RootState) => Sports;
  /** What holds of the filters, for everything else. */
  selectInForce: (state: RootState) => Filters;
  /** See `isShownFor`. */
  shownFor?: ShownFor;
  /** The rows to draw. */
  selectShown: (state: RootState) => readonly Row[];
  /** Whether the filters have changed since a preset was applied, or else since the defaults. */
  selectIsModified: (state: RootState) => boolean;
  /** Changes filters, and asks for nothing. */
  set(filters: Partial<Filters>): UnknownAction | PlainOperation<void>;
  /** Changes filters, and loads once they have rested. */
  change(filters: Partial<Filters>): PlainOperation<unknown>;
  /** Adds or removes one value. */
  toggle(field: Values<Filters>, value: string): PlainOperation<unknown>;
  /** Clears a filter as soon as it has any value, else chooses all. */
  toggleAll(field: Values<Filters>, all: readonly string[]): PlainOperation<unknown>;
  reset(): PlainOperation<unknown>;
  /** Lets a list begin with what the manager usually looks at, once until he signs out. It waits for his profile. */
  initialize(getFilters: (state: RootState) => Partial<Filters>): PlainOperation<void>;
  applyPreset(name: string, filters: Partial<Filters>): PlainOperation<unknown>;
  /** The filters have been saved under a name. */
  keepPreset(name: string, filters: Filters): UnknownAction;
  /** Takes back what has changed since the preset was applied; without one, all filters. */
  restore(): PlainOperation<unknown>;
  /** For a list that comes whole, when its end is near. */
  showMore(): PlainOperation<void>;
  /** For a page that goes away: an answer on its way is not heard. */
  clear(): PlainOperation<void>;
}

interface Parts<Filters, Row> {
  id: string;
  find: (state: RootState) => ListState<Filters, Row> | undefined;
  /** What its first page answers. */
  question: string;
  load: () => ReturnType<Load>;
  set: (filters: Partial<Filters>) => UnknownAction;
  put: (changes: Partial<ListState<Filters, Row>>) => UnknownAction;
}

export const listHandle = <Filters extends object, Row, Answer, Body, Argument>(
  { filters: defaults, batchSize = 0, onChange, first, ...own }: Description<Filters, Row, Answer, Body, Argument>,
  { id, find, question, load, put, ...parts }: Parts<Filters, Row>,
): ListHandle<Filters, Row> => {
  type State = ListState<Filters, Row>;
  const start = newList<Filters, Row>(defaults);
  const select = (state: RootState) => find(state) ?? start;
  const selectFilters = (state: RootState) => select(state).filters;
  const selectSport = (state: RootState) =>
    own.selectSport?.(state, id) ?? (selectFilters(state) as { sport?: Sports }).sport ?? Sports.VexaloFootball;
  const inForce = (selectOwn: typeof selectFilters) =>
    selectorInForce({ ...own, defaults, selectFilters: selectOwn, selectSport });
  const selectInForce = inForce(selectFilters);
  const loadSoon = debounced((run: () => void) => run(), DEBOUNCE_FILTER_TIME);
  /** Rows that other filters have found must not stay for an answer to these. */
  const reload = (): PlainOperation<unknown> => (dispatch) => {
    dispatch(put(NOTHING));
    return dispatch(load());
  };
  /** Lets a list with `storedAs` have a choice again at the next start. */
  const kept =
    (choice: UnknownAction): PlainOperation<void> =>
    (dispatch, getState) => {
      dispatch(choice);
      if (own.storedAs) void setAsyncStorageKey(own.storedAs, selectFilters(getState()));
    };
  const set = (filters: Partial<Filters>) => kept(parts.set(filters));
  const change =
    (filters: Partial<Filters>): PlainOperation<unknown> =>
    (dispatch) => {
      dispatch(set(filters));
      if (onChange === 'wait') return;
      if (onChange === 'load') return dispatch(reload());
      const outdated = followNewest(question);
      // Who has asked meanwhile has asked with these filters.
      loadSoon(() => {
        if (!outdated()) dispatch(reload());
      });
    };
  const choose =
    (field: Values<Filters>, getValues: (chosen: string[]) => readonly string[]): PlainOperation<unknown> =>
    (dispatch, getState) => {
      const chosen = selectFilters(getState())[field] as string[];
      return dispatch(change({ [field]: getValues(chosen) } as Partial<Filters>));
    };
  const putAndLoad =
    (getChanges: (state: State) => Partial<State>): PlainOperation<unknown> =>
    (dispatch, getState) => {
      dispatch(kept(put(getChanges(select(getState())))));
      return onChange === 'wait' ? undefined : dispatch(reload());
    };
  return {
    defaults,
    select,
    selectFilters,
    selectSport,
    selectInForce,
    shownFor: own.shownFor,
    selectShown: createSelector(
      [(state: RootState) => select(state).rows, (state) => select(state).shown],
      (rows, shown) => (batchSize ? rows.slice(0, shown) : rows),
    ),
    selectIsModified: createSelector(
      [selectInForce, inForce((state) => select(state).presetFilters ?? defaults)],
      (filters, applied) => JSON.stringify(filters) !== JSON.stringify(applied),
    ),
    set,
    change,
    toggle: (field, value) => choose(field, (chosen) => getNewValuesOnPressItem(chosen, value)),
    toggleAll: (field, all) => choose(field, (chosen) => (chosen.length ? [] : all)),
    reset: () => putAndLoad(() => ({ filters: defaults, presetFilters: null, presetName: '' })),
    initialize: (getFilters) => (dispatch, getState) => {
      const { filters, initialized } = select(getState());
      if (initialized || !selectVexaloId(getState())) return;
      // Who has chosen meanwhile keeps his choice.
      if (filters === defaults) dispatch(set(getFilters(getState())));
      dispatch(put({ initialized: true }));
    },
    // What a preset doesn't hold stays.
    applyPreset: (presetName, filters) =>
      putAndLoad((list) => ({
        presetName,
        presetFilters: { ...defaults, ...filters },
        filters: { ...list.filters, ...filters },
      })),
    keepPreset: (presetName, presetFilters) => put({ presetName, presetFilters }),
    restore: () => putAndLoad(({ presetFilters }) => ({ filters: presetFilters ?? defaults })),
    showMore: () => (dispatch, getState) => {
      const { endReached, rows, shown } = select(getState());
      if (endReached) return;
      dispatch(put(shown >= rows.length ? { endReached: true } : { shown: shown + batchSize }));
    },
    clear: () => (dispatch) => {
      askNewest(question, first.type);
      dispatch(put(start));
    },
  };
};
