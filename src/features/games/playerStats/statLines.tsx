import { StyleSheet, View } from 'react-native';
import { useLocalizeNumber } from '@/hooks/useLocalizeNumber';
import { useT } from '@/hooks/useT';
import { Label } from '@/kit/text/Label';
import { Title } from '@/kit/text/Title';
import { SPACING } from '@/theme/sizes';
import type { ColorRef } from '@/theme/themeColors';
import { upperFirst } from '@/utils/upperFirst';

export const DETAILED_STATS_LINE_HEIGHT = 34;

export const getPointsColorRef = (points: number): ColorRef => {
  if (points < 0) return 'qualityScaleVeryBadOnSurfaceContainer';
  return points > 0 ? 'qualityScaleVeryGoodOnSurfaceContainer' : 'onSurfaceVariant';
};

/** Title row of a stats table, with the total points. */
export const MainStatLine = ({ name, value }: { name: string; value: number }) => {
  const localizeNumber = useLocalizeNumber();
  return (
    <View style={styles.main}>
      <Title role="heading" size="small" colorRef="onSurfaceVariant" style={styles.name}>
        {upperFirst(name)}
      </Title>
      <Title size="small" colorRef={getPointsColorRef(value)}>
        {localizeNumber(value, 1)}
      </Title>
    </View>
  );
};

/** Column titles for the counts and points. */
export const HeaderStatLine = () => {
  const t = useT();
  return (
    <View style={styles.header}>
      {(['statsLabel', 'points'] as const).map((key) => (
        <Label key={key} size="small" colorRef="onSurfaceVariant">
          {t(`playerStatsModal.${key}`)}
        </Label>
      ))}
    </View>
  );
};

const row = { flexDirection: 'row', justifyContent: 'space-between', paddingHorizontal: SPACING.m } as const;
const styles = StyleSheet.create({
  main: { ...row, alignItems: 'center', gap: SPACING.s, paddingVertical: SPACING.m },
  name: { flexShrink: 1 },
  header: { ...row, paddingBottom: SPACING.xs },
});
