import { useId } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { LinearGradient, Path, Stop } from 'react-native-svg';
import { useThemeColor } from '@/hooks/useThemeColor';
import { displayRoundedOrDash } from '@/i18n/displayValues';
import { Label } from '@/kit/text/Label';

/** What a card costs in a lineup. */
export const Cost = ({ cost, small = false }: CostHexagonProps) => (
  <View>
    <CostHexagon cost={cost} small={small} />
    <View style={styles.over}>
      <Label size={small ? 'small' : 'medium'} colorRef="white">
        {displayRoundedOrDash(cost)}
      </Label>
    </View>
  </View>
);

interface CostHexagonProps {
  /** Absent while it isn't known. */
  cost?: number;
  small?: boolean;
}

/** Stands on a corner, and all corners are round. */
const HEXAGON =
  'M11 .8a6 6 0 0 1 6 0l8 4.62a6 6 0 0 1 3 5.19v10.78a6 6 0 0 1-3 5.19l-8 4.62a6 6 0 0 1-6 0l-8-4.62a6 6 0 0 1-3-5.19V10.61a6 6 0 0 1 3-5.19z';

const CostHexagon = ({ cost = 0, small = false }: CostHexagonProps) => {
  const gradient = useId();
  const warning = useThemeColor('qualityScaleTerribleOnSurfaceContainer');
  return (
    <Svg width={small ? 22 : 28} height={small ? 25 : 32} viewBox="0 0 28 32" preserveAspectRatio="xMinYMin slice">
      {cost >= 0 && (
        <LinearGradient id={gradient} gradientUnits="userSpaceOnUse" x1="5.434" y1="4.525" x2="25.475" y2="25.212">
          <Stop offset="0" stopColor="#2F42C5" />
          <Stop offset="1" stopColor="#5D72F6" />
        </LinearGradient>
      )}
      <Path d={HEXAGON} fill={cost >= 0 ? `url(#${gradient})` : warning} />
    </Svg>
  );
};

const styles = StyleSheet.create({
  over: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});
