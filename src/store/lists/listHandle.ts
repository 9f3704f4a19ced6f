import { createSelector, type UnknownAction } from '@reduxjs/toolkit';
import { DEBOUNCE_FILTER_TIME } from '@/constants/filters';
import { askNewest, followNewest } from '@/store/askNewest';
import type { PlainOperation, RootState } from '@/store/store';
import { debounced } from '@/utils/debounced';
import { getNewValuesOnPressItem } from '@/utils/filters';
import type { Description, Load } from './description';
import { newList, type ListState } from './listState';

type Values<Filters> = { [Field in keyof Filters]: Filters[Field] extends string[] ? Field : never }[keyof Filters];

/** One list as its screen and its filter sheet see it. */
export interface ListHandle<Filters, Row = unknown> {
  defaults: Filters;
  select: (state: RootState) => ListState<Filters, Row>;
  selectFilters: (state: RootState) => Filters;
  /** The rows to draw. */
  selectShown: (state: RootState) => readonly Row[];
  /** Whether the filters have changed since a preset was applied, or else since the defaults. */
  selectIsModified: (state: RootState) => boolean;
  /** Changes filters, and nothing else. */
  set(filters: Partial<Filters>): UnknownAction;
  /** Changes filters, and loads once they have rested. */
  change(filters: Partial<Filters>): PlainOperation<unknown>;
  /** Adds or removes one value. */
  toggle(field: Values<Filters>, value: string): PlainOperation<unknown>;
  /** Clears a filter as soon as it has any value, else chooses all. */
  toggleAll(field: Values<Filters>, all: readonly string[]): PlainOperation<unknown>;
  reset(): PlainOperation<unknown>;
  /** Lets a list begin with what the manager usually looks at, once until he signs out. */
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
  find: (state: RootState) => ListState<Filters, Row> | undefined;
  /** What its first page answers. */
  question: string;
  load: () => ReturnType<Load>;
  set: (filters: Partial<Filters>) => UnknownAction;
  put: (changes: Partial<ListState<Filters, Row>>) => UnknownAction;
}

export const listHandle = <Filters extends object, Row, Answer, Body, Argument>(
  { filters: defaults, batchSize = 0, onChange, first }: Description<Filters, Row, Answer, Body, Argument>,
  { find, question, load, set, put }: Parts<Filters, Row>,
): ListHandle<Filters, Row> => {
  type State = ListState<Filters, Row>;
  const start = newList<Filters, Row>(defaults);
  const select = (state: RootState) => find(state) ?? start;
  const selectFilters = (state: RootState) => select(state).filters;
  const loadSoon = debounced((run: () => void) => run(), DEBOUNCE_FILTER_TIME);
  const change =
    (filters: Partial<Filters>): PlainOperation<unknown> =>
    (dispatch) => {
      dispatch(set(filters));
      const reload = () => {
        dispatch(put({ rows: [] }));
        return dispatch(load());
      };
      if (onChange === 'wait') return;
      if (onChange === 'load') return reload();
      const outdated = followNewest(question);
      // Who has asked meanwhile has asked with these filters.
      loadSoon(() => void (outdated() || reload()));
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
      dispatch(put(getChanges(select(getState()))));
      return onChange === 'wait' ? undefined : dispatch(load());
    };
  return {
    defaults,
    select,
    selectFilters,
    selectShown: createSelector(
      [(state: RootState) => select(state).rows, (state) => select(state).shown],
      (rows, shown) => (batchSize ? rows.slice(0, shown) : rows),
    ),
    selectIsModified: createSelector(
      [selectFilters, (state: RootState) => select(state).presetFilters ?? defaults],
      (filters, applied) => JSON.stringify(filters) !== JSON.stringify(applied),
    ),
    set,
    change,
    toggle: (field, value) => choose(field, (chosen) => getNewValuesOnPressItem(chosen, value)),
    toggleAll: (field, all) => choose(field, (chosen) => (chosen.length ? [] : all)),
    reset: () => putAndLoad(() => ({ filters: defaults, presetFilters: null, presetName: '' })),
    initialize: (getFilters) => (dispatch, getState) => {
      if (select(getState()).initialized) return;
      dispatch(set(getFilters(getState())));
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
