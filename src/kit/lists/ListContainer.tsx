import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, type StyleProp, type ViewStyle } from 'react-native';
import { ThemedView } from '@/kit/themed/ThemedView';
import { layout } from '@/theme/sizes';
import type { ColorRef } from '@/theme/themeColors';
import { listStyles } from './listStyles';

export interface ListContainerProps {
  children: ReactNode;
  backgroundColorRef?: ColorRef;
  style?: StyleProp<ViewStyle>;
}

export const ListContainer = ({ children, backgroundColorRef = 'surface', style }: ListContainerProps) => {
  const window = useWindowDimensions();
  const isLandscape = window.width > window.height;
  return (
    <ThemedView
      backgroundColorRef={backgroundColorRef}
      style={[styles.list, style, isLandscape && listStyles.landscapeListContainer]}
    >
      {children}
    </ThemedView>
  );
};

const styles = StyleSheet.create({ list: { flex: 1, width: layout.width, zIndex: 10 } });
