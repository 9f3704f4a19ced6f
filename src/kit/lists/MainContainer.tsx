import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { TopSafeArea } from '@/kit/TopSafeArea';
import { listStyles } from './listStyles';

/** Container for a whole screen. Its content starts below the top safe area, which is filled with the brand's green. */
export const MainContainer = ({ children }: { children: ReactNode }) => (
  <TopSafeArea style={listStyles.mainContainer}>
    <View style={styles.page}>{children}</View>
  </TopSafeArea>
);

const styles = StyleSheet.create({ page: { flex: 1, width: '100%' } });
