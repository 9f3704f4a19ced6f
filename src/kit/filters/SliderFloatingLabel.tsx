import { StyleSheet, View } from 'react-native';
import { Label } from '@/kit/text/Label';
import { ThemedView } from '@/kit/themed/ThemedView';
import { BORDER_RADIUS, SPACING } from '@/theme/sizes';

const LABEL_SIZE = 32;

/** Teardrop-shaped label that points to the thumb below and shows its value. */
export const SliderFloatingLabel = ({ text }: { text: string }) => (
  <View style={styles.drop}>
    <ThemedView backgroundColorRef="primary" style={[StyleSheet.absoluteFill, styles.point]} />
    <Label size="large" colorRef="white" style={styles.text}>
      {text}
    </Label>
  </View>
);

const styles = StyleSheet.create({
  drop: {
    alignItems: 'center',
    height: LABEL_SIZE,
    justifyContent: 'center',
    marginBottom: SPACING.xs,
    width: LABEL_SIZE,
  },
  point: {
    borderRadius: BORDER_RADIUS.halfCircle,
    borderBottomRightRadius: 0,
    transform: [{ translateY: 1 }, { rotate: '45deg' }],
  },
  text: { textAlign: 'center' },
});
