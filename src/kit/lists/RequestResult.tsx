import type { ReactNode } from 'react';
import { RequestErrorMessage } from './RequestErrorMessage';

export interface RequestState<Data> {
  /** Cached response, if any. */
  currentData?: Data;
  isFetching: boolean;
  isError: boolean;
  refetch: () => unknown;
}

interface RequestResultProps<Data> {
  /** Result of an RTK Query hook, or the state of a request that a slice manages itself. */
  request: RequestState<Data>;
  /** Whether there is data to show. By default, anything except `undefined`, `null` or an empty list. */
  hasData?: boolean;
  loading?: ReactNode;
  /** Shown if there is no data, even before the first request. */
  empty?: ReactNode;
  /** Reduces the error state to a retry button. */
  small?: boolean;
  /** Content to show if there is data, or a function that renders the data. */
  children?: ReactNode | ((data: Data) => ReactNode);
}

const isNotEmpty = (data: unknown) => data !== undefined && data !== null && !(Array.isArray(data) && !data.length);

/**
 * Renders the data of a request, or its loading, error or empty state. Existing data stays visible while it is
 * refetched, even if that fails.
 */
export const RequestResult = <Data,>({
  request: { currentData, isFetching, isError, refetch },
  hasData = isNotEmpty(currentData),
  loading = null,
  empty = null,
  small = false,
  children,
}: RequestResultProps<Data>) => {
  if (hasData) return typeof children === 'function' ? children(currentData as Data) : children;
  if (isFetching) return loading;
  return isError ? <RequestErrorMessage small={small} onRetry={() => void refetch()} /> : empty;
};
