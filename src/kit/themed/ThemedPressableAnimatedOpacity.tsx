import type { PressableProps, StyleProp, ViewStyle } from 'react-native';
import { useButtonOpacityTransition } from '@/hooks/useButtonOpacityTransition';
import { AnimatedPressable, usePressTransition, type PressAnimationProps } from './AnimatedPressable';

export interface ThemedPressableAnimatedOpacityProps extends Omit<PressableProps, 'style'> {
  viewStyle?: StyleProp<ViewStyle>;
}

const OpacityPressAnimation = (animationProps: PressAnimationProps) => {
  usePressTransition(useButtonOpacityTransition(), animationProps);
  return null;
};

/** Pressable that fades to 70% opacity and back on each press, even if it is still touched. */
export const ThemedPressableAnimatedOpacity = ({ viewStyle, ...rest }: ThemedPressableAnimatedOpacityProps) => (
  <AnimatedPressable
    {...rest}
    styles={[viewStyle]}
    initialStyle={OPAQUE_STYLE}
    renderPressAnimation={(animationProps) => <OpacityPressAnimation {...animationProps} />}
  />
);

const OPAQUE_STYLE = { opacity: 1 };
