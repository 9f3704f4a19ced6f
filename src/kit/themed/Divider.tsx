import { StyleSheet, View, type DimensionValue, type StyleProp, type ViewStyle } from 'react-native';
import { useThemeColor } from '@/hooks/useThemeColor';
import { boxColorStyle } from '@/theme/colorStyles';
import type { ColorRef } from '@/theme/themeColors';

export interface DividerProps {
  /** Makes it upright. */
  height?: DimensionValue;
  colorRef?: ColorRef;
  style?: StyleProp<ViewStyle>;
}

/** A thin line between two things: one above the other or, with a height, side by side. */
export const Divider = ({ height, colorRef = 'outlineVariant', style }: DividerProps) => {
  const color = useThemeColor(colorRef);
  const shape = height === undefined ? styles.across : { height, width: 1 };
  return <View style={[boxColorStyle(color, 'transparent'), shape, style]} />;
};

const styles = StyleSheet.create({ across: { height: 1, width: '100%' } });
