import { Sports } from '@/constants/sports';
import { useT } from '@/hooks/useT';
import { BottomSheetHeader } from '@/kit/sheets/BottomSheetHeader';
import { useBottomSheetInModal } from '@/kit/sheets/useBottomSheetInModal';
import { selectLineupBuilderSport } from '@/store/lineupBuilder/selectors';
import { useAppSelector } from '@/store/store';
import { BasketballLegend } from './BasketballLegend';
import { FootballLegend } from './FootballLegend';

/** Bottom sheet that explains the player stats in the lineup builder. */
export const LineupBuilderLegend = () => {
  const t = useT();
  const sport = useAppSelector(selectLineupBuilderSport);
  const { BottomSheet, closeBottomSheet } = useBottomSheetInModal({
    noHandle: true,
    enableDynamicSizing: false,
    backgroundColorRef: 'surfaceContainerHigh',
  });
  return (
    <BottomSheet
      header={
        <BottomSheetHeader
          displayDragIndicator
          noBorder
          title={t('lineupBuilder.legend.title')}
          closeBottomSheet={closeBottomSheet}
        />
      }
    >
      {sport === Sports.VexaloFootball && <FootballLegend />}
      {sport === Sports.VexaloBasketball && <BasketballLegend />}
    </BottomSheet>
  );
};
