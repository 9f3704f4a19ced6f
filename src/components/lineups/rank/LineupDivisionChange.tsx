import { StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { useThemeColor } from '@/hooks/useThemeColor';
import { Icon } from '@/kit/icons/Icon';
import type { DivisionChangeRecord } from '@/records/results';
import { SMALL_ICON_WIDTH, BORDER_RADIUS, SPACING } from '@/theme/sizes';
import { getDivisionMove } from '@/utils/divisions';

export interface LineupDivisionChangeProps {
  divisionChange: DivisionChangeRecord | null;
  rank?: number;
}

const MOVES = {
  promotion: { icon: 'DoubleArrowUp', quality: 'Excellent' },
  relegation: { icon: 'DoubleArrowDown', quality: 'Terrible' },
} as const;

/** Marks the corner of a lineup that leaves its division. */
export const LineupDivisionChange = ({ divisionChange, rank }: LineupDivisionChangeProps) => {
  const move = getDivisionMove(divisionChange, rank);
  return move ? <Corner {...MOVES[move]} /> : null;
};

const Corner = ({ icon, quality }: (typeof MOVES)[keyof typeof MOVES]) => {
  const color = useThemeColor(`qualityScale${quality}QualityContainerBrightFixed`);
  return (
    <View style={styles.corner}>
      <Svg width={LENGTH} height={LENGTH}>
        <Path d={`M0 0H${LENGTH}V${LENGTH}z`} fill={color} />
      </Svg>
      <View style={styles.icon}>
        <Icon name={icon} colorRef={`qualityScale${quality}OnBrightQualityContainer`} width={SMALL_ICON_WIDTH} />
      </View>
    </View>
  );
};

const LENGTH = 40;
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
