import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { PlayerAvatar } from '@/components/players/PlayerAvatar';
import { Sports } from '@/constants/sports';
import { Label } from '@/kit/text/Label';
import { ThemedView } from '@/kit/themed/ThemedView';
import type { GameTeamFields } from '@/records/games';
import type { PlayerRecord } from '@/records/players';
import { singleLineCropped } from '@/theme/fonts';
import { BORDER_RADIUS, SPACING } from '@/theme/sizes';
import { getMatchName } from '@/utils/playerNames';
import { Opponent } from './Opponent';
import { CELL_HEIGHT, CELL_WIDTH } from './ThreeItemTile';

interface PlayerCellProps {
  player: PlayerRecord;
  isHome: boolean;
  game?: GameTeamFields;
  /** Stats that are shown in a row below the game. */
  children: ReactNode;
}

/** Tile cell with a football player, their game and some stats. */
export const PlayerCell = ({ player, isHome, game, children }: PlayerCellProps) => (
  <ThemedView accessible backgroundColorRef="surfaceContainerLow" style={styles.cell}>
    <View style={styles.picture}>
      <PlayerAvatar small sport={Sports.VexaloFootball} avatar={player.Avatar} />
    </View>
    <Label size="small" {...singleLineCropped}>
      {getMatchName(player)}
    </Label>
    <Opponent
      logo={isHome ? game?.away_team_logo : game?.home_team_logo}
      name={isHome ? game?.away_team_shortname : game?.home_team_shortname}
      isHome={game && isHome}
    />
    <View style={styles.figures}>{children}</View>
  </ThemedView>
);

const styles = StyleSheet.create({
  cell: {
    alignItems: 'center',
    borderRadius: BORDER_RADIUS.medium,
    height: CELL_HEIGHT,
    justifyContent: 'space-between',
    padding: SPACING.xxs,
    width: CELL_WIDTH,
  },
  picture: { alignItems: 'center', height: 40, justifyContent: 'center', width: 40 },
  figures: { alignItems: 'center', flexDirection: 'row', gap: SPACING.s },
});
