import { StyleSheet, View, type DimensionValue, type StyleProp, type ViewStyle } from 'react-native';
import { useThemeColor } from '@/hooks/useThemeColor';
import { getBoxColorStyle } from '@/theme/colorStyles';
import type { ColorRef } from '@/theme/themeColors';

export interface DividerProps {
  /** Makes the divider vertical. */
  height?: DimensionValue;
  colorRef?: ColorRef;
  style?: StyleProp<ViewStyle>;
}

/** Thin line between two elements. It is horizontal or, with a `height`, vertical. */
export const Divider = ({ height, colorRef = 'outlineVariant', style }: DividerProps) => {
  const color = useThemeColor(colorRef);
  const sizeStyle = height === undefined ? styles.across : { height, width: 1 };
  return <View style={[getBoxColorStyle(color, 'transparent'), sizeStyle, style]} />;
};

const styles = StyleSheet.create({ across: { height: 1, width: '100%' } });
