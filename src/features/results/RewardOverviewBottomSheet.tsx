import { useLineupsAutoRefresh } from '@/hooks/useStandingsAutoRefresh';
import { useT } from '@/hooks/useT';
import { BottomSheetHeader } from '@/kit/sheets/BottomSheetHeader';
import { SheetScrollView } from '@/kit/sheets/SheetScrollView';
import { useBottomSheetInModal } from '@/kit/sheets/useBottomSheetInModal';
import type { ScreenProps } from '@/navigation/routeParameters';
import { selectGameweekOfLineup } from '@/store/results/lineupsSelectors';
import { useAppSelector } from '@/store/store';
import { RewardOverviewBody } from './RewardOverviewBody';

export const RewardOverviewBottomSheet = ({ route }: ScreenProps<'RewardOverview'>) => {
  const t = useT();
  const { BottomSheet, closeBottomSheet } = useBottomSheetInModal({
    noHandle: true,
  });
  const { lineupId, managerSlug } = route.params;
  const gameweek = useAppSelector((state) => selectGameweekOfLineup(state, lineupId));
  useLineupsAutoRefresh(managerSlug, gameweek);
  return (
    <BottomSheet
      header={
        <BottomSheetHeader
          displayDragIndicator
          noBorder
          backgroundColorRef="surfaceContainer"
          title={t('gwCenter.lineups.rewards.pointsToNextReward')}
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
