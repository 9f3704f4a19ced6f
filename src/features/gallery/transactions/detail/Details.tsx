import type { ReactNode } from 'react';
import { RequestErrorMessage } from '@/kit/lists/RequestErrorMessage';
import type { RequestState } from '@/kit/lists/RequestResult';

interface DetailsProps {
  request: RequestState<unknown>;
  children: ReactNode;
}

/** Shows the details of a transaction, or an error message if they can't be loaded. */
export const Details = ({ request: { currentData, isError, refetch }, children }: DetailsProps) =>
  isError && !currentData ? <RequestErrorMessage onRetry={() => void refetch()} /> : children;
