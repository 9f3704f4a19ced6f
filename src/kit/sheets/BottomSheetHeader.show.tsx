import { IconButton } from '@/kit/buttons/IconButton';
import { BottomSheetHeader } from './BottomSheetHeader';

const noop = () => {};
const longTitle = 'A title that is much too long for one line beside its two icons';

export default {
  'title only': <BottomSheetHeader title="Log in failed" noBorder />,
  'with a drag indicator, a subtitle and a close button': (
    <BottomSheetHeader
      displayDragIndicator
      title="Log in to Quillbit"
      subtitle="Legacy account"
      closeBottomSheet={noop}
    />
  ),
  'long title with icons': (
    <BottomSheetHeader
      title={longTitle}
      closeBottomSheet={noop}
      rightIconsNumber={2}
      rightIcons={
        <>
          <IconButton neutral icon="Reset" />
          <IconButton neutral icon="Close" />
        </>
      }
    />
  ),
};
