import { StyleSheet, View } from 'react-native';
import { PlayerAvailabilityContainer } from '@/components/players/PlayerAvailabilityContainer';
import { getDisplayablePlayingStatus } from '@/i18n/playingStatusOptions';
import { getPositionName } from '@/i18n/positionNames';
import { Body } from '@/kit/text/Body';
import { Label } from '@/kit/text/Label';
import type { PlayerAvailabilityRecord } from '@/records/players';
import { singleLine, singleLineCropped } from '@/theme/fonts';
import { SPACING } from '@/theme/sizes';
import { upperFirst } from '@/utils/upperFirst';

interface MediumCardPlayerIdProps {
  name: string;
  /** The card's power bonus in percent, without the "%" sign. */
  bonus: string;
  playerAvailability?: PlayerAvailabilityRecord | null;
  position?: string;
  playingStatus?: string;
}

/** Shows the name of a card's player above a line such as "Forward - Starter - 5%". */
export const MediumCardPlayerId = ({
  name,
  bonus,
  playerAvailability,
  position,
  playingStatus,
}: MediumCardPlayerIdProps) => {
  const details = [position && getPositionName(position), getDisplayablePlayingStatus(playingStatus), `${bonus}%`];
  return (
    <View>
      <View style={styles.line}>
        <Label size="large" {...singleLineCropped} style={styles.name}>
          {name}
        </Label>
        <PlayerAvailabilityContainer playerAvailability={playerAvailability} />
      </View>
      <Body size="small" colorRef="onSurfaceVariant" {...singleLine}>
        {details
          .filter((detail) => !!detail)
          .map((detail) => upperFirst(detail ?? ''))
          .join(' - ')}
      </Body>
    </View>
  );
};

const styles = StyleSheet.create({
  line: { alignItems: 'center', flexDirection: 'row', gap: SPACING.xxs },
  name: { flexShrink: 1 },
});
