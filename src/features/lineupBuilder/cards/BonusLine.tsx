import { StyleSheet, View } from 'react-native';
import { PlayerAvailabilityContainer } from '@/components/players/PlayerAvailabilityContainer';
import { useLocale } from '@/hooks/useLocale';
import { Label } from '@/kit/text/Label';
import { Divider } from '@/kit/themed/Divider';
import type { PlayerAvailabilityRecord } from '@/records/players';
import { SPACING } from '@/theme/sizes';
import { getDisplayableBonus } from '@/utils/numbers';

interface BonusLineProps {
  playerAvailability?: PlayerAvailabilityRecord;
  /** The card's score multiplier, such as "1.05". */
  power?: string | number;
  /** The captain's extra bonus in percent, which is added to the card's own bonus. */
  captainBonus?: number;
  /**
   * Whether to show the bonus. If card bonuses don't count in the competition, this is `false` and `playerPosition` is
   * shown instead.
   */
  displayBonus?: boolean;
  playerPosition?: string;
}

/** Returns the bonus as text, such as "+15%", or "-" if it is unknown. */
export const useBonusText = (power?: string | number, captainBonus = 0) => {
  const bonus = getDisplayableBonus(power === undefined ? undefined : String(power), useLocale(), captainBonus);
  return bonus === '-' ? bonus : `+${bonus}`;
};

/** The player's availability and score bonus, shown below the picture of a lineup card. */
export const BonusLine = ({
  playerAvailability,
  power,
  captainBonus,
  displayBonus = true,
  playerPosition,
}: BonusLineProps) => {
  const bonus = useBonusText(power, captainBonus);
  return (
    <View style={styles.row}>
      <Divider style={styles.line} />
      <PlayerAvailabilityContainer playerAvailability={playerAvailability} />
      <Label size="small" colorRef="onSurfaceVariant">
        {displayBonus ? bonus : playerPosition}
      </Label>
      <Divider style={styles.line} />
    </View>
  );
};

const styles = StyleSheet.create({
  row: { alignItems: 'center', flexDirection: 'row', gap: SPACING.xxs, marginVertical: SPACING.xxs, width: '100%' },
  line: { flex: 1 },
});
