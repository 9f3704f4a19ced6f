import { useButtonColorTransition } from '@/hooks/useButtonColorTransition';
import { useThemeColor } from '@/hooks/useThemeColor';
import { PulsingPressable, usePulseOf, type PulseProps } from './PulsingPressable';
import type { ThemedPressableProps } from './SimpleThemedPressable';

const ColorPulse = ({ normal, held, ...pulse }: PulseProps & { normal: string; held: string }) => {
  usePulseOf(useButtonColorTransition(normal, held), pulse);
  return null;
};

/** Pulses to its pressed colour and back, even while the finger stays down. */
export const ThemedPressable = ({
  backgroundColorRef = 'surfaceContainer',
  pressedBackgroundColorRef = 'surfaceContainer',
  borderColorRef = 'transparent',
  forceDark,
  forceLight,
  viewStyle,
  ...rest
}: ThemedPressableProps) => {
  const options = { forceDark, forceLight };
  const borderColor = useThemeColor(borderColorRef, options);
  const normal = useThemeColor(backgroundColorRef, options);
  const held = useThemeColor(pressedBackgroundColorRef, options);
  return (
    <PulsingPressable
      {...rest}
      styles={[{ borderColor }, viewStyle]}
      resting={{ backgroundColor: normal }}
      pulse={(pulse) => <ColorPulse {...pulse} normal={normal} held={held} />}
    />
  );
};
