import { StyleSheet } from 'react-native';
import { Body } from '@/kit/text/Body';
import { SPACING } from '@/theme/sizes';
import { GraphicBackground } from './GraphicBackground';

const styles = StyleSheet.create({ content: { padding: SPACING.xl } });

export default {
  ordinary: (
    <GraphicBackground contentStyle={styles.content}>
      <Body>words</Body>
    </GraphicBackground>
  ),
};
