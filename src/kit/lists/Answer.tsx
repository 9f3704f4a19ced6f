import type { ReactNode } from 'react';
import { RequestFailure } from './RequestFailure';

export interface Asked<Data> {
  /** What is held of the answer. */
  currentData?: Data;
  isFetching: boolean;
  isError: boolean;
  refetch: () => unknown;
}

interface AnswerProps<Data> {
  /** A request of the cache as it is, or what a slice tells of its own. */
  to: Asked<Data>;
  /** There is something to show: unless it is said, an answer that is neither null nor an empty list. */
  isThere?: boolean;
  waiting?: ReactNode;
  /** The answer has come, and there is nothing. */
  none?: ReactNode;
  /** In a tile: the failure takes one line. */
  small?: boolean;
  /** A function is given the answer. In an empty list there are none. */
  children?: ReactNode | ((answer: Data) => ReactNode);
}

const holds = (data: unknown) => data !== undefined && data !== null && !(Array.isArray(data) && !data.length);

/**
 * What was asked for, or why it isn't there: on its way, failed, or none. These three never look alike. What is there
 * stays while it is asked for anew, and when that fails.
 */
export const Answer = <Data,>({
  to: { currentData, isFetching, isError, refetch },
  isThere = holds(currentData),
  waiting = null,
  none = null,
  small = false,
  children,
}: AnswerProps<Data>) => {
  if (isThere) return typeof children === 'function' ? children(currentData as Data) : children;
  if (isFetching) return waiting;
  return isError ? <RequestFailure small={small} onRetry={() => void refetch()} /> : none;
};
