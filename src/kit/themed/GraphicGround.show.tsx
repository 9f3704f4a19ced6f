import { StyleSheet } from 'react-native';
import { Body } from '@/kit/text/Body';
import { SPACING } from '@/theme/sizes';
import { GraphicGround } from './GraphicGround';

const styles = StyleSheet.create({ content: { padding: SPACING.xl } });

export default {
  ordinary: (
    <GraphicGround contentStyle={styles.content}>
      <Body>words</Body>
    </GraphicGround>
  ),
};
