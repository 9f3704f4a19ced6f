import { StyleSheet, View } from 'react-native';
import { LINK_TO_PLAYER_HEIGHT, LinkToPlayerPage } from '@/components/players/LinkToPlayerPage';
import { GAME_STARTED_STATUSES } from '@/constants/games';
import { Sports } from '@/constants/sports';
import { useAnimatedGraphicHeader } from '@/hooks/useAnimatedGraphicHeader';
import { useGamesAutoRefresh } from '@/hooks/useGamesAutoRefresh';
import { SheetScrollView } from '@/kit/sheets/SheetScrollView';
import type { MainParamList } from '@/navigation/routeParameters';
import { selectFootballGameById, selectFootballPlayersStatsByGameById } from '@/store/games/selectors';
import { useAppSelector } from '@/store/store';
import {
  FULL_GRAPHIC_HEADER_HEIGHT,
  layout,
  MAIN_CONTAINER_PADDING,
  SPACING,
  BOTTOM_SHEET_MAX_HEIGHT,
} from '@/theme/sizes';
import { FootballPlayerStatsHeader } from './FootballPlayerStatsHeader';
import { FootballPlayerStatsTopBar } from './FootballPlayerStatsTopBar';
import { InGamePlayerStats } from './InGamePlayerStats';
import { PreGamePlayerStats } from './PreGamePlayerStats';

interface PlayerStatsProps extends Omit<MainParamList['FootballPlayersStats'], 'managerNickname'> {
  closeModal: () => void;
  /** Shows the selected lineup. */
  openList: () => void;
}

/** Preview of a player's game, replaced by their stats once the game has started or its lineups are out. */
export const PlayerStats = ({
  cardPosition,
  gameId = '',
  playerId = '',
  playerStatsByGameId = '',
  closeModal,
  openList,
}: PlayerStatsProps) => {
  const playerStats = useAppSelector((state) => selectFootballPlayersStatsByGameById(state, playerStatsByGameId));
  const game = useAppSelector((state) => selectFootballGameById(state, playerStats?.gameId ?? ''));
  useGamesAutoRefresh([playerStats?.gameId ?? ''], Sports.VexaloFootball);
  const { scrollRef, opacityAnimStyle } = useAnimatedGraphicHeader();
  const shouldShowStats = game && (GAME_STARTED_STATUSES.includes(game.game.Status) || game.game.HasLineups);
  return (
    <View style={styles.page}>
      <SheetScrollView ref={scrollRef} stickyHeaderIndices={[0]} extraFooterHeight={LINK_TO_PLAYER_HEIGHT}>
        <FootballPlayerStatsTopBar
          closeModal={closeModal}
          playerId={playerId}
          playerStats={playerStats}
          opacityAnimStyle={opacityAnimStyle}
        />
        <FootballPlayerStatsHeader playerStats={playerStats} />
        <View style={styles.body}>
          {shouldShowStats && playerStats ? (
            <InGamePlayerStats
              cardPosition={cardPosition}
              closeModal={closeModal}
              game={game}
              openList={openList}
              playerStats={playerStats}
            />
          ) : (
            <PreGamePlayerStats gameId={gameId} playerId={playerId} openList={openList} playerStats={playerStats} />
          )}
        </View>
      </SheetScrollView>
      <LinkToPlayerPage playerId={playerId} onPress={closeModal} />
    </View>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1 },
  body: {
    gap: SPACING.m,
    minHeight: BOTTOM_SHEET_MAX_HEIGHT - FULL_GRAPHIC_HEADER_HEIGHT + layout.bottomInset,
    paddingHorizontal: MAIN_CONTAINER_PADDING,
    paddingVertical: SPACING.m,
  },
});
