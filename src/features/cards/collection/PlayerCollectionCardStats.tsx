import { StyleSheet, View } from 'react-native';
import { useCurrentMinute } from '@/hooks/useCurrentMinute';
import { useT } from '@/hooks/useT';
import { useTranslate } from '@/hooks/useTranslate';
import { Icon } from '@/kit/icons/Icon';
import { Body } from '@/kit/text/Body';
import { Label } from '@/kit/text/Label';
import { Divider } from '@/kit/themed/Divider';
import { ThemedView } from '@/kit/themed/ThemedView';
import type { CardCollectionMetadataRecord } from '@/records/gallery';
import { singleLine } from '@/theme/fonts';
import { SMALL_ICON_WIDTH, BORDER_RADIUS, DISABLED_OPACITY, SPACING } from '@/theme/sizes';
import { getDaysUntilBonus } from '@/utils/collections';

/** Criteria that earn a card points in its collection, with translation key, metadata field and number of points. */
const POINT_CRITERIA = [
  ['owned', 'owner', 10],
  ['held', 'holding', 10],
  ['onlyOwner', 'firstOwner', 20],
  ['special', 'specialEdition', 20],
  ['serial', 'firstSerialNumber', 30],
  ['jerseyMint', 'shirtMatchingSerialNumber', 30],
] as const;

export const PlayerCollectionCardStats = ({ metadata }: { metadata: CardCollectionMetadataRecord }) => {
  const translate = useTranslate();
  const t = useT();
  const daysUntilBonus = getDaysUntilBonus(metadata.heldSince, useCurrentMinute());
  return (
    <ThemedView backgroundColorRef="surfaceContainerLow" style={styles.box}>
      {POINT_CRITERIA.map(([labelKey, field, points]) => {
        const isMet = metadata[field] > 0;
        return (
          <View key={field} style={[styles.row, !isMet && styles.notMet]}>
            <Body size="small" colorRef="onSurfaceVariant" {...singleLine} style={styles.text}>
              {t(`gallery.collections.breakdown.${labelKey}`)}
            </Body>
            {isMet && <Icon name="CheckSmall" width={SMALL_ICON_WIDTH} colorRef="onSurfaceVariant" />}
            {!isMet && field === 'holding' && daysUntilBonus > 0 && (
              <Body size="small" colorRef="qualityScaleVeryGoodOnSurfaceContainer" {...singleLine} style={styles.text}>
                {`${translate('utils.in')} ${daysUntilBonus} ${translate('time.day', { count: daysUntilBonus })}`}
              </Body>
            )}
            <Label colorRef={isMet ? 'onSurface' : 'onSurfaceVariant'} style={styles.points}>
              {points}
            </Label>
          </View>
        );
      })}
      <Divider />
      <View style={styles.row}>
        <Body size="small" colorRef="onSurfaceVariant">
          {translate('gallery.collections.playerCollectionCards.totalScore')}
        </Body>
        <Icon
          name="ElectricBolt"
          width={SMALL_ICON_WIDTH}
          colorRef="qualityScaleAverageBadQualityContainerBrightFixed"
        />
        <Label style={styles.points}>
          {metadata.total}
          <Body size="small" colorRef="onSurfaceVariant">
            /150
          </Body>
        </Label>
      </View>
    </ThemedView>
  );
};

const styles = StyleSheet.create({
  box: { borderRadius: BORDER_RADIUS.small, flex: 1, justifyContent: 'space-between', padding: SPACING.s },
  row: { alignItems: 'center', flexDirection: 'row', gap: SPACING.xxs },
  notMet: { opacity: DISABLED_OPACITY },
  points: { flexGrow: 1, textAlign: 'right' },
  text: { flexShrink: 1 },
});
