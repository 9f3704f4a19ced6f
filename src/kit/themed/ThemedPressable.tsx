import { useButtonColorTransition } from '@/hooks/useButtonColorTransition';
import { useThemeColor } from '@/hooks/useThemeColor';
import { PulsingPressable, usePressPulse, type PulseProps } from './PulsingPressable';
import type { ThemedPressableProps } from './SimpleThemedPressable';

const ColorPulse = ({
  defaultColor,
  pressedColor,
  ...pulseProps
}: PulseProps & { defaultColor: string; pressedColor: string }) => {
  usePressPulse(useButtonColorTransition(defaultColor, pressedColor), pulseProps);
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
    <PulsingPressable
      {...rest}
      styles={[{ borderColor }, viewStyle]}
      initialStyle={{ backgroundColor: defaultColor }}
      renderPulse={(pulseProps) => (
        <ColorPulse {...pulseProps} defaultColor={defaultColor} pressedColor={pressedColor} />
      )}
    />
  );
};
