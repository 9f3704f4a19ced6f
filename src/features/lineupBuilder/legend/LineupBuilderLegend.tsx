import { Sports } from '@/constants/sports';
import { useWrite } from '@/hooks/useWrite';
import { BottomSheetHeader } from '@/kit/sheets/BottomSheetHeader';
import { useBottomSheetInModal } from '@/kit/sheets/useBottomSheetInModal';
import { selectLineupBuilderSport } from '@/store/lineupBuilder/selectors';
import { useAppSelector } from '@/store/store';
import { BasketballLegend } from './BasketballLegend';
import { FootballLegend } from './FootballLegend';

/** What the figures of the lineup builder's players mean. */
export const LineupBuilderLegend = () => {
  const write = useWrite();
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
          title={write('lineupBuilder.legend.title')}
          closeBottomSheet={closeBottomSheet}
        />
      }
    >
      {sport === Sports.VexaloFootball && <FootballLegend />}
      {sport === Sports.VexaloBasketball && <BasketballLegend />}
    </BottomSheet>
  );
};
