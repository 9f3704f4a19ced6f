import { StyleSheet, View } from 'react-native';
import { ThemedView } from '@/kit/themed/ThemedView';
import { BORDER_RADIUS, DISABLED_OPACITY, ELEVATIONS } from '@/theme/sizes';

/** Diameter of the visible thumb. */
const THUMB_SIZE = 20;
export const THUMB_CONTAINER_WIDTH = 30;
export const THUMB_CONTAINER_HEIGHT = 30;

export const SliderThumb = ({ disabled = false }: { disabled?: boolean }) => (
  <View style={styles.box}>
    <ThemedView style={styles.thumb}>
      <ThemedView
        backgroundColorRef={disabled ? 'onDisable' : 'primary'}
        style={[styles.thumb, disabled ? styles.disabled : ELEVATIONS.medium]}
      />
    </ThemedView>
  </View>
);

const styles = StyleSheet.create({
  box: {
    alignItems: 'center',
    height: THUMB_CONTAINER_HEIGHT,
    justifyContent: 'center',
    width: THUMB_CONTAINER_WIDTH,
  },
  thumb: { borderRadius: BORDER_RADIUS.halfCircle, height: THUMB_SIZE, width: THUMB_SIZE },
  // Has no shadow, because it would be visible through the thumb.
  disabled: { opacity: DISABLED_OPACITY },
});
