import { StyleSheet } from 'react-native';
import { PlayerAvailabilityContainer } from '@/components/players/PlayerAvailabilityContainer';
import { Label } from '@/kit/text/Label';
import { ThemedView } from '@/kit/themed/ThemedView';
import type { PlayerAvailabilityRecord } from '@/records/players';
import { BORDER_RADIUS, SPACING } from '@/theme/sizes';
import { useBonusText } from './BonusLine';

// Player stats shown on both the front and the back of a baseball card

interface AvailabilityAndBonusProps {
  playerAvailability?: PlayerAvailabilityRecord;
  /** The card's score multiplier, such as "1.05". */
  power?: string | number;
  /** The captain's extra bonus in percent, which is added to the card's own bonus. */
  captainBonus?: number;
  /** Whether the chip is shown on the card's background instead of on its picture. Determines the chip's color. */
  surface?: boolean;
}

/** Chip with the player's availability and score bonus. */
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
  // Less padding because the availability icon has its own margin.
  availability: { paddingLeft: SPACING.xxxs },
});
