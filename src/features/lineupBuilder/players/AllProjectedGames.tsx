import { StyleSheet, View } from 'react-native';
import { ProjectedScore } from '@/components/players/ProjectedScore';
import { Sports } from '@/constants/sports';
import { useT } from '@/hooks/useT';
import { Label } from '@/kit/text/Label';
import type { GameProjectionRecord } from '@/records/lineupBuilder';
import { SPACING } from '@/theme/sizes';
import { OpponentLogo, ProjectedGame, type PlayerGameProps } from './ProjectedGame';
import { ProjectedTime } from './ProjectedTime';

export interface AllProjectedGamesProps extends Omit<PlayerGameProps, 'projection'> {
  projections?: GameProjectionRecord[] | null;
  displayMinutes?: boolean;
  displayMinutesAndScore?: boolean;
  /** Whether to fade all games except the best one. */
  highlightBestProjection?: boolean;
  bestProjectedGameId?: string;
  isColumn?: boolean;
  /** Whether to put the games in a column closer together. */
  smallColumn?: boolean;
  smallItems?: boolean;
}

const MAX_DISPLAYED_GAMES = 3;

/** A basketball player's next games with their projections. */
export const AllProjectedGames = ({
  projections,
  displayMinutes,
  displayMinutesAndScore = false,
  highlightBestProjection = false,
  bestProjectedGameId = '',
  isColumn = false,
  smallColumn = false,
  smallItems,
  ...playerProps
}: AllProjectedGamesProps) => {
  const t = useT();
  if (!projections?.length) {
    return <Label colorRef="onSurfaceVariant">{t('playerPage.noGame')}</Label>;
  }
  return (
    <View style={[styles.games, isColumn ? styles.column : styles.row, smallColumn && styles.smallColumn]}>
      {projections.slice(0, MAX_DISPLAYED_GAMES).map((projection) => (
        <View
          key={projection.game.GameId}
          style={[
            isColumn && styles.cell,
            highlightBestProjection && projection.game.GameId !== bestProjectedGameId && styles.faint,
          ]}
        >
          {displayMinutesAndScore ? (
            <ProjectedGameWithMinutes {...playerProps} projection={projection} />
          ) : (
            <ProjectedGame
              {...playerProps}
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

/** An upcoming basketball game with the player's projected score and minutes. */
const ProjectedGameWithMinutes = ({ projection, playerTeam, cardPower }: PlayerGameProps) =>
  projection ? (
    <View style={styles.game}>
      <OpponentLogo gameWithTeams={projection} playerTeam={playerTeam} length={24} />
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
