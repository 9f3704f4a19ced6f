import { StyleSheet, View } from 'react-native';
import { GameScore } from '@/components/games/GameScore';
import { Sports } from '@/constants/sports';
import type { FootballPlayerStatsByGameRecord, FootballPlayerGameStatsRecord } from '@/records/games';
import { BORDER_RADIUS, ELEVATIONS, SPACING } from '@/theme/sizes';
import { getNegativeActionIcons, getPositiveActionIcons, getGoalIcons } from '@/utils/actionIcons';
import { isStarterAwaitingKickoff } from '@/utils/footballStats';
import { ActionIcons } from './ActionIcons';
import { PlayerAvatar } from './PlayerAvatar';
import { PlayerOnFieldName } from './PlayerOnFieldName';
import { SubTime } from './SubTime';

export interface FootballScoringPlayerAvatarProps {
  /** The URL of the player's picture. */
  avatar?: string;
  /** The label for screen readers. Not needed on a pitch, where the player's name is visible. */
  name?: string;
  /** The player's stats in the game. If missing, only the picture is shown. */
  playerStats?: FootballPlayerStatsByGameRecord;
  /** Whether to surround the picture with icons for goals, cards and other actions. */
  showPlayerStats?: boolean;
  /** Whether the player is in one of the user's lineups. */
  emphasized?: boolean;
  lowOpacity?: boolean;
  captainBadge?: boolean;
  small?: boolean;
  /** Whether the avatar is shown on a pitch. If so, the player's name is shown below the picture. */
  onField?: boolean;
  /** Whether there are many players in the same line on the pitch. If so, the jersey number is shown above the name. */
  crowdedLine?: boolean;
}

/** A football player's picture with their actions and score in a game. */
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
          score={isStarterAwaitingKickoff(playerStats) ? undefined : (playerStats.VX5Score ?? 0)}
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

/** Icons for negative decisive actions, and for yellow cards, although these aren't decisive. */
const NegativeDecisiveActions = ({ stats }: { stats?: FootballPlayerGameStatsRecord }) =>
  stats && <ActionIcons corner="topLeft" marks={getNegativeActionIcons(stats)} />;

interface PositiveDecisiveActionsProps {
  stats?: FootballPlayerGameStatsRecord;
  position?: string;
}

/** Icons for positive decisive actions, except for goals, which are shown in a different corner. */
const PositiveDecisiveActions = ({ stats, position }: PositiveDecisiveActionsProps) =>
  stats && <ActionIcons corner="bottomLeft" marks={getPositiveActionIcons(stats, position)} />;

const GoalsIcons = ({ stats }: { stats?: FootballPlayerGameStatsRecord }) =>
  stats && <ActionIcons corner="bottomRight" marks={getGoalIcons(stats)} />;

const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: SPACING.xxs, maxWidth: '100%' },
  lowOpacity: { opacity: 0.5 },
  shadow: { ...ELEVATIONS.medium, borderRadius: BORDER_RADIUS.fullCircle },
});
