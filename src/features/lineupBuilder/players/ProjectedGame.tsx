import { StyleSheet, View } from 'react-native';
import { ProjectedScore, type ProjectedScoreProps } from '@/components/players/ProjectedScore';
import type { Sports } from '@/constants/sports';
import { TeamImage } from '@/kit/images/TeamImage';
import { Label } from '@/kit/text/Label';
import type { GameProjectionRecord } from '@/records/lineupBuilder';
import { SPACING } from '@/theme/sizes';
import { getGameIsHome } from '@/utils/getGameIsHome';
import { ProjectedTime } from './ProjectedTime';

export interface GameOfPlayer {
  projection?: GameProjectionRecord | null;
  playerTeam: { TeamId: string };
  cardPower?: ProjectedScoreProps['power'];
}

interface OpponentLogoProps extends Pick<GameOfPlayer, 'playerTeam'> {
  of: Omit<GameProjectionRecord, 'projection'>;
  length: number;
}

export interface ProjectedGameProps extends GameOfPlayer {
  sport: Sports;
  /** His minutes, not his score. */
  displayMinutes?: boolean;
  small?: boolean;
  vertical?: boolean;
}

/** The logo of the team that the player meets. */
export const OpponentLogo = ({ of, playerTeam, length }: OpponentLogoProps) => {
  const { PictureUrl, DisplayName } = getGameIsHome(of.game, playerTeam) ? of.awayTeam : of.homeTeam;
  return <TeamImage source={PictureUrl} length={length} name={DisplayName} />;
};

/** A game that is still to come, and what is expected of a player in it. */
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
      <OpponentLogo of={projection} playerTeam={playerTeam} length={small ? 24 : 26} />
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
