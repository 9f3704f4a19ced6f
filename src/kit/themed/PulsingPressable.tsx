import { useEffect, useLayoutEffect, useState, type ReactElement } from 'react';
import { Pressable, type PressableProps, type StyleProp, type ViewStyle } from 'react-native';
import Animated, { type AnimatedStyle } from 'react-native-reanimated';
import { isAndroid } from '@/platform/operatingSystem';

const AnimatedPressable = Animated.createAnimatedComponent(Pressable);

export interface PulseProps {
  /** Each press is a pulse. */
  presses: number;
  onStyle: (style: AnimatedStyle<ViewStyle>) => void;
}

interface Transition {
  animatedStyle: AnimatedStyle<ViewStyle>;
  onPressIn: () => void;
}

/** Runs a button's transition at each press. It draws nothing: the button wears the style. */
export const usePulseOf = ({ animatedStyle, onPressIn }: Transition, { presses, onStyle }: PulseProps) => {
  useLayoutEffect(() => onStyle(animatedStyle), [animatedStyle, onStyle]);
  // oxlint-disable-next-line react/exhaustive-deps -- only a press starts it
  useEffect(onPressIn, [presses]);
};

interface PulsingPressableProps extends Omit<PressableProps, 'style'> {
  styles: StyleProp<ViewStyle>[];
  /** What the transition changes, before the first press. */
  resting?: ViewStyle;
  pulse: (props: PulseProps) => ReactElement;
}

/** Its animation begins to exist with the first press: lists hold hundreds of buttons that nobody ever presses. */
export const PulsingPressable = ({ styles, resting, pulse, onPressIn, ...rest }: PulsingPressableProps) => {
  const [presses, setPresses] = useState(0);
  const [animatedStyle, setAnimatedStyle] = useState<AnimatedStyle<ViewStyle>>();
  return (
    <>
      <AnimatedPressable
        // A card with buttons leaves the browser's keyboard to its face.
        tabIndex={isAndroid || rest.accessible !== false ? undefined : -1}
        {...rest}
        onPressIn={(event) => {
          setPresses((before) => before + 1);
          onPressIn?.(event);
        }}
        style={[...styles, animatedStyle ?? resting]}
      />
      {presses > 0 && pulse({ presses, onStyle: setAnimatedStyle })}
    </>
  );
};
