import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useT } from '@/hooks/useT';
import type { TextKey } from '@/i18n/translate';
import { Label } from '@/kit/text/Label';
import { singleLine } from '@/theme/fonts';
import { SPACING } from '@/theme/sizes';

interface ScoreColumnsProps {
  left: ReactNode;
  leftCaption: TextKey;
  children: ReactNode;
  right: ReactNode;
  rightCaption: TextKey;
}

/** Shows a score between the two partial scores that make it up. */
export const ScoreColumns = ({ left, leftCaption, children, right, rightCaption }: ScoreColumnsProps) => {
  const t = useT();
  const renderPartialScore = (score: ReactNode, caption: TextKey) => (
    <View collapsable={false} style={styles.column}>
      {score}
      <Label size="small" colorRef="onSurfaceVariant" {...singleLine}>
        {t(caption)}
      </Label>
    </View>
  );
  return (
    <View style={styles.row}>
      {renderPartialScore(left, leftCaption)}
      <View collapsable={false} style={styles.column}>
        {children}
      </View>
      {renderPartialScore(right, rightCaption)}
    </View>
  );
};

const styles = StyleSheet.create({
  row: { alignItems: 'flex-start', flexDirection: 'row', width: '100%' },
  column: { alignItems: 'center', flex: 1, gap: SPACING.xs },
});
