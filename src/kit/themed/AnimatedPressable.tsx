import { useEffect, useLayoutEffect, useState, type ReactElement } from 'react';
import { Pressable, type PressableProps, type StyleProp, type ViewStyle } from 'react-native';
import Animated, { type AnimatedStyle } from 'react-native-reanimated';
import { isAndroid } from '@/platform/operatingSystem';

const ReanimatedPressable = Animated.createAnimatedComponent(Pressable);

export interface PressAnimationProps {
  /** Number of presses so far. The animation starts whenever it increases. */
  pressCount: number;
  onStyleChange: (style: AnimatedStyle<ViewStyle>) => void;
}

interface PressTransition {
  animatedStyle: AnimatedStyle<ViewStyle>;
  onPressIn: () => void;
}

/** Runs a button's transition on each press, and passes the animated style to the button. */
export const usePressTransition = (
  { animatedStyle, onPressIn }: PressTransition,
  { pressCount, onStyleChange }: PressAnimationProps,
) => {
  useLayoutEffect(() => onStyleChange(animatedStyle), [animatedStyle, onStyleChange]);
  // oxlint-disable-next-line react/exhaustive-deps -- only a press starts the transition
  useEffect(onPressIn, [pressCount]);
};

interface AnimatedPressableProps extends Omit<PressableProps, 'style'> {
  styles: StyleProp<ViewStyle>[];
  /** Replaces the animated style until the first press. */
  initialStyle?: ViewStyle;
  renderPressAnimation: (props: PressAnimationProps) => ReactElement;
}

/**
 * Pressable that runs an animation on each press. The animation is only created on the first press, because lists
 * contain hundreds of buttons that are never pressed.
 */
export const AnimatedPressable = ({
  styles,
  initialStyle,
  renderPressAnimation,
  onPressIn,
  ...rest
}: AnimatedPressableProps) => {
  const [pressCount, setPressCount] = useState(0);
  const [animatedStyle, setAnimatedStyle] = useState<AnimatedStyle<ViewStyle>>();
  return (
    <>
      <ReanimatedPressable
        // On web, the Tab key skips a card that contains buttons and focuses its `CardAccessibilityTarget` instead.
        // Such cards are `accessible={false}`.
        tabIndex={isAndroid || rest.accessible !== false ? undefined : -1}
        {...rest}
        onPressIn={(event) => {
          setPressCount((count) => count + 1);
          onPressIn?.(event);
        }}
        style={[...styles, animatedStyle ?? initialStyle]}
      />
      {pressCount > 0 && renderPressAnimation({ pressCount, onStyleChange: setAnimatedStyle })}
    </>
  );
};
