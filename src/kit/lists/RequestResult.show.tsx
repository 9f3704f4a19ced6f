import { Body } from '@/kit/text/Body';
import { RequestResult } from './RequestResult';
import { SkeletonBox } from './SkeletonBox';
import { SmallEmptyState } from './SmallEmptyState';

const placeholders = {
  loading: <SkeletonBox shape={{ height: 40, width: 200 }} />,
  empty: <SmallEmptyState withMarginTop={false} text="no data" />,
};
const idleRequest = { isFetching: false, isError: false, refetch: () => {} };
const renderNames = (names: string[]) => <Body>{names.join(', ')}</Body>;

export default {
  'while loading': (
    <RequestResult {...placeholders} request={{ ...idleRequest, isFetching: true }}>
      {renderNames}
    </RequestResult>
  ),
  failed: (
    <RequestResult {...placeholders} request={{ ...idleRequest, isError: true }}>
      {renderNames}
    </RequestResult>
  ),
  'failed, small': (
    <RequestResult small {...placeholders} request={{ ...idleRequest, isError: true }}>
      {renderNames}
    </RequestResult>
  ),
  'no data': (
    <RequestResult {...placeholders} request={{ ...idleRequest, currentData: [] }}>
      {renderNames}
    </RequestResult>
  ),
  'existing data after a failed refresh': (
    <RequestResult {...placeholders} request={{ ...idleRequest, isError: true, currentData: ['Ann', 'Bob'] }}>
      {renderNames}
    </RequestResult>
  ),
};
