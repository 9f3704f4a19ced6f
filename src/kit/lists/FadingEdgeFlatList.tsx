import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useThemeColor } from '@/hooks/useThemeColor';
import { OPACITY_VALUES } from '@/theme/opacityValues';
import { BORDER_RADIUS } from '@/theme/sizes';
import type { ColorRef } from '@/theme/themeColors';

interface FadingEdgeFlatListProps {
  children: ReactNode;
  /** Color of the background behind the list. */
  colorRef?: ColorRef;
}

/** Fades out both ends of horizontally scrolling content, to show that it continues. */
export const FadingEdgeFlatList = ({ children, colorRef = 'surfaceContainer' }: FadingEdgeFlatListProps) => {
  const edgeColor = useThemeColor(colorRef, {}, OPACITY_VALUES['[80]']);
  const middleColor = useThemeColor(colorRef, {}, OPACITY_VALUES['[60]']);
  const transparentColor = useThemeColor(colorRef, {}, OPACITY_VALUES['[0]']);
  return (
    <View style={styles.box}>
      {children}
      <LinearGradient
        colors={[edgeColor, middleColor, transparentColor, transparentColor, middleColor, edgeColor]}
        locations={[0, 0.025, 0.05, 0.95, 0.975, 1]}
        start={{ x: 0, y: 0 }}
        end={{ x: 1, y: 0 }}
        style={styles.fade}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  box: { borderRadius: BORDER_RADIUS.small, overflow: 'hidden' },
  fade: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
});
