import { useFreshLineups } from '@/hooks/useFreshStandings';
import { useWrite } from '@/hooks/useWrite';
import { BottomSheetHeader } from '@/kit/sheets/BottomSheetHeader';
import { SheetScrollView } from '@/kit/sheets/SheetScrollView';
import { useBottomSheetInModal } from '@/kit/sheets/useBottomSheetInModal';
import type { ScreenProps } from '@/navigation/routeParameters';
import { selectGameweekOfResult } from '@/store/results/lineupsSelectors';
import { useAppSelector } from '@/store/store';
import { RewardOverviewBody } from './RewardOverviewBody';

export const RewardOverviewBottomSheet = ({ route }: ScreenProps<'RewardOverview'>) => {
  const write = useWrite();
  const { BottomSheet, closeBottomSheet } = useBottomSheetInModal({
    noHandle: true,
  });
  const { lineupId, managerSlug } = route.params;
  const gameweek = useAppSelector((state) => selectGameweekOfResult(state, lineupId));
  useFreshLineups(managerSlug, gameweek);
  return (
    <BottomSheet
      header={
        <BottomSheetHeader
          displayDragIndicator
          noBorder
          backgroundColorRef="surfaceContainer"
          title={write('gwCenter.lineups.rewards.pointsToNextReward')}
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
