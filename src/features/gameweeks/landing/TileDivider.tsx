import { StyleSheet } from 'react-native';
import { Divider } from '@/kit/themed/Divider';
import { SPACING } from '@/theme/sizes';

/** Divider between the title and the content of a tile. */
export const TileDivider = () => <Divider style={styles.rule} />;

const styles = StyleSheet.create({ rule: { marginVertical: SPACING.m } });
