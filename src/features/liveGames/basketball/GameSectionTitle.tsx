import { StyleSheet } from 'react-native';
import { Title } from '@/kit/text/Title';
import { SPACING } from '@/theme/sizes';

export const GameSectionTitle = ({ title }: { title: string }) => (
  <Title role="heading" size="small" style={styles.title}>
    {title}
  </Title>
);

const styles = StyleSheet.create({ title: { marginVertical: SPACING.l } });
