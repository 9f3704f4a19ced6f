import { StyleSheet, View } from 'react-native';
import { Body } from '@/kit/text/Body';
import { SPACING } from '@/theme/sizes';
import { Divider } from './Divider';

const styles = StyleSheet.create({ row: { alignItems: 'center', flexDirection: 'row', gap: SPACING.m } });

export default {
  across: (
    <View>
      <Body>above</Body>
      <Divider />
      <Body>below</Body>
    </View>
  ),
  upright: (
    <View style={styles.row}>
      <Body>left</Body>
      <Divider height={SPACING.l} colorRef="primary" />
      <Body>right</Body>
    </View>
  ),
};
