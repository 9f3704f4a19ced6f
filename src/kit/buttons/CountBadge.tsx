import { StyleSheet } from 'react-native';
import { Label } from '@/kit/text/Label';
import { ThemedView } from '@/kit/themed/ThemedView';
import { BORDER_RADIUS } from '@/theme/sizes';

/** Badge that shows the number of active filters on a button. */
export const CountBadge = ({ count, length }: { count: number; length: number }) => (
  <ThemedView backgroundColorRef="primary" style={[styles.badge, { width: length, height: length }]}>
    <Label size="small" colorRef="onPrimary">
      {count}
    </Label>
  </ThemedView>
);

const styles = StyleSheet.create({
  badge: { alignItems: 'center', borderRadius: BORDER_RADIUS.fullCircle, justifyContent: 'center' },
});
