import { createAction, createSlice, type ActionReducerMapBuilder, type Slice } from '@reduxjs/toolkit';
import { hasError, listOf, QBApi, recordOf, type ApiResultRecord } from '@/api/QBApi';
import { operation } from '@/store/operation';
import { oncePerKey } from '@/utils/oncePerKey';
import type { Description, Load, Page } from './description';
import { listHandle, type ListHandle } from './listHandle';
import { listenForList, OUTDATED } from './listReducers';
import { newList, type ListState } from './listState';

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

/**
 * Makes a whole list of what is its own: its slice, what loads it, and what its filter sheet reads and changes. Name the
 * type of what it gives, `FilteredList<Filters, Row>`: the state's own type is made of it.
 */
export const filteredList = <Filters extends object, Row, Answer, Body extends object, Argument = void>(
  own: Description<Filters, Row, Answer, Body, Argument>,
): FilteredList<Filters, Row, Argument> => {
  type State = ListState<Filters, Row>;
  const { name, filters, pageSize = 0, kept } = own;
  const findIn = kept?.find ?? ((state) => (state as unknown as Record<string, State>)[name]);
  const idIn = (argument: Argument) => (kept ? String(argument[kept.by]) : '');
  const questionOf = (id: string) => `${name} ${id}`;

  const getPage = (part: 'first' | 'next' | 'again', { given }: State): Page => {
    if (part === 'next') return { offset: given, limit: pageSize };
    const held = part === 'again' ? Math.max(given, pageSize) : pageSize;
    // Whole pages, where one that is not full tells the end.
    return { offset: 0, limit: own.endsWithShortPage ? Math.ceil(held / pageSize) * pageSize : held };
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
        const request = page && own.request(of(idIn(argument)).selectInForce(state), state, argument, page);
        if (!request) {
          console.error(`[${type.type}] missing data, cannot fetch`);
          return rejectWithValue('Missing data');
        }
        const result = await QBApi<Body>({ ...(pageSize && page), ...request });
        const body = own.isList ? (listOf(result as ApiResultRecord<unknown[]>) as unknown as Body) : recordOf(result);
        // Rows that came meanwhile would be lost if the list were replaced by what was held before.
        const isOutdated = part === 'again' && findIn(getState(), idIn(argument))?.rows !== before.rows;
        if (isOutdated) return rejectWithValue(OUTDATED);
        if (hasError(result)) return rejectWithValue(String(result.error));
        if (!body) return rejectWithValue('No answer');
        const answer = own.answer(body, argument, state);
        if (!Array.isArray(own.rows(answer as Answer))) return rejectWithValue('No list');
        if (!pageSize) return answer as Answer;
        const { paginationHasNext, paginationHasTooMany, paginationTotal } = result;
        const whole = {
          paginationHasNext,
          paginationHasTooMany,
          paginationTotal: Number.parseInt(paginationTotal, 10),
        };
        return { ...answer, ...whole } as Answer;
      },
      type === own.first ? { question } : { follows: question },
    );
    return run as unknown as Load<Argument>;
  };
  const loadFirst = loading('first');

  const set = createAction(`${name}/set`, (payload: Partial<Filters>, id: string) => ({ payload, meta: { id } }));
  const put = createAction(`${name}/put`, (payload: Partial<State>, id: string) => ({ payload, meta: { id } }));
  const listen: FilteredList<Filters, Row, Argument>['listen'] = (builder, find) =>
    listenForList(own, { set, put }, idIn, builder, find);

  const of = oncePerKey((id) =>
    listHandle(own, {
      id,
      find: (state) => findIn(state, id),
      question: questionOf(id),
      load: () => loadFirst((kept ? { [kept.by]: id } : {}) as Argument),
      set: (changes) => set(changes, id),
      put: (changes) => put(changes, id),
    }),
  );
  const slice = createSlice({
    name,
    initialState: newList<Filters, Row>(filters),
    reducers: {},
    extraReducers: (builder) => listen(builder, (state) => state as State),
  });
  return { ...of(''), slice, listen, of, loadFirst, loadNext: loading('next'), loadAgain: loading('again') };
};
