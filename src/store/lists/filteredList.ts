import { createAction, createSlice, type ActionReducerMapBuilder, type Slice } from '@reduxjs/toolkit';
import { hasError, getList, QBApi, getData, type ApiResultRecord } from '@/api/QBApi';
import { createOperation } from '@/store/createOperation';
import { ensurePriceInfo } from '@/store/utils/operations';
import { memoizeByKey } from '@/utils/memoizeByKey';
import type { Description, ListLoader, RowRange } from './description';
import { createListHandle, type ListHandle } from './listHandle';
import { addListReducers, OUTDATED_RESPONSE } from './listReducers';
import { createListState, type ListState } from './listState';

export interface FilteredList<Filters, Row, Argument = void> extends ListHandle<Filters, Row> {
  /** The list's slice, to be registered in the feature's `slices.ts`. */
  slice: Slice<ListState<Filters, Row>>;
  /** Adds the list's reducers to another slice, which stores several such lists by id. Use this instead of `slice`. */
  addReducers: <State>(
    builder: ActionReducerMapBuilder<State>,
    find: (state: State, id: string) => ListState<Filters, Row> | undefined,
  ) => void;
  /** Returns the list with the given id, such as the list of a certain gallery. */
  of: (id: string) => ListHandle<Filters, Row>;
  loadFirst: ListLoader<Argument>;
  loadNext: ListLoader<Argument>;
  loadAgain: ListLoader<Argument>;
}

/**
 * Creates a list from its description: the slice, the operations that load it, and its selectors and actions. Annotate
 * the result as `FilteredList<Filters, Row>` because the type of the store's state is derived from it.
 */
export const createFilteredList = <Filters extends object, Row, Result, Body extends object, Argument = void>(
  description: Description<Filters, Row, Result, Body, Argument>,
): FilteredList<Filters, Row, Argument> => {
  type State = ListState<Filters, Row>;
  const { name, filters, pageSize = 0, kept } = description;
  const findList = kept?.find ?? ((state) => (state as unknown as Record<string, State>)[name]);
  const getListId = (argument: Argument) => (kept ? String(argument[kept.by]) : '');
  const getRequestKey = (id: string) => `${name} ${id}`;

  const getPageRange = (loadType: 'first' | 'next' | 'again', { receivedCount }: State): RowRange => {
    if (loadType === 'next') return { offset: receivedCount, limit: pageSize };
    const rowCount = loadType === 'again' ? Math.max(receivedCount, pageSize) : pageSize;
    // If a page that isn't full marks the end of the list, only request full pages.
    return { offset: 0, limit: description.endsWithShortPage ? Math.ceil(rowCount / pageSize) * pageSize : rowCount };
  };
  const createLoader = (loadType: 'first' | 'next' | 'again'): ListLoader<Argument> => {
    const operationType = description[loadType] ?? description.first;
    const getKey = (argument: Argument) => getRequestKey(getListId(argument));
    const operation = createOperation<Result, Argument>(
      operationType,
      async (argument, { dispatch, getState, rejectWithValue }) => {
        if (description.needsPriceInfo) await dispatch(ensurePriceInfo());
        const state = getState();
        const previousList = findList(state, getListId(argument));
        const page = previousList && getPageRange(loadType, previousList);
        const request =
          page && description.request(of(getListId(argument)).selectEffectiveFilters(state), state, argument, page);
        if (!request) {
          console.error(`[${operationType.type}] missing data, cannot fetch`);
          return rejectWithValue('Missing data');
        }
        const result = await QBApi<Body>({ ...(pageSize && page), ...request });
        const body = description.isList
          ? (getList(result as ApiResultRecord<unknown[]>) as unknown as Body)
          : getData(result);
        // Rows that were loaded in the meantime would be lost if this response replaced the list.
        const isOutdated =
          loadType === 'again' && findList(getState(), getListId(argument))?.rows !== previousList.rows;
        if (isOutdated) return rejectWithValue(OUTDATED_RESPONSE);
        if (hasError(result)) return rejectWithValue(String(result.error));
        if (!body) return rejectWithValue('No response');
        const parsed = description.parseResponse(body, argument, state);
        if (!Array.isArray(description.getRows(parsed as Result))) return rejectWithValue('No list');
        if (!pageSize) return parsed as Result;
        const { paginationHasNext, paginationHasTooMany, paginationTotal } = result;
        const pagination = {
          paginationHasNext,
          paginationHasTooMany,
          paginationTotal: Number.parseInt(paginationTotal, 10),
        };
        return { ...parsed, ...pagination } as Result;
      },
      operationType === description.first ? { takeLatest: getKey } : { cancelledBy: getKey },
    );
    return operation as unknown as ListLoader<Argument>;
  };
  const loadFirst = createLoader('first');

  const setFilters = createAction(`${name}/set`, (payload: Partial<Filters>, id: string) => ({
    payload,
    meta: { id },
  }));
  const updateList = createAction(`${name}/put`, (payload: Partial<State>, id: string) => ({ payload, meta: { id } }));
  const addReducers: FilteredList<Filters, Row, Argument>['addReducers'] = (builder, find) =>
    addListReducers(description, { set: setFilters, put: updateList }, getListId, builder, find);

  const of = memoizeByKey((id) =>
    createListHandle(description, {
      id,
      find: (state) => findList(state, id),
      requestKey: getRequestKey(id),
      load: () => loadFirst((kept ? { [kept.by]: id } : {}) as Argument),
      set: (changes) => setFilters(changes, id),
      put: (changes) => updateList(changes, id),
    }),
  );
  const slice = createSlice({
    name,
    initialState: createListState<Filters, Row>(filters),
    reducers: {},
    extraReducers: (builder) => addReducers(builder, (state) => state as State),
  });
  return {
    ...of(''),
    slice,
    addReducers,
    of,
    loadFirst,
    loadNext: createLoader('next'),
    loadAgain: createLoader('again'),
  };
};
