import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ClearOfNotch } from '@/kit/ClearOfNotch';
import { listStyles } from './listStyles';

/** A whole screen, clear of the notch; the brand's green shows above its page. */
export const MainContainer = ({ children }: { children: ReactNode }) => (
  <ClearOfNotch style={listStyles.mainContainer}>
    <View style={styles.page}>{children}</View>
  </ClearOfNotch>
);

const styles = StyleSheet.create({ page: { flex: 1, width: '100%' } });
