import { StyleSheet, View } from 'react-native';
import { PlayerAvailabilityContainer } from '@/components/players/PlayerAvailabilityContainer';
import { useWithOrdinalSuffix } from '@/hooks/useWithOrdinalSuffix';
import { ScarcityDotNoMargin } from '@/kit/icons/ScarcityDot';
import { Label } from '@/kit/text/Label';
import type { GamingRewardCardRecord } from '@/records/gamingStats';
import { singleLine, singleLineCropped } from '@/theme/fonts';
import { SPACING } from '@/theme/sizes';
import { getDisplayedGameweekNumber } from '@/utils/gameweekNumber';

/** The player of a reward card, with the rank and points of the lineup that won it. */
export const CardRewardPlayerData = ({ reward }: { reward: GamingRewardCardRecord }) => {
  const addOrdinalSuffix = useWithOrdinalSuffix();
  const { card, player_name, player_status, competition_name = '', gameweek, vexalo_gw_number, lineup } = reward;
  const gameweekNumber = vexalo_gw_number ?? (gameweek && getDisplayedGameweekNumber(gameweek.GwNumber)) ?? '';
  const [points = ''] = String(lineup?.Score ?? '').split('.');
  return (
    <View style={styles.row}>
      <View style={styles.player}>
        <View style={styles.line}>
          <Label size="large" {...singleLineCropped} style={styles.shrinking}>
            {player_name}
          </Label>
          <PlayerAvailabilityContainer playerAvailability={player_status} />
        </View>
        <View style={styles.line}>
          <Label size="small" colorRef="onSurfaceVariant" {...singleLineCropped} style={styles.shrinking}>
            {`GW ${gameweekNumber} - ${competition_name.toUpperCase()}`}
          </Label>
          <ScarcityDotNoMargin scarcity={card.Scarcity} diameter={8} />
        </View>
      </View>
      <View style={styles.rank}>
        <Label size="large" {...singleLine}>
          {addOrdinalSuffix(lineup?.Rank)}
        </Label>
        <Label size="small" colorRef="onSurfaceVariant" {...singleLine}>
          {points && `(${points} pts)`}
        </Label>
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: SPACING.xs, height: 36 },
  player: { flex: 1, justifyContent: 'space-between' },
  line: { alignItems: 'center', flexDirection: 'row', gap: SPACING.xxs },
  shrinking: { flexShrink: 1 },
  rank: { alignItems: 'center', justifyContent: 'space-between', width: 50 },
});
