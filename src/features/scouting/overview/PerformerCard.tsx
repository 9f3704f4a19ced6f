import { StyleSheet, View } from 'react-native';
import { AllDecisiveActions } from '@/components/games/AllDecisiveActions';
import { GameScore } from '@/components/games/GameScore';
import { PlayerAvatar } from '@/components/players/PlayerAvatar';
import { Sports } from '@/constants/sports';
import { PERFORMER_CARD_HEIGHT } from '@/features/scouting/scoutingSizes';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { getPositionName } from '@/i18n/positionNames';
import { Body } from '@/kit/text/Body';
import { Label } from '@/kit/text/Label';
import { ThemedTouchableOpacity } from '@/kit/themed/ThemedTouchableOpacity';
import type { GameweekPerformerRecord } from '@/records/analysis';
import { singleLineCropped } from '@/theme/fonts';
import { BORDER_RADIUS, MAIN_CONTAINER_PADDING, SPACING } from '@/theme/sizes';
import { isFootballPlayerGameStats } from '@/utils/playerGameStats';
import { upperFirst } from '@/utils/upperFirst';

/** A football player with their score and decisive actions in the gameweek. */
export const PerformerCard = ({ performer: { player, stats } }: { performer: GameweekPerformerRecord }) => {
  const push = useNavigationPush();
  const { PlayerId: id, DisplayName, Avatar, Position, Age } = player;
  if (!isFootballPlayerGameStats(stats)) return null;
  return (
    <ThemedTouchableOpacity role="button" onPress={() => push('SelectedPlayer', { id })} style={styles.card}>
      <PlayerAvatar small avatar={Avatar} sport={Sports.VexaloFootball} />
      <View style={styles.texts}>
        <View style={styles.line}>
          <Label size="large" style={styles.name} {...singleLineCropped}>
            {DisplayName}
          </Label>
          <AllDecisiveActions stats={stats} position={Position} />
        </View>
        <Body size="small" colorRef="onSurfaceVariant">
          {[upperFirst(getPositionName(Position)), Age].filter(Boolean).join(' - ')}
        </Body>
      </View>
      <GameScore score={stats?.VX5Score ?? 0} />
    </ThemedTouchableOpacity>
  );
};

const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    borderRadius: BORDER_RADIUS.small,
    flexDirection: 'row',
    gap: MAIN_CONTAINER_PADDING,
    height: PERFORMER_CARD_HEIGHT,
    paddingHorizontal: MAIN_CONTAINER_PADDING,
  },
  texts: { flex: 1, gap: SPACING.xxs },
  line: { alignItems: 'center', flexDirection: 'row', gap: SPACING.xs },
  name: { flexShrink: 1 },
});
