import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import baseballField from '@/assets/images/lineupBuilder/baseballField.png';
import basketballField from '@/assets/images/lineupBuilder/basketballField.png';
import footballField from '@/assets/images/lineupBuilder/footballField.png';
import { Sports } from '@/constants/sports';
import { useThemeColor } from '@/hooks/useThemeColor';
import { Image } from '@/platform/image';
import { selectLineupBuilderSport } from '@/store/lineupBuilder/selectors';
import { useAppSelector } from '@/store/store';
import { OPACITY_VALUES } from '@/theme/opacityValues';

export const FIELD_IMAGES: Partial<Record<Sports, number>> = {
  [Sports.VexaloFootball]: footballField,
  [Sports.VexaloBasketball]: basketballField,
  [Sports.VexaloBaseball]: baseballField,
};

/** Darkens the upper half of the field. */
const SummaryGradient = () => {
  const transparentBlack = useThemeColor('black', undefined, OPACITY_VALUES['[80]']);
  return <LinearGradient colors={[transparentBlack, 'transparent']} style={styles.gradient} />;
};

/** Shows a lineup summary on its sport's field. */
export const SummaryField = ({ children }: { children: ReactNode }) => (
  <View style={styles.body}>
    <Image
      source={FIELD_IMAGES[useAppSelector(selectLineupBuilderSport)]}
      contentFit="fill"
      style={StyleSheet.absoluteFill}
    />
    <SummaryGradient />
    {children}
  </View>
);

const styles = StyleSheet.create({
  body: { flex: 1, justifyContent: 'space-between', overflow: 'hidden' },
  gradient: { height: '50%', left: 0, position: 'absolute', right: 0, top: 0 },
});
