import { RequestFailure } from '@/kit/lists/RequestFailure';

/** Below what is known already of a transaction, when its details don't come. */
export const DetailsFailure = ({ request }: { request: { isError: boolean; refetch: () => unknown } }) =>
  request.isError && <RequestFailure onRetry={() => void request.refetch()} />;
