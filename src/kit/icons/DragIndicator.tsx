import { StyleSheet } from 'react-native';
import { ThemedView } from '@/kit/themed/ThemedView';
import { BORDER_RADIUS } from '@/theme/sizes';

/** Drag handle at the top of a bottom sheet. */
export const DragIndicator = () => <ThemedView backgroundColorRef="outline" style={styles.handle} />;

const styles = StyleSheet.create({
  handle: { alignSelf: 'center', borderRadius: BORDER_RADIUS.large, height: 4, width: 40 },
});
