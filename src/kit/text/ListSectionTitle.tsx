import { StyleSheet } from 'react-native';
import { SPACING } from '@/theme/sizes';
import { Title } from './Title';

export const ListSectionTitle = ({ label }: { label: string }) => (
  <Title role="heading" size="small" colorRef="onSurfaceVariant" style={styles.title}>
    {label}
  </Title>
);

const styles = StyleSheet.create({ title: { marginVertical: SPACING.s } });
