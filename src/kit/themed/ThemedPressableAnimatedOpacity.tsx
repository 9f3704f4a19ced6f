import type { PressableProps, StyleProp, ViewStyle } from 'react-native';
import { useButtonOpacityTransition } from '@/hooks/useButtonOpacityTransition';
import { PulsingPressable, usePressPulse, type PulseProps } from './PulsingPressable';

export interface ThemedPressableAnimatedOpacityProps extends Omit<PressableProps, 'style'> {
  viewStyle?: StyleProp<ViewStyle>;
}

const OpacityPulse = (pulseProps: PulseProps) => {
  usePressPulse(useButtonOpacityTransition(), pulseProps);
  return null;
};

/** Pressable that fades to 70% opacity and back on each press, even if it is still touched. */
export const ThemedPressableAnimatedOpacity = ({ viewStyle, ...rest }: ThemedPressableAnimatedOpacityProps) => (
  <PulsingPressable
    {...rest}
    styles={[viewStyle]}
    initialStyle={OPAQUE}
    renderPulse={(pulseProps) => <OpacityPulse {...pulseProps} />}
  />
);

const OPAQUE = { opacity: 1 };
