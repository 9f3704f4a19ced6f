import { StyleSheet, View } from 'react-native';
import { ProjectedScore } from '@/components/players/ProjectedScore';
import { Sports } from '@/constants/sports';
import { ProjectedGame } from '@/features/lineupBuilder/players/ProjectedGame';
import { useT } from '@/hooks/useT';
import { Label } from '@/kit/text/Label';
import { Divider } from '@/kit/themed/Divider';
import type { PlacedBaseballCandidateRecord } from '@/records/lineupBuilder';
import { SPACING } from '@/theme/sizes';
import { getAvailabilityFromStatus } from '@/utils/availability';
import { AvailabilityAndBonus, BaseballChip } from './BaseballCardStats';
import { LineupCardFace, type LineupCardProps } from './LineupCardFace';

/** Lower cards have no room for the total score if there are two rows of games. It is also on the front. */
const MIN_HEIGHT_WITH_TOTAL = 148;
/** Cards of at least this height have larger gaps between their rows. */
const MIDDLE_CARD_HEIGHT = 160;
/** Cards of at least this height have room for a third row of games. */
const TALL_CARD_HEIGHT = 180;

const BackCardNumberOfGames = ({ games: count }: { games: number }) => {
  const t = useT();
  return (
    <View style={styles.games}>
      <Divider colorRef="transparentInverseSurfaceLow" style={styles.line} />
      <Label size="small" colorRef="onSurfaceVariant">
        {`${count} ${t('games.games', { count })}`}
      </Label>
      <Divider colorRef="transparentInverseSurfaceLow" style={styles.line} />
    </View>
  );
};

/** The back of a baseball card, with the player's games and the projected score in each. */
export const LineupSummaryBackCardBaseball = ({
  player: candidate,
  ...faceProps
}: Omit<LineupCardProps, 'playerPictureWidth'> & { player: PlacedBaseballCandidateRecord }) => {
  const { card, player, playerStatus, projections, team, totalProjected } = candidate;
  const { lineupCardHeight } = faceProps;
  const gameCount = projections?.length ?? 0;
  const gap = lineupCardHeight < MIDDLE_CARD_HEIGHT ? SPACING.xxs : SPACING.xs;
  return (
    <LineupCardFace isBack {...faceProps} style={[styles.face, { gap }]}>
      <View style={styles.name}>
        <Label numberOfLines={2} style={styles.nameText}>
          {player.DisplayName}
        </Label>
      </View>
      <View style={styles.status}>
        <BaseballChip rounded text={player.Position} />
        <AvailabilityAndBonus surface playerAvailability={getAvailabilityFromStatus(playerStatus)} power={card.Power} />
      </View>
      {(lineupCardHeight >= MIN_HEIGHT_WITH_TOTAL || gameCount <= 2) && (
        <ProjectedScore small score={totalProjected} power={card.Power} sport={Sports.VexaloBaseball} />
      )}
      <BackCardNumberOfGames games={gameCount} />
      <View style={[styles.projections, { rowGap: gap }]}>
        {projections?.slice(0, lineupCardHeight < TALL_CARD_HEIGHT ? 4 : 6).map((projection) => (
          <ProjectedGame
            small
            key={projection.game.GameId}
            projection={projection}
            playerTeam={team}
            cardPower={card.Power}
            sport={Sports.VexaloBaseball}
          />
        ))}
      </View>
    </LineupCardFace>
  );
};

const styles = StyleSheet.create({
  // No border, because two games barely fit side by side.
  face: { alignItems: 'center', borderWidth: 0, justifyContent: 'center' },
  name: { height: 30, justifyContent: 'center', paddingHorizontal: SPACING.xxs },
  nameText: { textAlign: 'center' },
  status: { flexDirection: 'row', gap: SPACING.xxs, height: 16 },
  games: { alignItems: 'center', flexDirection: 'row', gap: SPACING.xxs, width: '100%' },
  line: { flex: 1 },
  projections: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-evenly', width: '100%' },
});
