import { StyleSheet, View } from 'react-native';
import { GameScore } from '@/components/games/GameScore';
import { Sports } from '@/constants/sports';
import type { FootballPlayerStatsByGameRecord, FootballPlayerGameStatsRecord } from '@/records/games';
import { BORDER_RADIUS, ELEVATIONS, SPACING } from '@/theme/sizes';
import { getNegativeMarks, getPositiveMarks, getGoalMarks } from '@/utils/actionMarks';
import { isWaitingForKickOff } from '@/utils/footballStats';
import { MarkPair } from './MarkPair';
import { PlayerAvatar } from './PlayerAvatar';
import { PlayerOnFieldName } from './PlayerOnFieldName';
import { SubTime } from './SubTime';

export interface FootballScoringPlayerAvatarProps {
  /** The address of his picture. */
  avatar?: string;
  /** For screen readers: on a pitch it is there to be read. */
  name?: string;
  /** Without them there is nothing but the picture. */
  playerStats?: FootballPlayerStatsByGameRecord;
  /** With what he did in the game around the picture. */
  showPlayerStats?: boolean;
  /** He stands in a lineup of the manager. */
  emphasized?: boolean;
  lowOpacity?: boolean;
  captainBadge?: boolean;
  small?: boolean;
  /** On a pitch, with his name. */
  onField?: boolean;
  /** Many stand in his line of the pitch. */
  crowdedLine?: boolean;
}

/** A football player in one game: his picture, what he did, and his score. */
export const FootballScoringPlayerAvatar = ({
  avatar,
  name,
  playerStats,
  showPlayerStats = false,
  emphasized = false,
  lowOpacity = false,
  captainBadge = false,
  small = false,
  onField = false,
  crowdedLine = false,
}: FootballScoringPlayerAvatarProps) => {
  const withShadow = emphasized && onField;
  const { stats, position } = playerStats ?? {};
  return (
    <View style={[styles.column, lowOpacity && styles.lowOpacity]}>
      <View style={withShadow && styles.shadow}>
        <PlayerAvatar
          avatar={avatar}
          captainBadge={captainBadge}
          name={name}
          emphasized={emphasized}
          onField={onField}
          small={small}
          sport={Sports.VexaloFootball}
        />
        {showPlayerStats && playerStats && (
          <>
            <SubTime stats={playerStats} />
            <NegativeDecisiveActions stats={stats} />
            <PositiveDecisiveActions stats={stats} position={position} />
            <GoalsIcons stats={stats} />
          </>
        )}
      </View>
      {onField && playerStats && (
        <PlayerOnFieldName
          jerseyNumber={playerStats.jerseyNumber}
          playerName={playerStats.playerName}
          twoLinesDisplay={crowdedLine}
        />
      )}
      {playerStats && (
        <GameScore
          score={isWaitingForKickOff(playerStats) ? undefined : (playerStats.VX5Score ?? 0)}
          onBench={playerStats.onBench}
          outOfGameSheet={playerStats.outOfGameSheet}
          small={small}
          withShadow={withShadow}
          onField={onField}
        />
      )}
    </View>
  );
};

/** With yellow cards, which decide nothing yet. */
const NegativeDecisiveActions = ({ stats }: { stats?: FootballPlayerGameStatsRecord }) =>
  stats && <MarkPair corner="topLeft" marks={getNegativeMarks(stats)} />;

interface PositiveDecisiveActionsProps {
  stats?: FootballPlayerGameStatsRecord;
  position?: string;
}

/** All but goals. */
const PositiveDecisiveActions = ({ stats, position }: PositiveDecisiveActionsProps) =>
  stats && <MarkPair corner="bottomLeft" marks={getPositiveMarks(stats, position)} />;

const GoalsIcons = ({ stats }: { stats?: FootballPlayerGameStatsRecord }) =>
  stats && <MarkPair corner="bottomRight" marks={getGoalMarks(stats)} />;

const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: SPACING.xxs, maxWidth: '100%' },
  lowOpacity: { opacity: 0.5 },
  shadow: { ...ELEVATIONS.medium, borderRadius: BORDER_RADIUS.fullCircle },
});
