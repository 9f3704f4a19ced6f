import { StyleSheet, View } from 'react-native';
import { Icon } from '@/kit/icons/Icon';
import { SMALL_ICON_WIDTH } from '@/theme/sizes';
import { getScarcityCardIcon } from '@/utils/scarcities';

export interface VexaloCardIconProps {
  scarcity: string;
  small?: boolean;
  disabled?: boolean;
  /** For screen readers, where no text beside it tells the scarcity. */
  label?: string;
}

/** The small card that stands for a scarcity. */
export const VexaloCardIcon = ({ scarcity, small = false, disabled = false, label }: VexaloCardIconProps) => (
  <View
    // Phones do without a view that draws nothing, and so without its words.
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
