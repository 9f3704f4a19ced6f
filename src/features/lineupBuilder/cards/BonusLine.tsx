import { StyleSheet, View } from 'react-native';
import { PlayerAvailabilityContainer } from '@/components/players/PlayerAvailabilityContainer';
import { useLocale } from '@/hooks/useLocale';
import { Label } from '@/kit/text/Label';
import { Divider } from '@/kit/themed/Divider';
import type { Availability } from '@/records/players';
import { SPACING } from '@/theme/sizes';
import { getDisplayableBonus } from '@/utils/numbers';

interface BonusLineProps {
  playerAvailability?: Availability;
  /** The card's. */
  power?: string | number;
  /** In percent, on top of it. */
  captainBonus?: number;
  /** False where powers don't count: then the position stands there. */
  displayBonus?: boolean;
  playerPosition?: string;
}

/** "+15%" */
export const useBonusText = (power?: string | number, captainBonus = 0) => {
  const bonus = getDisplayableBonus(power === undefined ? undefined : String(power), useLocale(), captainBonus);
  return bonus === '-' ? bonus : `+${bonus}`;
};

/** Below the picture of a lineup's card: whether its player can play, and what his score is raised by. */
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
