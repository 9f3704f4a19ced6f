import type { PressableProps, StyleProp, ViewStyle } from 'react-native';
import { useButtonOpacityTransition } from '@/hooks/useButtonOpacityTransition';
import { PulsingPressable, usePulseOf, type PulseProps } from './PulsingPressable';

export interface ThemedPressableAnimatedOpacityProps extends Omit<PressableProps, 'style'> {
  viewStyle?: StyleProp<ViewStyle>;
}

const OpacityPulse = (pulse: PulseProps) => {
  usePulseOf(useButtonOpacityTransition(), pulse);
  return null;
};

/** Pulses to 70 percent and back, even while the finger stays down. */
export const ThemedPressableAnimatedOpacity = ({ viewStyle, ...rest }: ThemedPressableAnimatedOpacityProps) => (
  <PulsingPressable {...rest} styles={[viewStyle]} resting={WHOLE} pulse={(pulse) => <OpacityPulse {...pulse} />} />
);

const WHOLE = { opacity: 1 };
