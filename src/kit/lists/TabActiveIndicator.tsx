import { StyleSheet } from 'react-native';
import { ThemedView } from '@/kit/themed/ThemedView';

export const INDICATOR_HEIGHT = 3;

export interface TabActiveIndicatorProps {
  width?: number;
  onSecondary?: boolean;
}

/** Line under the active tab. */
export const TabActiveIndicator = ({ width = 0, onSecondary = false }: TabActiveIndicatorProps) => (
  <ThemedView backgroundColorRef={onSecondary ? 'white' : 'primary'} style={[styles.line, { width }]} />
);

const styles = StyleSheet.create({ line: { height: INDICATOR_HEIGHT } });
