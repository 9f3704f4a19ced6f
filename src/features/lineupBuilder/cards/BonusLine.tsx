import { StyleSheet, View } from 'react-native';
import { PlayerAvailabilityContainer } from '@/components/players/PlayerAvailabilityContainer';
import { useGetBonus } from '@/hooks/useGetBonus';
import { displayPercentOrDash } from '@/i18n/displayValues';
import { Label } from '@/kit/text/Label';
import { Divider } from '@/kit/themed/Divider';
import type { Availability } from '@/records/players';
import { SPACING } from '@/theme/sizes';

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
export const useBonusText = (power?: string | number, captainBonus = 0) =>
  `+${displayPercentOrDash(useGetBonus()(power === undefined ? undefined : String(power), captainBonus))}`;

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
