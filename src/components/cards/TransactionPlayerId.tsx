import { StyleSheet, View } from 'react-native';
import { PlayerAvailabilityContainer } from '@/components/players/PlayerAvailabilityContainer';
import { PriceAlertIndicator } from '@/components/players/PriceAlertIndicator';
import { getDisplayablePlayingStatus } from '@/i18n/playingStatusOptions';
import { getPositionName } from '@/i18n/positionNames';
import { TeamImage } from '@/kit/images/TeamImage';
import { Body } from '@/kit/text/Body';
import { Label } from '@/kit/text/Label';
import type { Availability } from '@/records/players';
import { singleLineCropped } from '@/theme/fonts';
import { SPACING } from '@/theme/sizes';
import { nonBreakableSpace } from '@/utils/texts';
import { upperFirst } from '@/utils/upperFirst';

interface TransactionPlayerIdProps {
  playerId: string;
  name: string;
  /** Of the card's power: "5%". */
  bonus: string;
  playerAvailability?: Availability | null;
  playingStatus?: string | null;
  position?: string | null;
  /** The logo of his club; empty for none. */
  teamImageUrl?: string;
  /** With it there is a bell for price alerts on auctions. */
  auctionId?: string;
}

/** Whose card it is. */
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
            {/* Phones cut a text that could break as if its first line were all. */}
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
