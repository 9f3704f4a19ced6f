import { Pressable, type PressableProps, type StyleProp, type ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';
import { useButtonOpacityTransition } from '@/hooks/useButtonOpacityTransition';

export interface ThemedPressableAnimatedOpacityProps extends Omit<PressableProps, 'style'> {
  viewStyle?: StyleProp<ViewStyle>;
}

const AnimatedPressable = Animated.createAnimatedComponent(Pressable);

/** Pulses to 70 percent and back, even while the finger stays down. */
export const ThemedPressableAnimatedOpacity = ({
  viewStyle,
  onPressIn,
  ...rest
}: ThemedPressableAnimatedOpacityProps) => {
  const transition = useButtonOpacityTransition();
  return (
    <AnimatedPressable
      {...rest}
      onPressIn={(event) => {
        transition.onPressIn();
        onPressIn?.(event);
      }}
      style={[viewStyle, transition.animatedStyle]}
    />
  );
};
