import { StyleSheet } from 'react-native';
import { LOCKED_IMAGE_OPACITY } from '@/features/lineupBuilder/lineupSummarySizes';
import { Icon } from '@/kit/icons/Icon';
import { ThemedTouchableOpacity } from '@/kit/themed/ThemedTouchableOpacity';
import { ThemedView } from '@/kit/themed/ThemedView';
import type { IconName } from '@/theme/icons/iconNames';
import { BORDER_RADIUS, getHitSlop, type ClosedSides } from '@/theme/sizes';
import type { ColorRef } from '@/theme/themeColors';
import { ELEMENTS_DIAMETER } from './suggestionSizes';

interface OverlayIconProps {
  icon: IconName;
  label: string;
  colorRef?: ColorRef;
  width?: number;
  onPress?: () => void;
  disabled?: boolean;
  shaded?: boolean;
  /** Sides without extra touch area, because another button is next to them. */
  closed?: ClosedSides;
}

/** Round icon on top of a suggested card. If `onPress` is set, it acts as a button. */
export const OverlayIcon = ({
  icon,
  label,
  colorRef,
  width,
  onPress,
  disabled = false,
  shaded,
  closed,
}: OverlayIconProps) => (
  <ThemedTouchableOpacity
    role={onPress ? 'button' : 'img'}
    aria-label={label}
    disabled={disabled || !onPress}
    hitSlop={getHitSlop(ELEMENTS_DIAMETER, closed)}
    onPress={onPress}
    style={styles.button}
  >
    <Icon name={icon} colorRef={colorRef} width={width} />
    {shaded && <ThemedView backgroundColorRef="black" style={styles.shade} />}
  </ThemedTouchableOpacity>
);

const styles = StyleSheet.create({
  button: {
    alignItems: 'center',
    borderRadius: BORDER_RADIUS.fullCircle,
    height: ELEMENTS_DIAMETER,
    justifyContent: 'center',
    width: ELEMENTS_DIAMETER,
  },
  shade: { ...StyleSheet.absoluteFill, borderRadius: BORDER_RADIUS.fullCircle, opacity: LOCKED_IMAGE_OPACITY },
});
