import { StyleSheet, View } from 'react-native';
import { TradableUppercaseScarcities as Scarcities } from '@/constants/scarcities';
import { useTranslate } from '@/hooks/useTranslate';
import { ScarcityDotNoMargin } from '@/kit/icons/ScarcityDot';
import { Label } from '@/kit/text/Label';
import type { StatsAmountRecord, GalleryValueByScarcity } from '@/records/managerStats';
import { singleLine } from '@/theme/fonts';
import { SPACING } from '@/theme/sizes';
import { useFormatStatsAmount } from './useFormatStatsAmount';

const SCARCITY_COLUMNS = [
  [Scarcities.Limited, Scarcities.SuperRare],
  [Scarcities.Rare, Scarcities.Unique],
];

const ScarcityValue = ({ scarcity, value }: { scarcity: Scarcities; value?: StatsAmountRecord }) => {
  const translate = useTranslate();
  const formattedValue = useFormatStatsAmount()(value?.primary);
  return (
    <View
      accessible
      role="img"
      aria-label={`${translate(`scarcities.${scarcity}`)}, ${formattedValue}`}
      style={styles.value}
    >
      <ScarcityDotNoMargin scarcity={scarcity} diameter={10} />
      <Label size="small" colorRef="onSurfaceVariant" {...singleLine}>
        {formattedValue}
      </Label>
    </View>
  );
};

/** Total value of the manager's cards by scarcity. */
export const GamingStatsScarcityValue = ({
  galleryValByScarcity,
}: {
  galleryValByScarcity: GalleryValueByScarcity;
}) => (
  <View style={styles.row}>
    {SCARCITY_COLUMNS.map((scarcities, index) => (
      <View key={index} style={styles.column}>
        {scarcities.map((scarcity) => (
          <ScarcityValue key={scarcity} scarcity={scarcity} value={galleryValByScarcity[scarcity]} />
        ))}
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: { flex: 1, flexDirection: 'row', gap: SPACING.m },
  column: { flex: 1, justifyContent: 'space-evenly' },
  value: { alignItems: 'center', flexDirection: 'row', gap: SPACING.xxs },
});
