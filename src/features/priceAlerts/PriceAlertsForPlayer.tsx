import { useT } from '@/hooks/useT';
import { BottomSheetHeader } from '@/kit/sheets/BottomSheetHeader';
import { SheetScrollView } from '@/kit/sheets/SheetScrollView';
import { useBottomSheetInModal } from '@/kit/sheets/useBottomSheetInModal';
import type { ScreenProps } from '@/navigation/routeParameters';
import { selectPlayerById } from '@/store/players/selectors';
import { useAppSelector } from '@/store/store';
import { FLOATING_BUTTON_TOTAL_HEIGHT } from '@/theme/sizes';
import { CreatePriceAlertButton } from './CreatePriceAlertButton';
import { PriceAlertsForPlayerBody } from './PriceAlertsForPlayerBody';

export const PriceAlertsForPlayer = ({ route }: ScreenProps<'PriceAlertsForPlayer'>) => {
  const { playerId = '', playerName: initialPlayerName = '', type } = route.params;
  const t = useT();
  const playerName = useAppSelector((state) => selectPlayerById(state, playerId)?.DisplayName) ?? initialPlayerName;
  const { BottomSheet, closeBottomSheet } = useBottomSheetInModal({
    backgroundColorRef: 'surfaceContainerHigh',
    noHandle: true,
  });
  return (
    <BottomSheet
      header={
        <BottomSheetHeader
          displayDragIndicator
          title={t('notifications.priceAlerts.myPriceAlerts')}
          subtitle={playerName}
          closeBottomSheet={closeBottomSheet}
        />
      }
      footer={
        <CreatePriceAlertButton playerId={playerId} playerName={playerName} type={type} closeModal={closeBottomSheet} />
      }
    >
      <SheetScrollView extraFooterHeight={FLOATING_BUTTON_TOTAL_HEIGHT}>
        <PriceAlertsForPlayerBody playerId={playerId} playerName={playerName} />
      </SheetScrollView>
    </BottomSheet>
  );
};
