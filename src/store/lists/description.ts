import type { ThunkAction, UnknownAction } from '@reduxjs/toolkit';
import type { ApiRequest } from '@/api/QBApi';
import type { Sports } from '@/constants/sports';
import type { AsyncStorageKeys } from '@/platform/asyncStorage';
import type { ShownFor } from '@/store/filters/filtersInForce';
import type { OperationType } from '@/store/operation';
import type { RootState } from '@/store/store';
import type { ListState } from './listState';

/** What an answer tells of the whole list behind its page. */
export interface PageOfList {
  paginationHasNext: boolean;
  paginationHasTooMany: boolean;
  paginationTotal: number;
}

/** Which rows are asked for. */
export interface Page {
  offset: number;
  limit: number;
}

/** What a list has of its own. */
export interface Description<Filters, Row, Answer, Body, Argument> {
  /** Under which the store keeps it. */
  name: string;
  /** Those that it begins with, and goes back to. */
  filters: NoInfer<Filters>;
  /** Under which the phone keeps what was chosen, for the next start. */
  storedAs?: AsyncStorageKeys;
  /** What its answers are called, so that the caches hear of them: those to the first page, … */
  first: OperationType<Answer, Argument>;
  /** … to the next one, if it comes in pages, … */
  next?: OperationType<Answer, Argument>;
  /** … and to as many rows as are shown. */
  again?: OperationType<Answer, Argument>;
  /** For which its sheet shows filters, where that isn't the filter `sport`. */
  selectSport?: (state: RootState, id: string) => Sports;
  /** Where its sheet shows filters for other sports than most. */
  shownFor?: ShownFor;
  /** What else its sheet doesn't show as it was chosen: see `selectorInForce`. */
  settle?: (filters: NoInfer<Filters>) => Partial<NoInfer<Filters>>;
  /** Is given the filters in force. Gives nothing while it lacks something, such as the rates of currencies. */
  request: (filters: Filters, state: RootState, argument: Argument, page: Page) => ApiRequest | null | undefined;
  /** The body is the list itself, which comes as null when it is empty. */
  isList?: boolean;
  /** Puts an empty list where the body has none. The state is that of the question. */
  answer: (body: Body, argument: Argument, state: RootState) => Omit<Answer, keyof PageOfList>;
  /** Ids where the records are cached, else the records. */
  rows: (answer: Answer) => readonly Row[];
  /** Of a row that is no id itself. */
  idOf?: (row: Row) => string;
  /** For a list that comes in pages. */
  pageSize?: number;
  /** The server doesn't say whether more follows: a page that is not full is the last. */
  endsWithShortPage?: boolean;
  /** For a list that comes whole: how many rows more are shown each time that its end is near. */
  batchSize?: number;
  /** Of such a list: how many are shown at first, if not a batch. */
  firstBatchSize?: number;
  /** Asked for once more, it shows what it has until the answer is there. A list with `again` doesn't need it. */
  keepsRows?: boolean;
  /** A failure takes away what was there, also that of a later page: the list then says that it has failed. */
  emptiedByFailure?: boolean;
  /**
   * What follows a change of the filters: to load once they have rested, which is usual, to load at once, or to wait for
   * whoever else asks, such as a button.
   */
  onChange?: 'loadSoon' | 'load' | 'wait';
  /** For a list that each page or player has for itself: the field of the argument that names which, and its state. */
  kept?: { by: keyof Argument; find: (state: RootState, id: string) => ListState<Filters, Row> | undefined };
}

/** An operation that loads a part of a list. */
export type Load<Argument = void> = (
  argument: Argument,
) => ThunkAction<Promise<unknown>, RootState, undefined, UnknownAction>;
