import type { ReactElement } from 'react';
import { StyleSheet } from 'react-native';
import { TAG_MEDIUM_HEIGHT } from '@/kit/buttons/DefaultTag';
import { Label } from '@/kit/text/Label';
import { ThemedView } from '@/kit/themed/ThemedView';
import { BORDER_RADIUS, SPACING } from '@/theme/sizes';

export interface RewardTagLook {
  /** It lies on a surface, not on a graphic. */
  onSurface?: boolean;
}

export interface RewardTagProps extends RewardTagLook {
  text: string;
  /** What screen readers say, where the text alone does not tell it. */
  label?: string;
  Icon?: ReactElement;
  /** It says that there is nothing to win. */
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
