import { StyleSheet, View } from 'react-native';
import { Body } from '@/kit/text/Body';
import { Label } from '@/kit/text/Label';
import { singleLine } from '@/theme/fonts';
import { SPACING } from '@/theme/sizes';
import type { ColorRef } from '@/theme/themeColors';

interface DetailRowProps {
  /** Beginning of the title, in a lighter color. */
  prefix?: string;
  title?: string | null;
  value: string;
  /** Color of the value. */
  colorRef?: ColorRef;
}

export const DetailRow = ({ prefix, title, value, colorRef }: DetailRowProps) => (
  <View style={styles.line}>
    <Body style={styles.title} {...singleLine}>
      {!!prefix && <Body colorRef="onSurfaceVariant">{`${prefix} `}</Body>}
      {title}
    </Body>
    <Label size="large" colorRef={colorRef}>
      {value}
    </Label>
  </View>
);

const styles = StyleSheet.create({
  line: { alignItems: 'center', flexDirection: 'row', gap: SPACING.s, justifyContent: 'space-between', width: '100%' },
  title: { flexShrink: 1 },
});
