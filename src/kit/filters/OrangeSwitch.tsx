import { StyleSheet } from 'react-native';
import { Switch } from 'react-native-gesture-handler'; // a sheet does not move along with its knob
import { useThemeColor } from '@/hooks/useThemeColor';
import { isAndroid } from '@/platform/operatingSystem';
import { useAppSelector, type RootState } from '@/store/store';

export interface OrangeSwitchProps {
  value?: boolean;
  /** In place of `value`. */
  selectorFunction?: (state: RootState) => boolean;
  onValueChange: (value: boolean) => void;
  /** What screen readers call it. */
  label: string;
  disabled?: boolean;
  /** As large as the phone draws it. */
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
  const isGrey = disabled && isAndroid;
  const on = useThemeColor(isGrey ? 'surfaceDisable' : 'primary');
  const off = useThemeColor(isGrey ? 'surfaceDisable' : 'transparentInverseSurfaceLow');
  const thumb = useThemeColor(isOn ? 'onPrimary' : 'onSurfaceVariant');
  return (
    <Switch
      accessibilityLabel={label} // phones leave its `aria-label` unsaid
      value={isOn}
      onValueChange={onValueChange}
      disabled={disabled}
      trackColor={{ true: on, false: off }}
      ios_backgroundColor={off}
      thumbColor={thumb}
      {...{ activeThumbColor: thumb }} // browsers have a colour of its own for "on"
      style={[styles.switch, !normalSize && styles.small]}
    />
  );
};

const styles = StyleSheet.create({
  // On iPhones it would lie at the top of its row.
  switch: { alignSelf: 'auto' },
  small: { transform: [{ scale: 0.8 }] },
});
