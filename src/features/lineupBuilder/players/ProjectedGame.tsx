import { StyleSheet, View } from 'react-native';
import { ProjectedScore, type ProjectedScoreProps } from '@/components/players/ProjectedScore';
import type { Sports } from '@/constants/sports';
import { TeamImage } from '@/kit/images/TeamImage';
import { Label } from '@/kit/text/Label';
import type { GameProjectionRecord } from '@/records/lineupBuilder';
import { SPACING } from '@/theme/sizes';
import { getGameIsHome } from '@/utils/getGameIsHome';
import { ProjectedTime } from './ProjectedTime';

export interface PlayerGameProps {
  projection?: GameProjectionRecord | null;
  playerTeam: { TeamId: string };
  cardPower?: ProjectedScoreProps['power'];
}

interface OpponentLogoProps extends Pick<PlayerGameProps, 'playerTeam'> {
  gameWithTeams: Omit<GameProjectionRecord, 'projection'>;
  length: number;
}

export interface ProjectedGameProps extends PlayerGameProps {
  sport: Sports;
  /** Whether to show the projected minutes instead of the score. */
  displayMinutes?: boolean;
  small?: boolean;
  vertical?: boolean;
}

export const OpponentLogo = ({ gameWithTeams, playerTeam, length }: OpponentLogoProps) => {
  const { PictureUrl, DisplayName } = getGameIsHome(gameWithTeams.game, playerTeam)
    ? gameWithTeams.awayTeam
    : gameWithTeams.homeTeam;
  return <TeamImage source={PictureUrl} length={length} name={DisplayName} />;
};

/** An upcoming game with the player's projected score or minutes. */
export const ProjectedGame = ({
  projection,
  playerTeam,
  cardPower,
  sport,
  displayMinutes = false,
  small = false,
  vertical = false,
}: ProjectedGameProps) => {
  if (!projection) {
    return (
      <Label size="small" colorRef="onSurfaceVariant">
        -
      </Label>
    );
  }
  const { score, minutes } = projection.projection;
  return (
    <View style={[styles.game, !vertical && styles.row, small && styles.small]}>
      <OpponentLogo gameWithTeams={projection} playerTeam={playerTeam} length={small ? 24 : 26} />
      {displayMinutes ? (
        <ProjectedTime small minutes={minutes} />
      ) : (
        <ProjectedScore score={score} power={cardPower} small={small} sport={sport} />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  game: { alignItems: 'center', gap: SPACING.xxs, justifyContent: 'center' },
  row: { flexDirection: 'row' },
  small: { gap: SPACING.xxxs },
});
