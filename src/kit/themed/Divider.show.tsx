import { StyleSheet, View } from 'react-native';
import { ThemedText } from '@/kit/themed/ThemedText';
import { SPACING } from '@/theme/sizes';
import { Divider } from './Divider';

const styles = StyleSheet.create({ row: { alignItems: 'center', flexDirection: 'row', gap: SPACING.m } });

export default {
  across: (
    <View>
      <ThemedText>above</ThemedText>
      <Divider />
      <ThemedText>below</ThemedText>
    </View>
  ),
  upright: (
    <View style={styles.row}>
      <ThemedText>left</ThemedText>
      <Divider height={SPACING.l} colorRef="primary" />
      <ThemedText>right</ThemedText>
    </View>
  ),
};
