import {
  createAction,
  createSelector,
  createSlice,
  isDraft,
  original,
  type ActionReducerMapBuilder,
  type Slice,
  type ThunkAction,
  type UnknownAction,
} from '@reduxjs/toolkit';
import { copyWithStructuralSharing } from '@reduxjs/toolkit/query';
import { hasError, QBApi, recordOf, type ApiRequest } from '@/api/QBApi';
import { DEBOUNCE_FILTER_TIME } from '@/constants/filters';
import { askNewest, followNewest } from '@/store/askNewest';
import { operation, type OperationType } from '@/store/operation';
import type { PlainOperation, RootState } from '@/store/store';
import { debounced } from '@/utils/debounced';
import { getNewValuesOnPressItem } from '@/utils/filters';
import { newList, type ListState } from './listState';

/** What an answer tells of the whole list behind its page. */
export interface PageOfList {
  paginationHasNext: boolean;
  paginationHasTooMany: boolean;
  paginationTotal: number;
}

/** Which rows are asked for. */
interface Page {
  offset: number;
  limit: number;
}

/** What a list has of its own. */
interface Description<Filters, Row, Answer, Body, Argument> {
  /** Under which the store keeps it. */
  name: string;
  /** Those that it begins with, and goes back to. */
  filters: Filters;
  /** What its answers are called, so that the caches hear of them: those to the first page, … */
  first: OperationType<Answer, Argument>;
  /** … to the next one, if it comes in pages, … */
  next?: OperationType<Answer, Argument>;
  /** … and to as many rows as are shown. */
  again?: OperationType<Answer, Argument>;
  /** Gives nothing while it lacks something, such as the rates of currencies. */
  request: (filters: Filters, state: RootState, argument: Argument, page: Page) => ApiRequest | null | undefined;
  /** Puts an empty list where the body has none. The state is that of the question. */
  answer: (body: Body, argument: Argument, state: RootState) => Omit<Answer, keyof PageOfList>;
  /** Ids where the records are cached, else the records. */
  rows: (answer: Answer) => readonly Row[];
  /** Of a row that is no id itself. */
  idOf?: (row: Row) => string;
  /** For a list that comes in pages. */
  pageSize?: number;
  /** For a list that comes whole: how many rows more are shown each time that its end is near. */
  batchSize?: number;
  /** Asked for once more, it shows what it has until the answer is there. A list with `again` doesn't need it. */
  keepsRows?: boolean;
  /** How long the filters rest before they are asked with, in milliseconds. */
  restTime?: number;
  /** For a list that each page or player has for itself: the field of the argument that names which, and its state. */
  kept?: { by: keyof Argument; find: (state: RootState, id: string) => ListState<Filters, Row> | undefined };
}

/** An operation that loads a part of a list. */
export type Load<Argument = void> = (
  argument: Argument,
) => ThunkAction<Promise<unknown>, RootState, undefined, UnknownAction>;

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
  reset(): PlainOperation<Promise<unknown>>;
  /** Lets a list begin with what the manager usually looks at, once until he signs out. */
  initialize(getFilters: (state: RootState) => Partial<Filters>): PlainOperation<void>;
  applyPreset(name: string, filters: Partial<Filters>): PlainOperation<Promise<unknown>>;
  /** The filters have been saved under a name. */
  keepPreset(name: string, filters: Filters): UnknownAction;
  /** Takes back what has changed since the preset was applied; without one, all filters. */
  restore(): PlainOperation<Promise<unknown>>;
  /** For a list that comes whole, when its end is near. */
  showMore(): PlainOperation<void>;
  /** For a page that goes away: an answer on its way is not heard. */
  clear(): PlainOperation<void>;
}

export interface FilteredList<Filters, Row, Argument = void> extends ListHandle<Filters, Row> {
  /** For the family's `slices.ts`. */
  slice: Slice<ListState<Filters, Row>>;
  /** In place of it, for the slice that keeps a list for each page or player. */
  listen: <State>(
    builder: ActionReducerMapBuilder<State>,
    find: (state: State, id: string) => ListState<Filters, Row> | undefined,
  ) => void;
  /** That of one page or player. */
  of: (id: string) => ListHandle<Filters, Row>;
  loadFirst: Load<Argument>;
  loadNext: Load<Argument>;
  loadAgain: Load<Argument>;
}

/** The first row of each id: a list moves between two pages, and one of them can bring what the other has. */
const getDistinct = <Row>(rows: readonly Row[], idOf: (row: Row) => string): Row[] => {
  const known = new Set<string>();
  return rows.filter((row) => known.size < known.add(idOf(row)).size);
};

