import { StyleSheet, View } from 'react-native';
import { ProjectedScore } from '@/components/players/ProjectedScore';
import { Sports } from '@/constants/sports';
import { useWrite } from '@/hooks/useWrite';
import { Label } from '@/kit/text/Label';
import type { GameProjectionRecord } from '@/records/lineupBuilder';
import { SPACING } from '@/theme/sizes';
import { OpponentLogo, ProjectedGame, type GameOfPlayer } from './ProjectedGame';
import { ProjectedTime } from './ProjectedTime';

export interface AllProjectedGamesProps extends Omit<GameOfPlayer, 'projection'> {
  projections?: GameProjectionRecord[] | null;
  displayMinutes?: boolean;
  displayMinutesAndScore?: boolean;
  /** All games but the best one are faint. */
  highlightBestProjection?: boolean;
  bestProjectedGameId?: string;
  isColumn?: boolean;
  /** A column with less room between the games. */
  smallColumn?: boolean;
  smallItems?: boolean;
}

const SHOWN = 3;

/** The next games of a basketball player, and what is expected of him in them. */
export const AllProjectedGames = ({
  projections,
  displayMinutes,
  displayMinutesAndScore = false,
  highlightBestProjection = false,
  bestProjectedGameId = '',
  isColumn = false,
  smallColumn = false,
  smallItems,
  ...player
}: AllProjectedGamesProps) => {
  const write = useWrite();
  if (!projections?.length) {
    return <Label colorRef="onSurfaceVariant">{write('playerPage.noGame')}</Label>;
  }
  return (
    <View style={[styles.games, isColumn ? styles.column : styles.row, smallColumn && styles.smallColumn]}>
      {projections.slice(0, SHOWN).map((projection) => (
        <View
          key={projection.game.GameId}
          style={[
            isColumn && styles.cell,
            highlightBestProjection && projection.game.GameId !== bestProjectedGameId && styles.faint,
          ]}
        >
          {displayMinutesAndScore ? (
            <ProjectedGameWithMinutes {...player} projection={projection} />
          ) : (
            <ProjectedGame
              {...player}
              projection={projection}
              displayMinutes={displayMinutes}
              small={smallItems}
              sport={Sports.VexaloBasketball}
            />
          )}
        </View>
      ))}
    </View>
  );
};

/** A basketball game that is still to come, with the score and the minutes that are expected of a player. */
const ProjectedGameWithMinutes = ({ projection, playerTeam, cardPower }: GameOfPlayer) =>
  projection ? (
    <View style={styles.game}>
      <OpponentLogo of={projection} playerTeam={playerTeam} length={24} />
      <ProjectedScore score={projection.projection.score} power={cardPower} sport={Sports.VexaloBasketball} />
      <ProjectedTime small minutes={projection.projection.minutes} />
    </View>
  ) : (
    <Label colorRef="onSurfaceVariant">-</Label>
  );

const styles = StyleSheet.create({
  games: { gap: SPACING.s },
  row: { alignItems: 'center', flexDirection: 'row', justifyContent: 'center' },
  column: { width: '100%' },
  cell: { alignItems: 'flex-start' },
  smallColumn: { gap: SPACING.xxs, paddingTop: SPACING.xxs },
  faint: { opacity: 0.5 },
  game: { alignItems: 'center', flexDirection: 'row', justifyContent: 'space-evenly', width: '100%' },
});
