import { StyleSheet, View } from 'react-native';
import { SPACING } from '@/theme/sizes';
import { Captain } from './Captain';

/** The badge in the corner of a captain's card. */
export const SmallCaptainIndicator = () => (
  <View style={styles.corner}>
    <Captain width={18} />
  </View>
);

const styles = StyleSheet.create({ corner: { left: SPACING.xxs, position: 'absolute', top: SPACING.xxs } });
