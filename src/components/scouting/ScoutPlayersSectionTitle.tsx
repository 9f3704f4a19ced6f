import { StyleSheet } from 'react-native';
import { Title } from '@/kit/text/Title';
import { MAIN_CONTAINER_PADDING, SPACING } from '@/theme/sizes';

/** The title of a section in the scouting overview. */
export const ScoutPlayersSectionTitle = ({ title }: { title: string }) => (
  <Title role="heading" size="small" style={styles.title}>
    {title}
  </Title>
);

const styles = StyleSheet.create({ title: { marginBottom: SPACING.m, marginLeft: MAIN_CONTAINER_PADDING } });
