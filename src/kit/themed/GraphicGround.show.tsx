import { StyleSheet } from 'react-native';
import { ThemedText } from '@/kit/themed/ThemedText';
import { SPACING } from '@/theme/sizes';
import { GraphicGround } from './GraphicGround';

const styles = StyleSheet.create({ content: { padding: SPACING.xl } });

export default {
  ordinary: (
    <GraphicGround contentStyle={styles.content}>
      <ThemedText>words</ThemedText>
    </GraphicGround>
  ),
};
