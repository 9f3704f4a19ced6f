import { StyleSheet, View } from 'react-native';
import { Icon } from '@/kit/icons/Icon';
import { SMALL_ICON_WIDTH } from '@/theme/sizes';
import { getScarcityCardIcon } from '@/utils/scarcities';

export interface VexaloCardIconProps {
  scarcity: string;
  small?: boolean;
  disabled?: boolean;
  /** Label for screen readers, if no visible text names the scarcity. */
  label?: string;
}

/** A card-shaped icon that represents a scarcity. */
export const VexaloCardIcon = ({ scarcity, small = false, disabled = false, label }: VexaloCardIconProps) => (
  <View
    // A collapsed view would lose its label on iOS and Android
    collapsable={!label}
    role={label ? 'img' : undefined}
    aria-label={label}
    style={[styles.box, disabled && styles.disabled]}
  >
    <Icon name={getScarcityCardIcon(scarcity)} width={small ? SMALL_ICON_WIDTH : undefined} />
  </View>
);

const styles = StyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'center' },
  disabled: { opacity: 0.18 },
});
