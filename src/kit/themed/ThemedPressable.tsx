import { useButtonColorTransition } from '@/hooks/useButtonColorTransition';
import { useThemeColor } from '@/hooks/useThemeColor';
import { AnimatedPressable, usePressTransition, type PressAnimationProps } from './AnimatedPressable';
import type { ThemedPressableProps } from './SimpleThemedPressable';

const ColorPressAnimation = ({
  defaultColor,
  pressedColor,
  ...animationProps
}: PressAnimationProps & { defaultColor: string; pressedColor: string }) => {
  usePressTransition(useButtonColorTransition(defaultColor, pressedColor), animationProps);
  return null;
};

/** Pressable that fades to its pressed color and back on each press, even if it is still touched. */
export const ThemedPressable = ({
  backgroundColorRef = 'surfaceContainer',
  pressedBackgroundColorRef = 'surfaceContainer',
  borderColorRef = 'transparent',
  forceDark,
  forceLight,
  viewStyle,
  ...rest
}: ThemedPressableProps) => {
  const themeOptions = { forceDark, forceLight };
  const borderColor = useThemeColor(borderColorRef, themeOptions);
  const defaultColor = useThemeColor(backgroundColorRef, themeOptions);
  const pressedColor = useThemeColor(pressedBackgroundColorRef, themeOptions);
  return (
    <AnimatedPressable
      needsOffscreenAlphaCompositing // keeps the title of a disabled button legible on Android
      {...rest}
      styles={[{ borderColor }, viewStyle]}
      initialStyle={{ backgroundColor: defaultColor }}
      renderPressAnimation={(animationProps) => (
        <ColorPressAnimation {...animationProps} defaultColor={defaultColor} pressedColor={pressedColor} />
      )}
    />
  );
};
