import { StyleSheet } from 'react-native';
import { LogoColors, QBLoading } from '@/kit/icons/QBLoading';
import { ThemedView } from '@/kit/themed/ThemedView';

/** While a sign-in is on its way. */
export const WaitingScreen = () => (
  <ThemedView backgroundColorRef="secondaryFixed" style={styles.page}>
    <QBLoading color={LogoColors.green} />
  </ThemedView>
);

const styles = StyleSheet.create({ page: { flex: 1, justifyContent: 'center' } });
