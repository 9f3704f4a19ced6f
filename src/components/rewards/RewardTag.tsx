import type { ReactElement } from 'react';
import { StyleSheet } from 'react-native';
import { TAG_MEDIUM_HEIGHT } from '@/kit/buttons/DefaultTag';
import { Label } from '@/kit/text/Label';
import { ThemedView } from '@/kit/themed/ThemedView';
import { BORDER_RADIUS, SPACING } from '@/theme/sizes';

export interface RewardTagStyleProps {
  /** Whether the tag is on a plain surface instead of a graphic. Selects a background color that stands out there. */
  onSurface?: boolean;
}

export interface RewardTagProps extends RewardTagStyleProps {
  text: string;
  /** The text for screen readers, if `text` alone isn't clear. */
  label?: string;
  Icon?: ReactElement;
  /** Whether `text` says that there is no reward. It is then shown in a muted color. */
  noReward?: boolean;
}

export const RewardTag = ({ text, label, Icon, noReward = false, onSurface = false }: RewardTagProps) => (
  <ThemedView
    accessible={!!label}
    role={label ? 'img' : undefined}
    aria-label={label}
    backgroundColorRef={onSurface ? 'transparentInverseSurfaceLow' : 'transparentSurfaceContainerHigh'}
    style={styles.tag}
  >
    {Icon}
    <Label colorRef={noReward ? 'onSurfaceVariant' : 'onSurface'}>{text}</Label>
  </ThemedView>
);

const styles = StyleSheet.create({
  tag: {
    alignItems: 'center',
    borderRadius: BORDER_RADIUS.halfCircle,
    flexDirection: 'row',
    gap: SPACING.xxxs,
    height: TAG_MEDIUM_HEIGHT,
    paddingHorizontal: SPACING.s,
  },
});
