import type { ReactNode } from 'react';
import type { Asked } from '@/kit/lists/Answer';
import { RequestFailure } from '@/kit/lists/RequestFailure';

interface DetailsProps {
  request: Asked<unknown>;
  children: ReactNode;
}

/** Below what is known already of a transaction: its pieces, which the answer fills. Without one they would tell of nothing. */
export const Details = ({ request: { currentData, isError, refetch }, children }: DetailsProps) =>
  isError && !currentData ? <RequestFailure onRetry={() => void refetch()} /> : children;
