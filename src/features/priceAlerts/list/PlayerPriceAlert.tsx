import { StyleSheet, View } from 'react-native';
import { CardAccessibilityTarget } from '@/components/cards/CardAccessibilityTarget';
import { PriceAlertLastUpdates } from '@/features/priceAlerts/PriceAlertLastUpdates';
import { PriceAlertTags } from '@/features/priceAlerts/PriceAlertTags';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { IconButton } from '@/kit/buttons/IconButton';
import { Divider } from '@/kit/themed/Divider';
import { ThemedTouchableOpacity } from '@/kit/themed/ThemedTouchableOpacity';
import { selectPlayerById } from '@/store/players/selectors';
import { deletePriceAlert } from '@/store/priceAlerts/operations';
import { selectPriceAlertById } from '@/store/priceAlerts/selectors';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { MAIN_CONTAINER_PADDING, BORDER_RADIUS, SPACING } from '@/theme/sizes';
import { DeleteOnSwipeLeft } from './DeleteOnSwipeLeft';
import { PriceAlertPlayerInfo } from './PriceAlertPlayerInfo';
import { PriceAlertPrices } from './PriceAlertPrices';
import { PRICE_ALERTS_CARD_HEIGHT, PRICE_ALERTS_SEPARATOR_HEIGHT } from './priceAlertSizes';
import { PriceAlertType } from './PriceAlertType';

/** A price alert in the user's list. */
export const PlayerPriceAlert = ({ alertConfigId }: { alertConfigId: string }) => {
  const dispatch = useAppDispatch();
  const push = useNavigationPush();
  const priceAlert = useAppSelector((state) => selectPriceAlertById(state, alertConfigId));
  const playerId = priceAlert?.playerIds[0] ?? '';
  const player = useAppSelector((state) => selectPlayerById(state, playerId));
  if (!priceAlert) return null;
  const { scarcity } = priceAlert;
  const openPlayer = () => player && push('SelectedPlayer', { id: playerId });
  const deleteAlert = () => void dispatch(deletePriceAlert({ alertConfigId, playerId }));
  return (
    <View style={styles.place}>
      {/* The key closes the swiped card when the list reuses the row for another alert. */}
      <DeleteOnSwipeLeft key={alertConfigId} onDelete={deleteAlert}>
        {(isSwiped) => (
          <ThemedTouchableOpacity accessible={false} onPress={() => !isSwiped && openPlayer()} style={styles.card}>
            <CardAccessibilityTarget role="link" onPress={openPlayer} onDelete={deleteAlert} style={styles.line}>
              <PriceAlertPlayerInfo playerId={playerId} scarcity={scarcity} />
              <PriceAlertType priceAlert={priceAlert} />
            </CardAccessibilityTarget>
            <View accessible style={styles.details}>
              <View style={styles.tags}>
                <PriceAlertTags priceAlert={priceAlert} />
              </View>
              <PriceAlertLastUpdates priceAlert={priceAlert} />
            </View>
            <Divider />
            <View style={styles.line}>
              <PriceAlertPrices playerId={playerId} scarcity={scarcity} />
              <IconButton
                dim
                icon="MoreHoriz"
                of={player?.DisplayName}
                onPress={() => push('PriceAlertOptionsModal', { alertConfigId, playerId })}
              />
            </View>
          </ThemedTouchableOpacity>
        )}
      </DeleteOnSwipeLeft>
    </View>
  );
};

const styles = StyleSheet.create({
  place: { marginBottom: PRICE_ALERTS_SEPARATOR_HEIGHT, marginHorizontal: MAIN_CONTAINER_PADDING },
  card: {
    borderRadius: BORDER_RADIUS.large,
    gap: SPACING.xs,
    justifyContent: 'space-between',
    minHeight: PRICE_ALERTS_CARD_HEIGHT,
    padding: SPACING.m,
    paddingBottom: SPACING.s,
  },
  line: { alignItems: 'center', flexDirection: 'row', gap: SPACING.s, justifyContent: 'space-between' },
  details: { gap: SPACING.xs },
  tags: { flexDirection: 'row', flexWrap: 'wrap', gap: SPACING.xs },
});
