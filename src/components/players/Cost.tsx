import { useId } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { LinearGradient, Path, Stop } from 'react-native-svg';
import { useThemeColor } from '@/hooks/useThemeColor';
import { displayRoundedNumberOrDash } from '@/i18n/displayValues';
import { Label } from '@/kit/text/Label';

/**
 * A hexagon with the cost of a card in a lineup, or with the remaining budget. A negative budget has a warning color.
 */
export const Cost = ({ cost, small = false }: CostHexagonProps) => (
  <View>
    <CostHexagon cost={cost} small={small} />
    <View style={styles.over}>
      <Label size={small ? 'small' : 'medium'} colorRef="white">
        {displayRoundedNumberOrDash(cost)}
      </Label>
    </View>
  </View>
);

interface CostHexagonProps {
  /** `undefined` if the cost is unknown. */
  cost?: number;
  small?: boolean;
}

/** SVG path of a hexagon with rounded corners, one of them at the top. */
const HEXAGON_PATH =
  'M11 .8a6 6 0 0 1 6 0l8 4.62a6 6 0 0 1 3 5.19v10.78a6 6 0 0 1-3 5.19l-8 4.62a6 6 0 0 1-6 0l-8-4.62a6 6 0 0 1-3-5.19V10.61a6 6 0 0 1 3-5.19z';

const CostHexagon = ({ cost = 0, small = false }: CostHexagonProps) => {
  const gradientId = useId();
  const warningColor = useThemeColor('qualityScaleTerribleOnSurfaceContainer');
  return (
    <Svg width={small ? 22 : 28} height={small ? 25 : 32} viewBox="0 0 28 32" preserveAspectRatio="xMinYMin slice">
      {cost >= 0 && (
        <LinearGradient id={gradientId} gradientUnits="userSpaceOnUse" x1="5.434" y1="4.525" x2="25.475" y2="25.212">
          <Stop offset="0" stopColor="#2F42C5" />
          <Stop offset="1" stopColor="#5D72F6" />
        </LinearGradient>
      )}
      <Path d={HEXAGON_PATH} fill={cost >= 0 ? `url(#${gradientId})` : warningColor} />
    </Svg>
  );
};

const styles = StyleSheet.create({
  over: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});
