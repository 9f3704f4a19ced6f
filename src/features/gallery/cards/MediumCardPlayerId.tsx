import { StyleSheet, View } from 'react-native';
import { PlayerAvailabilityContainer } from '@/components/players/PlayerAvailabilityContainer';
import { getDisplayablePlayingStatus } from '@/i18n/playingStatusOptions';
import { getPositionName } from '@/i18n/positionNames';
import { Body } from '@/kit/text/Body';
import { Label } from '@/kit/text/Label';
import type { Availability } from '@/records/players';
import { singleLine, singleLineCropped } from '@/theme/fonts';
import { SPACING } from '@/theme/sizes';
import { upperFirst } from '@/utils/upperFirst';

interface MediumCardPlayerIdProps {
  name: string;
  /** Of the card's power, without the "%". */
  bonus: string;
  playerAvailability?: Availability | null;
  position?: string;
  /** Left out where it is of no use. */
  playingStatus?: string;
}

/** Whose card it is: "Forward - Starter - 5%". */
export const MediumCardPlayerId = ({
  name,
  bonus,
  playerAvailability,
  position,
  playingStatus,
}: MediumCardPlayerIdProps) => {
  const words = [position && getPositionName(position), getDisplayablePlayingStatus(playingStatus), `${bonus}%`];
  return (
    <View>
      <View style={styles.line}>
        <Label size="large" {...singleLineCropped} style={styles.name}>
          {name}
        </Label>
        <PlayerAvailabilityContainer playerAvailability={playerAvailability} />
      </View>
      <Body size="small" colorRef="onSurfaceVariant" {...singleLine}>
        {words
          .filter((word) => !!word)
          .map((word) => upperFirst(word ?? ''))
          .join(' - ')}
      </Body>
    </View>
  );
};

const styles = StyleSheet.create({
  line: { alignItems: 'center', flexDirection: 'row', gap: SPACING.xxs },
  name: { flexShrink: 1 },
});
