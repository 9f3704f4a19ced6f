import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { listStyles } from './listStyles';

/** A whole screen, clear of the notch; the brand's green shows above its page. */
export const MainContainer = ({ children }: { children: ReactNode }) => (
  <SafeAreaView edges={['top']} style={listStyles.mainContainer}>
    <View style={styles.page}>{children}</View>
  </SafeAreaView>
);

const styles = StyleSheet.create({ page: { flex: 1, width: '100%' } });
