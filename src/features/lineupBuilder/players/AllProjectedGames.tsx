import { StyleSheet, View } from 'react-native';
import { Sports } from '@/constants/sports';
import { useWrite } from '@/hooks/useWrite';
import { Label } from '@/kit/text/Label';
import type { GameProjectionRecord } from '@/records/lineupBuilder';
import { SPACING } from '@/theme/scales';
import { ProjectedGame, type GameOfPlayer } from './ProjectedGame';
import { ProjectedGameWithMinutes } from './ProjectedGameWithMinutes';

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

const styles = StyleSheet.create({
  games: { gap: SPACING.s },
  row: { alignItems: 'center', flexDirection: 'row', justifyContent: 'center' },
  column: { width: '100%' },
  cell: { alignItems: 'flex-start' },
  smallColumn: { gap: SPACING.xxs, paddingTop: SPACING.xxs },
  faint: { opacity: 0.5 },
});
