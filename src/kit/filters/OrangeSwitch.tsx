import { StyleSheet, Switch as NativeSwitch } from 'react-native';
import { Switch as GestureSwitch } from 'react-native-gesture-handler';
import { useThemeColor } from '@/hooks/useThemeColor';
import { isAndroid } from '@/platform/operatingSystem';
import { useAppSelector, type RootState } from '@/store/store';

/**
 * On iOS, the gesture handler's switch keeps the bottom sheet in place while the thumb is dragged. Android's own switch
 * does so too. The gesture handler's switch would receive every touch there, so a touch that should stop or scroll the
 * list would change the switch instead.
 */
const Switch = isAndroid ? NativeSwitch : GestureSwitch;

export interface OrangeSwitchProps {
  value?: boolean;
  /** Selects the value from the store. Overrides `value`. */
  selectorFunction?: (state: RootState) => boolean;
  onValueChange: (value: boolean) => void;
  /** Accessibility label. */
  label: string;
  disabled?: boolean;
  /** Keeps the platform's size. By default, the switch is scaled down. */
  normalSize?: boolean;
}

export const OrangeSwitch = ({
  value = false,
  selectorFunction,
  onValueChange,
  label,
  disabled = false,
  normalSize = false,
}: OrangeSwitchProps) => {
  const isOn = useAppSelector(selectorFunction ?? (() => value));
  const isGrayedOut = disabled && isAndroid;
  const onColor = useThemeColor(isGrayedOut ? 'surfaceDisable' : 'primary');
  const offColor = useThemeColor(isGrayedOut ? 'surfaceDisable' : 'transparentInverseSurfaceLow');
  const thumbColor = useThemeColor(isOn ? 'onPrimary' : 'onSurfaceVariant');
  return (
    <Switch
      accessibilityLabel={label} // iOS and Android ignore `aria-label` here
      value={isOn}
      onValueChange={onValueChange}
      disabled={disabled}
      trackColor={{ true: onColor, false: offColor }}
      ios_backgroundColor={offColor}
      thumbColor={thumbColor}
      {...{ activeThumbColor: thumbColor }} // browsers use a separate color while the switch is on
      style={[styles.switch, !normalSize && styles.small]}
    />
  );
};

const styles = StyleSheet.create({
  // By default, iOS aligns the switch to the top of its row.
  switch: { alignSelf: 'auto' },
  small: { transform: [{ scale: 0.8 }] },
});