/**
 * Makes a whole list of what is its own: its slice, what loads it, and what its filter sheet reads and changes. Name the
 * type of what it gives, `FilteredList<Filters, Row>`: the state's own type is made of it.
 */
export const filteredList = <Filters extends object, Row, Answer, Body extends object, Argument = void>(
  own: Description<Filters, Row, Answer, Body, Argument>,
): FilteredList<Filters, Row, Argument> => {
  type State = ListState<Filters, Row>;
  const { name, filters: defaults, pageSize = 0, batchSize = 0, idOf = String, kept } = own;
  const start = newList<Filters, Row>(defaults);
  const findIn = kept?.find ?? ((state) => (state as unknown as Record<string, State>)[name]);
  const idIn = (argument: Argument) => (kept ? String(argument[kept.by]) : '');
  const argumentFor = (id: string) => (kept ? { [kept.by]: id } : {}) as Argument;
  const questionOf = (id: string) => `${name} ${id}`;

  const set = createAction(`${name}/set`, (payload: Partial<Filters>, id: string) => ({ payload, meta: { id } }));
  const put = createAction(`${name}/put`, (payload: Partial<State>, id: string) => ({ payload, meta: { id } }));

  const getPage = (part: 'first' | 'next' | 'again', { rows }: State): Page => {
    if (part === 'next') return { offset: rows.length, limit: pageSize };
    return { offset: 0, limit: part === 'again' ? Math.max(rows.length, pageSize) : pageSize };
  };
  const loading = (part: 'first' | 'next' | 'again'): Load<Argument> => {
    const type = own[part] ?? own.first;
    const question = (argument: Argument) => questionOf(idIn(argument));
    const run = operation<Answer, Argument>(
      type,
      async (argument, { getState, rejectWithValue }) => {
        const state = getState();
        const before = findIn(state, idIn(argument));
        const page = before && getPage(part, before);
        const request = page && own.request(before.filters, state, argument, page);
        if (!request) {
          console.error(`[${type.type}] missing data, cannot fetch`);
          return rejectWithValue('Missing data');
        }
        const result = await QBApi<Body>({ ...(pageSize && page), ...request });
        const body = recordOf(result);
        // Rows that came meanwhile would be lost if the list were replaced by what was held before.
        const isOutdated = part === 'again' && findIn(getState(), idIn(argument))?.rows !== before.rows;
        if (!body || hasError(result) || isOutdated) return rejectWithValue('No answer');
        const { paginationHasNext, paginationHasTooMany, paginationTotal } = result;
        const whole = {
          paginationHasNext,
          paginationHasTooMany,
          paginationTotal: Number.parseInt(paginationTotal, 10),
        };
        return { ...own.answer(body, argument, state), ...(pageSize && whole) } as Answer;
      },
      type === own.first ? { question } : { follows: question },
    );
    return run as unknown as Load<Argument>;
  };
  const loadFirst = loading('first');

  const listen: FilteredList<Filters, Row, Argument>['listen'] = (builder, find) => {
    type Change = (state: State, answer: Answer, argument: Argument) => void;
    const on = <Payload>(
      moment: {
        match: (action: UnknownAction) => action is UnknownAction & { payload: Payload; meta: { arg: Argument } };
      },
      change: (state: State, payload: Payload, argument: Argument) => void,
    ) =>
      builder.addMatcher(moment.match, (state, { payload, meta }) => {
        const list = find(state as never, idIn(meta.arg));
        if (list) change(list, payload as Payload, meta.arg);
      });
    const heldIn = ({ rows }: { rows: unknown }) => (isDraft(rows) ? original(rows) : rows) as Row[];
    const keep = (state: State, answer: Answer, rows: readonly Row[]) => {
      const page = answer as Partial<PageOfList>;
      state.rows = (pageSize ? getDistinct(rows, idOf) : rows) as State['rows'];
      state.total = page.paginationTotal ?? state.rows.length;
      state.hasTooMany = !!page.paginationHasTooMany;
      state.endReached = pageSize > 0 && !page.paginationHasNext;
      Object.assign(state, { loading: false, isLoadingMore: false, isRefreshing: false, hasFailed: false });
    };
    const end = (state: State) => void Object.assign(state, { isLoadingMore: false, isRefreshing: false });
    /** What has not changed stays the same object, and is not drawn again. */
    const renew: Change = (state, answer) => {
      const held = new Map(heldIn(state).map((row) => [idOf(row), row]));
      keep(
        state,
        answer,
        own.rows(answer).map((row) => copyWithStructuralSharing(held.get(idOf(row)), row) as Row),
      );
    };

    builder.addMatcher(set.match, (state, { payload, meta }) => {
      const list = find(state as never, meta.id);
      if (list) list.filters = { ...list.filters, ...payload };
    });
    builder.addMatcher(put.match, (state, { payload, meta }) => {
      const list = find(state as never, meta.id);
      if (list) Object.assign(list, payload);
    });
    // Whatever was asked before is void: nobody hears how it ends.
    on(own.first.pending, (state, _, argument) => {
      const isRefreshing = !!(argument as { refresh?: boolean } | undefined)?.refresh;
      Object.assign(state, { loading: true, isLoadingMore: false, isRefreshing, hasFailed: false });
      if (!own.keepsRows) state.rows = [];
    });
    on(own.first.fulfilled, (state, answer, argument) => {
      renew(state, answer, argument);
      state.shown = batchSize;
    });
    on(own.first.rejected, (state) => {
      end(state);
      Object.assign(state, { loading: false, hasFailed: true });
    });
    if (own.next) {
      on(own.next.pending, (state) => void (state.isLoadingMore = true));
      on(own.next.fulfilled, (state, answer) => keep(state, answer, [...heldIn(state), ...own.rows(answer)]));
      on(own.next.rejected, end);
    }
    if (own.again) {
      on(own.again.pending, (state) => void (state.isRefreshing = true));
      on(own.again.fulfilled, renew);
      on(own.again.rejected, end);
    }
  };

  const handleOf = (id: string): ListHandle<Filters, Row> => {
    const select = (state: RootState) => findIn(state, id) ?? start;
    const selectFilters = (state: RootState) => select(state).filters;
    const load = () => loadFirst(argumentFor(id));
    const loadSoon = debounced((run: () => void) => run(), own.restTime ?? DEBOUNCE_FILTER_TIME);
    const change =
      (filters: Partial<Filters>): PlainOperation<unknown> =>
      (dispatch) => {
        dispatch(set(filters, id));
        const reload = () => {
          dispatch(put({ rows: [] }, id));
          return dispatch(load());
        };
        if (own.restTime === 0) return reload();
        const outdated = followNewest(questionOf(id));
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
      (getChanges: (state: State) => Partial<State>): PlainOperation<Promise<unknown>> =>
      (dispatch, getState) => {
        dispatch(put(getChanges(select(getState())), id));
        return dispatch(load());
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
      set: (filters) => set(filters, id),
      change,
      toggle: (field, value) => choose(field, (chosen) => getNewValuesOnPressItem(chosen, value)),
      toggleAll: (field, all) => choose(field, (chosen) => (chosen.length ? [] : all)),
      reset: () => putAndLoad(() => ({ filters: defaults, presetFilters: null, presetName: '' })),
      initialize: (getFilters) => (dispatch, getState) => {
        if (select(getState()).initialized) return;
        dispatch(set(getFilters(getState()), id));
        dispatch(put({ initialized: true }, id));
      },
      // What a preset doesn't hold stays.
      applyPreset: (presetName, filters) =>
        putAndLoad((list) => ({
          presetName,
          presetFilters: { ...defaults, ...filters },
          filters: { ...list.filters, ...filters },
        })),
      keepPreset: (presetName, presetFilters) => put({ presetName, presetFilters }, id),
      restore: () => putAndLoad(({ presetFilters }) => ({ filters: presetFilters ?? defaults })),
      showMore: () => (dispatch, getState) => {
        const { endReached, rows, shown } = select(getState());
        if (endReached) return;
        dispatch(put(shown >= rows.length ? { endReached: true } : { shown: shown + batchSize }, id));
      },
      clear: () => (dispatch) => {
        askNewest(questionOf(id), own.first.type);
        dispatch(put(start, id));
      },
    };
  };

  const handles = new Map<string, ListHandle<Filters, Row>>();
  const of = (id: string) => {
    const handle = handles.get(id) ?? handleOf(id);
    handles.set(id, handle);
    return handle;
  };
  const slice = createSlice({
    name,
    initialState: start,
    reducers: {},
    extraReducers: (builder) => listen(builder, (state) => state as State),
  });
  return { ...of(''), slice, listen, of, loadFirst, loadNext: loading('next'), loadAgain: loading('again') };
};
