import { IconButton } from '@/kit/buttons/IconButton';
import { BottomSheetHeader } from './BottomSheetHeader';

const nothing = () => {};
const long = 'A title that is much too long for one line beside its two icons';

export default {
  'title alone': <BottomSheetHeader title="Log in failed" noBorder />,
  'all at once': (
    <BottomSheetHeader
      displayDragIndicator
      title="Log in to Quillbit"
      subtitle="Legacy account"
      closeBottomSheet={nothing}
    />
  ),
  'long, with icons': (
    <BottomSheetHeader
      title={long}
      closeBottomSheet={nothing}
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
