import { StyleSheet } from 'react-native';
import { PlayerAvailabilityContainer } from '@/components/players/PlayerAvailabilityContainer';
import { Label } from '@/kit/text/Label';
import { ThemedView } from '@/kit/themed/ThemedView';
import type { Availability } from '@/records/players';
import { BORDER_RADIUS, SPACING } from '@/theme/sizes';
import { useBonusText } from './BonusLine';

// What both sides of a baseball card show of its player

interface AvailabilityAndBonusProps {
  playerAvailability?: Availability;
  /** The card's. */
  power?: string | number;
  /** In percent, on top of it. */
  captainBonus?: number;
  /** It lies on the card itself, not on its picture. */
  surface?: boolean;
}

/** Whether the player can play, and what his score is raised by. */
export const AvailabilityAndBonus = ({
  playerAvailability,
  power,
  captainBonus,
  surface = false,
}: AvailabilityAndBonusProps) => (
  <ThemedView
    backgroundColorRef={surface ? 'surface' : 'surfaceContainer'}
    style={[styles.chip, styles.rounded, styles.availability]}
  >
    <PlayerAvailabilityContainer playerAvailability={playerAvailability} />
    <Label size="small" colorRef="onSurfaceVariant">
      {useBonusText(power, captainBonus)}
    </Label>
  </ThemedView>
);

export const BaseballChip = ({ text, rounded = false }: { text?: string; rounded?: boolean }) => (
  <ThemedView backgroundColorRef="surface" style={[styles.chip, rounded && styles.rounded]}>
    <Label size="small" colorRef="onSurfaceVariant">
      {text}
    </Label>
  </ThemedView>
);

const styles = StyleSheet.create({
  chip: {
    alignItems: 'center',
    borderRadius: BORDER_RADIUS['extra-small'],
    flexDirection: 'row',
    gap: SPACING.xxs,
    height: '100%',
    justifyContent: 'center',
    paddingHorizontal: SPACING.xxs,
  },
  rounded: { borderRadius: BORDER_RADIUS.halfCircle, paddingHorizontal: SPACING.xs },
  // The icon brings its own.
  availability: { paddingLeft: SPACING.xxxs },
});
