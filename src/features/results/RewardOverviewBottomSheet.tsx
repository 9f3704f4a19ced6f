import { useGoBack } from '@/hooks/useGoBack';
import { useTranslate } from '@/hooks/useTranslate';
import { BottomSheetHeader } from '@/kit/sheets/BottomSheetHeader';
import { SheetScrollView } from '@/kit/sheets/SheetScrollView';
import { useBottomSheetInModal } from '@/kit/sheets/useBottomSheetInModal';
import type { ScreenProps } from '@/navigation/routeParameters';
import { upperFirst } from '@/utils/upperFirst';
import { RewardOverviewBody } from './RewardOverviewBody';

export const RewardOverviewBottomSheet = ({ route }: ScreenProps<'RewardOverview'>) => {
  const translate = useTranslate();
  const goBack = useGoBack();
  const { BottomSheet, closeBottomSheet } = useBottomSheetInModal({
    noHandle: true,
    onClose: () => goBack('RewardOverview'),
  });
  return (
    <BottomSheet
      header={
        <BottomSheetHeader
          displayDragIndicator
          noBorder
          backgroundColorRef="surfaceContainer"
          title={upperFirst(translate('gwCenter.lineups.rewards.pointsToNextReward'))}
          closeBottomSheet={closeBottomSheet}
        />
      }
    >
      <SheetScrollView>
        <RewardOverviewBody {...route.params} />
      </SheetScrollView>
    </BottomSheet>
  );
};
