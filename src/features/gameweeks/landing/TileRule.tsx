import { StyleSheet } from 'react-native';
import { ThemedView } from '@/kit/themed/ThemedView';
import { SPACING } from '@/theme/scales';

/** Between what a tile leads to and the first of it. */
export const TileRule = () => <ThemedView backgroundColorRef="outlineVariant" style={styles.rule} />;

const styles = StyleSheet.create({ rule: { height: 1, marginVertical: SPACING.m } });
