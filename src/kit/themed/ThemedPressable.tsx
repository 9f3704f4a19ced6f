import { Pressable } from 'react-native';
import Animated from 'react-native-reanimated';
import { useButtonColorTransition } from '@/hooks/useButtonColorTransition';
import { useThemeColor } from '@/hooks/useThemeColor';
import type { ThemedPressableProps } from './SimpleThemedPressable';

const AnimatedPressable = Animated.createAnimatedComponent(Pressable);

/** Pulses to its pressed colour and back, even while the finger stays down. */
export const ThemedPressable = ({
  backgroundColorRef = 'surfaceContainer',
  pressedBackgroundColorRef = 'surfaceContainer',
  borderColorRef = 'transparent',
  forceDark,
  forceLight,
  viewStyle,
  onPressIn,
  ...rest
}: ThemedPressableProps) => {
  const options = { forceDark, forceLight };
  const borderColor = useThemeColor(borderColorRef, options);
  const transition = useButtonColorTransition(
    useThemeColor(backgroundColorRef, options),
    useThemeColor(pressedBackgroundColorRef, options),
  );
  return (
    <AnimatedPressable
      {...rest}
      onPressIn={(event) => {
        transition.onPressIn();
        onPressIn?.(event);
      }}
      style={[{ borderColor }, viewStyle, transition.animatedStyle]}
    />
  );
};
