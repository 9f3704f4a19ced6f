import { FailureLine } from './FailureLine';

const request = { isFetching: false, isError: true, refetch: () => {} };

export default {
  'a word': <FailureLine name="odds" request={request} />,
  'a long name': <FailureLine name="odds, standings and whatever else the rows would tell" request={request} />,
};
