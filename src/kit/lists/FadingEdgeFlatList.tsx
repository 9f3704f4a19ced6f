import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useThemeColor } from '@/hooks/useThemeColor';
import { OPACITY_VALUES } from '@/theme/opacityValues';
import { BORDER_RADIUS } from '@/theme/sizes';
import type { ColorRef } from '@/theme/themeColors';

interface FadingEdgeFlatListProps {
  children: ReactNode;
  /** The colour of the ground on which it lies. */
  colorRef?: ColorRef;
}

/** What scrolls sideways. The colour of the ground over both ends says that it goes on there. */
export const FadingEdgeFlatList = ({ children, colorRef = 'surfaceContainer' }: FadingEdgeFlatListProps) => {
  const end = useThemeColor(colorRef, {}, OPACITY_VALUES['[80]']);
  const nearEnd = useThemeColor(colorRef, {}, OPACITY_VALUES['[60]']);
  const clear = useThemeColor(colorRef, {}, OPACITY_VALUES['[0]']);
  return (
    <View style={styles.box}>
      {children}
      <LinearGradient
        colors={[end, nearEnd, clear, clear, nearEnd, end]}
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
