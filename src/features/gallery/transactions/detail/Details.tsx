import type { ReactNode } from 'react';
import { RequestFailure } from '@/kit/lists/RequestFailure';
import type { RequestState } from '@/kit/lists/RequestResult';

interface DetailsProps {
  request: RequestState<unknown>;
  children: ReactNode;
}

/** Shows the details of a transaction, or an error message if they can't be loaded. */
export const Details = ({ request: { currentData, isError, refetch }, children }: DetailsProps) =>
  isError && !currentData ? <RequestFailure onRetry={() => void refetch()} /> : children;
