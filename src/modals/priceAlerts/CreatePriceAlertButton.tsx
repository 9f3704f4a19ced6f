import { StyleSheet } from 'react-native';
import { FilledButton } from '@/components/buttons/FilledButton';
import { ThemedView } from '@/components/themed/ThemedView';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useTranslate } from '@/hooks/useTranslate';
import { selectCanCreateMarketNotifications } from '@/store/notifications/selectors';
import { useAppSelector } from '@/store/store';
import { FLOATING_BUTTON_TOTAL_HEIGHT } from '@/theme/buttonSizes';
import { layout, MAIN_CONTAINER_PADDING } from '@/theme/layout';
import { upperFirst } from '@/utils/upperFirst';

interface CreatePriceAlertButtonProps {
  playerId: string;
  playerName: string;
  closeModal: () => void;
}

/** The foot of a player's alerts. */
export const CreatePriceAlertButton = ({ playerId, playerName, closeModal }: CreatePriceAlertButtonProps) => {
  const translate = useTranslate();
  const push = useNavigationPush();
  const canCreate = useAppSelector(selectCanCreateMarketNotifications);
  const create = () => {
    closeModal();
    push('CreatePriceAlertModal', { playerId, playerName });
  };
  return (
    <ThemedView backgroundColorRef="surfaceContainerHigh" borderColorRef="outlineVariant" style={styles.foot}>
      <FilledButton
        primary
        disabled={!canCreate}
        title={upperFirst(translate('notifications.priceAlerts.createPriceAlert'))}
        onPress={create}
      />
    </ThemedView>
  );
};

const styles = StyleSheet.create({
  foot: {
    borderTopWidth: 1,
    bottom: 0,
    height: FLOATING_BUTTON_TOTAL_HEIGHT + layout.bottomInset,
    justifyContent: 'center',
    left: 0,
    paddingBottom: layout.bottomInset,
    paddingHorizontal: MAIN_CONTAINER_PADDING,
    position: 'absolute',
    right: 0,
  },
});
