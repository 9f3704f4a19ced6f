import { StyleSheet } from 'react-native';
import { ThemedView } from '@/kit/themed/ThemedView';
import { BOTTOM_SHEET_MARGIN_TOP, BORDER_RADIUS, DRAG_INDICATOR_HEIGHT, DRAG_INDICATOR_WIDTH } from '@/theme/sizes';
import type { ColorRef } from '@/theme/themeColors';

export const BottomSheetHandle = ({ backgroundColorRef = 'outlineVariant' }: { backgroundColorRef?: ColorRef }) => (
  <ThemedView backgroundColorRef={backgroundColorRef} style={styles.bar} />
);

const styles = StyleSheet.create({
  bar: {
    alignSelf: 'center',
    borderRadius: BORDER_RADIUS.medium,
    height: DRAG_INDICATOR_HEIGHT,
    marginTop: BOTTOM_SHEET_MARGIN_TOP,
    width: DRAG_INDICATOR_WIDTH,
  },
});
