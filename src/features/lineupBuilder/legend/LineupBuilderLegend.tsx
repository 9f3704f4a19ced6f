import { Sports } from '@/constants/sports';
import { useGoBack } from '@/hooks/useGoBack';
import { useTranslate } from '@/hooks/useTranslate';
import { BottomSheetHeader } from '@/kit/sheets/BottomSheetHeader';
import { useBottomSheetInModal } from '@/kit/sheets/useBottomSheetInModal';
import { selectLineupBuilderSport } from '@/store/lineupBuilder/selectors';
import { useAppSelector } from '@/store/store';
import { upperFirst } from '@/utils/upperFirst';
import { BasketballLegend } from './BasketballLegend';
import { FootballLegend } from './FootballLegend';

/** What the figures of the lineup builder's players mean. */
export const LineupBuilderLegend = () => {
  const translate = useTranslate();
  const goBack = useGoBack();
  const sport = useAppSelector(selectLineupBuilderSport);
  const { BottomSheet, closeBottomSheet } = useBottomSheetInModal({
    noHandle: true,
    enableDynamicSizing: false,
    backgroundColorRef: 'surfaceContainerHigh',
    onClose: () => goBack('LineupBuilderLegend'),
  });
  return (
    <BottomSheet
      header={
        <BottomSheetHeader
          displayDragIndicator
          title={upperFirst(translate('lineupBuilder.legend.title'))}
          closeBottomSheet={closeBottomSheet}
        />
      }
    >
      {sport === Sports.VexaloFootball && <FootballLegend />}
      {sport === Sports.VexaloBasketball && <BasketballLegend />}
    </BottomSheet>
  );
};
