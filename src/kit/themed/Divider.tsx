import { StyleSheet, View, type DimensionValue, type StyleProp, type ViewStyle } from 'react-native';
import { useThemeColor } from '@/hooks/useThemeColor';
import { getBoxColorStyle } from '@/theme/colorStyles';
import type { ColorRef } from '@/theme/themeColors';

export interface DividerProps {
  /** Height of a vertical divider. Without it, the divider is horizontal. */
  height?: DimensionValue;
  colorRef?: ColorRef;
  style?: StyleProp<ViewStyle>;
}

/** Thin line between two elements. */
export const Divider = ({ height, colorRef = 'outlineVariant', style }: DividerProps) => {
  const color = useThemeColor(colorRef);
  const sizeStyle = height === undefined ? styles.across : { height, width: 1 };
  return <View style={[getBoxColorStyle(color, 'transparent'), sizeStyle, style]} />;
};

const styles = StyleSheet.create({ across: { height: 1, width: '100%' } });
