import Svg, { Circle, Path } from 'react-native-svg';
import { layout } from '@/theme/sizes';

export interface PitchLinesProps {
  /** Color value, not a theme token. */
  color: string;
  opacity?: number;
}

/** Penalty area below the goal line, with the goal area and the arc. */
export const Cage = ({ color, opacity }: PitchLinesProps) => (
  <Svg width={175} height={108} viewBox="0 0 175 108">
    <Path
      d="M2 0V76Q2 80 6 80H169Q173 80 173 76V0M48 0V28Q48 31 51 31H124Q127 31 127 28V0M58 81Q87.5 131 117 81"
      fill="none"
      stroke={color}
      strokeWidth={3}
      opacity={opacity}
    />
  </Svg>
);

/** Halfway line with the center circle, across the full width. */
export const MidField = ({ color, opacity }: PitchLinesProps) => (
  <Svg width={layout.width} height={120} viewBox="0 0 375 120">
    <Circle cx={187.5} cy={55.5} r={54} fill="none" stroke={color} strokeWidth={3} opacity={opacity} />
    <Path d="M-200 55.5H575" stroke={color} strokeWidth={3} opacity={opacity} />
  </Svg>
);
