import { StyleSheet } from 'react-native';
import { Divider } from '@/kit/themed/Divider';
import { SPACING } from '@/theme/sizes';

/** Between what a tile leads to and the first of it. */
export const TileRule = () => <Divider style={styles.rule} />;

const styles = StyleSheet.create({ rule: { marginVertical: SPACING.m } });
