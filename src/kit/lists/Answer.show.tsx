import { Body } from '@/kit/text/Body';
import { Answer } from './Answer';
import { SkeletonBox } from './SkeletonBox';
import { SmallEmptyState } from './SmallEmptyState';

const looks = {
  waiting: <SkeletonBox shape={{ height: 40, width: 200 }} />,
  none: <SmallEmptyState withMarginTop={false} text="nothing there" />,
};
const asked = { isFetching: false, isError: false, refetch: () => {} };
const draw = (names: string[]) => <Body>{names.join(', ')}</Body>;

export default {
  'on its way': (
    <Answer {...looks} to={{ ...asked, isFetching: true }}>
      {draw}
    </Answer>
  ),
  failed: (
    <Answer {...looks} to={{ ...asked, isError: true }}>
      {draw}
    </Answer>
  ),
  'failed in a tile': (
    <Answer small {...looks} to={{ ...asked, isError: true }}>
      {draw}
    </Answer>
  ),
  'nothing there': (
    <Answer {...looks} to={{ ...asked, currentData: [] }}>
      {draw}
    </Answer>
  ),
  'there, though it could not be had anew': (
    <Answer {...looks} to={{ ...asked, isError: true, currentData: ['Ann', 'Bob'] }}>
      {draw}
    </Answer>
  ),
};
