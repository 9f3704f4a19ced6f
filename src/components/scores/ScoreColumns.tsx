import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useWrite } from '@/hooks/useWrite';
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

/** A score between the two that it is made of. */
export const ScoreColumns = ({ left, leftCaption, children, right, rightCaption }: ScoreColumnsProps) => {
  const write = useWrite();
  const side = (score: ReactNode, caption: TextKey) => (
    <View collapsable={false} style={styles.column}>
      {score}
      <Label size="small" colorRef="onSurfaceVariant" {...singleLine}>
        {write(caption)}
      </Label>
    </View>
  );
  return (
    <View style={styles.row}>
      {side(left, leftCaption)}
      <View collapsable={false} style={styles.column}>
        {children}
      </View>
      {side(right, rightCaption)}
    </View>
  );
};

const styles = StyleSheet.create({
  row: { alignItems: 'flex-start', flexDirection: 'row', width: '100%' },
  column: { alignItems: 'center', flex: 1, gap: SPACING.xs },
});
