import { StyleSheet, View } from 'react-native';
import { VexaloCardIcon } from '@/components/players/VexaloCardIcon';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useT } from '@/hooks/useT';
import { getPriceAlertTypeLabel } from '@/i18n/priceAlertOptions';
import { IconButton } from '@/kit/buttons/IconButton';
import { Label } from '@/kit/text/Label';
import { Divider } from '@/kit/themed/Divider';
import { ThemedView } from '@/kit/themed/ThemedView';
import type { PriceAlertRecord } from '@/records/priceAlerts';
import { BORDER_RADIUS, SPACING } from '@/theme/sizes';
import { PriceAlertLastUpdates } from './PriceAlertLastUpdates';
import { PriceAlertTags } from './PriceAlertTags';
import { PriceAlertTypeTag } from './PriceAlertTypeTag';

/** An alert in a player's list of price alerts. It may also apply to other players. */
export const PlayerPriceAlertSmall = ({ priceAlert }: { priceAlert: PriceAlertRecord }) => {
  const t = useT();
  const push = useNavigationPush();
  const { alertConfigId, listingType, playerIds, priceFilters, scarcity } = priceAlert;
  const title = [
    t(`notifications.priceAlerts.typeLong.${listingType}`),
    getPriceAlertTypeLabel(priceFilters, listingType),
  ]
    .filter(Boolean)
    .join(' · ');
  return (
    <ThemedView style={styles.card}>
      <View style={styles.header}>
        <View style={styles.texts}>
          <View style={styles.title}>
            <VexaloCardIcon scarcity={scarcity} />
            <Label size="large" numberOfLines={2} style={styles.label}>
              {title}
            </Label>
          </View>
          <View style={styles.tags}>
            <PriceAlertTypeTag priceAlert={priceAlert} />
            <PriceAlertTags skipListingType priceAlert={priceAlert} />
          </View>
        </View>
        <IconButton
          small
          filled
          dim
          icon="MoreHoriz"
          of={title}
          onPress={() => push('PriceAlertOptionsModal', { alertConfigId, playerId: playerIds[0] })}
        />
      </View>
      <Divider />
      <PriceAlertLastUpdates priceAlert={priceAlert} />
    </ThemedView>
  );
};

const styles = StyleSheet.create({
  card: { borderRadius: BORDER_RADIUS.large, gap: SPACING.m, padding: SPACING.m, width: '100%' },
  header: { flexDirection: 'row', gap: SPACING.s },
  texts: { flex: 1, gap: SPACING.s },
  title: { alignItems: 'center', flexDirection: 'row', gap: SPACING.xxs },
  label: { flexShrink: 1 },
  tags: { flexDirection: 'row', flexWrap: 'wrap', gap: SPACING.s },
});
