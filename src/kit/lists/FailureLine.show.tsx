import { FailureLine } from './FailureLine';

const failedRequest = { isFetching: false, isError: true, refetch: () => {} };

export default {
  'short name': <FailureLine name="odds" request={failedRequest} />,
  'long name': (
    <FailureLine name="odds, standings and everything else that the rows would show" request={failedRequest} />
  ),
};
