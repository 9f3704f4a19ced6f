import { StyleSheet, View } from 'react-native';
import { PlayerAvailabilityContainer } from '@/components/players/PlayerAvailabilityContainer';
import { PriceAlertIndicator } from '@/components/players/PriceAlertIndicator';
import { getDisplayablePlayingStatus } from '@/i18n/playingStatusOptions';
import { getPositionName } from '@/i18n/positionNames';
import { TeamImage } from '@/kit/images/TeamImage';
import { Body } from '@/kit/text/Body';
import { Label } from '@/kit/text/Label';
import type { PlayerAvailabilityRecord } from '@/records/players';
import { singleLineCropped } from '@/theme/fonts';
import { SPACING } from '@/theme/sizes';
import { nonBreakableSpace } from '@/utils/texts';
import { upperFirst } from '@/utils/upperFirst';

interface TransactionPlayerIdProps {
  playerId: string;
  name: string;
  /** The bonus from the card's power, such as "5%". */
  bonus: string;
  playerAvailability?: PlayerAvailabilityRecord | null;
  playingStatus?: string | null;
  position?: string | null;
  /** The club's logo. Empty if there is none. */
  teamImageUrl?: string;
  /** If set, a bell icon for price alerts is shown. */
  auctionId?: string;
}

/** The player on a card, with their status, position and club. */
export const TransactionPlayerId = ({
  playerId,
  name,
  bonus,
  playerAvailability,
  playingStatus,
  position,
  teamImageUrl,
  auctionId,
}: TransactionPlayerIdProps) => {
  const positionName = position ? `${upperFirst(getPositionName(position))} · ` : '';
  return (
    <View style={styles.row}>
      <View style={styles.texts}>
        <View style={styles.line}>
          <Label size="large" {...singleLineCropped} style={styles.name}>
            {/* With normal spaces, the name could wrap, and native platforms would show only its first line. */}
            {nonBreakableSpace(name)}
          </Label>
          <PlayerAvailabilityContainer playerAvailability={playerAvailability} />
          <Label colorRef="onSurfaceVariant">{bonus}</Label>
        </View>
        <View style={styles.line}>
          <TeamImage source={teamImageUrl} length={18} />
          <Body size="small" colorRef="onSurfaceVariant" {...singleLineCropped} style={styles.name}>
            {positionName + upperFirst(getDisplayablePlayingStatus(playingStatus))}
          </Body>
        </View>
      </View>
      {!!auctionId && <PriceAlertIndicator isAuction neutralOpaqueBackground playerId={playerId} playerName={name} />}
    </View>
  );
};

const styles = StyleSheet.create({
  row: { alignItems: 'center', flexDirection: 'row', gap: SPACING.s, width: '100%' },
  texts: { flex: 1, gap: SPACING.xxs },
  line: { alignItems: 'center', flexDirection: 'row', gap: SPACING.xxs },
  name: { flexShrink: 1 },
});
