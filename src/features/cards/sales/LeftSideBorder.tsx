import { StyleSheet } from 'react-native';
import { ThemedView } from '@/kit/themed/ThemedView';

export const COLORED_SIDE_WIDTH = 8;

/** The coloured left edge of a row, which clips it to its own corners. */
export const LeftSideBorder = () => <ThemedView backgroundColorRef="vexaloBrand" style={styles.edge} />;

const styles = StyleSheet.create({
  edge: { bottom: 0, left: 0, position: 'absolute', top: 0, width: COLORED_SIDE_WIDTH },
});
