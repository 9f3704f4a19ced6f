import { StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { useThemeColor } from '@/hooks/useThemeColor';
import { Icon } from '@/kit/icons/Icon';
import type { DivisionChangeRecord } from '@/records/results';
import { SMALL_ICON_WIDTH, BORDER_RADIUS, SPACING } from '@/theme/sizes';
import { getPromotionOrRelegation } from '@/utils/divisions';

export interface LineupDivisionChangeProps {
  divisionChange: DivisionChangeRecord | null;
  rank?: number;
}

const DIVISION_CHANGE_STYLES = {
  promotion: { icon: 'DoubleArrowUp', quality: 'Excellent' },
  relegation: { icon: 'DoubleArrowDown', quality: 'Terrible' },
} as const;

/** A colored corner with an arrow on a lineup that is promoted or relegated. */
export const LineupDivisionChange = ({ divisionChange, rank }: LineupDivisionChangeProps) => {
  const direction = getPromotionOrRelegation(divisionChange, rank);
  return direction ? <Corner {...DIVISION_CHANGE_STYLES[direction]} /> : null;
};

const Corner = ({ icon, quality }: (typeof DIVISION_CHANGE_STYLES)[keyof typeof DIVISION_CHANGE_STYLES]) => {
  const color = useThemeColor(`qualityScale${quality}QualityContainerBrightFixed`);
  return (
    <View style={styles.corner}>
      <Svg width={CORNER_SIZE} height={CORNER_SIZE}>
        <Path d={`M0 0H${CORNER_SIZE}V${CORNER_SIZE}z`} fill={color} />
      </Svg>
      <View style={styles.icon}>
        <Icon name={icon} colorRef={`qualityScale${quality}OnBrightQualityContainer`} width={SMALL_ICON_WIDTH} />
      </View>
    </View>
  );
};

const CORNER_SIZE = 40;
const styles = StyleSheet.create({
  corner: {
    borderTopRightRadius: BORDER_RADIUS.large,
    overflow: 'hidden',
    pointerEvents: 'none',
    position: 'absolute',
    right: 0,
    top: 0,
  },
  icon: { position: 'absolute', right: SPACING.xxs, top: SPACING.xxs },
});
