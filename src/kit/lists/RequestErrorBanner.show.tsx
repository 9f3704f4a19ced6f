import { RequestErrorBanner } from './RequestErrorBanner';

const failedRequest = { isFetching: false, isError: true, refetch: () => {} };

export default {
  'short name': <RequestErrorBanner name="odds" request={failedRequest} />,
  'long name': (
    <RequestErrorBanner name="odds, standings and everything else that the rows would show" request={failedRequest} />
  ),
};
