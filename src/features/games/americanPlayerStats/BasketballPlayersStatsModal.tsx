import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useStore } from 'react-redux';
import { BasketballGamePlayerScores } from '@/components/scores/BasketballGamePlayerScores';
import { Sports } from '@/constants/sports';
import { useGamesAutoRefresh } from '@/hooks/useGamesAutoRefresh';
import { useGoBack } from '@/hooks/useGoBack';
import { ThemedView } from '@/kit/themed/ThemedView';
import type { ScreenProps } from '@/navigation/routeParameters';
import {
  selectBasketballPlayerGameStats,
  selectBasketballPlayersStatsByGameByIds,
  selectBasketballPlayerStatsByGameById,
} from '@/store/games/selectors';
import {
  selectHasBasketballGameStarted,
  selectLiveBasketballGameResultById,
} from '@/store/liveGames/basketballSelectors';
import { useAppSelector, type RootState } from '@/store/store';
import { BORDER_RADIUS, SPACING } from '@/theme/sizes';
import { AmericanGameResult } from './AmericanGameResult';
import { AmericanPlayerStatsModal } from './AmericanPlayerStatsModal';
import { BasketballDetailedStats } from './DetailedStats';
import { BasketballGameweekGames } from './GameweekGames';

/** Stats of basketball players, one player at a time. */
export const BasketballPlayersStatsModal = ({ route }: ScreenProps<'BasketballPlayersStats'>) => {
  const { playersIds, initialPlayerId, showAllGames = false } = route.params;
  const goBack = useGoBack();
  // Read without subscribing, because only the selected player's stats have to update.
  const players = selectBasketballPlayersStatsByGameByIds(useStore<RootState>().getState(), playersIds);
  return (
    <AmericanPlayerStatsModal closeModal={() => goBack()} players={players} initialPlayerId={initialPlayerId}>
      {(id) => <BasketballPlayersStatsContainer statsByGameId={id} showAllGames={showAllGames} />}
    </AmericanPlayerStatsModal>
  );
};

interface BasketballPlayersStatsContainerProps {
  statsByGameId: string;
  /** Whether the user can choose between all of the player's games in the gameweek. */
  showAllGames: boolean;
}
const BasketballPlayersStatsContainer = ({ statsByGameId, showAllGames }: BasketballPlayersStatsContainerProps) => {
  const playerRecord = useAppSelector((state) => selectBasketballPlayerStatsByGameById(state, statsByGameId));
  const [selectedGameId, setSelectedGameId] = useState('');
  const games = useAppSelector((state) => selectBasketballPlayerGameStats(state, statsByGameId));
  const stats = games.find((game) => game.gameId === selectedGameId) ?? playerRecord?.stats;
  const gameId = stats?.gameId ?? '';
  const result = useAppSelector((state) => selectLiveBasketballGameResultById(state, gameId));
  useGamesAutoRefresh(showAllGames ? games.map((game) => game.gameId ?? '') : [gameId], Sports.VexaloBasketball);
  const hasStarted = useAppSelector((state) => selectHasBasketballGameStarted(state, gameId));
  return (
    <>
      {result && <AmericanGameResult result={result} sport={Sports.VexaloBasketball} />}
      {showAllGames && games.length > 0 && (
        <BasketballGameweekGames games={games} selectedGameId={gameId} setSelectedGameId={setSelectedGameId} />
      )}
      {stats && hasStarted && (
        <>
          <ThemedView style={styles.scores}>
            <BasketballGamePlayerScores playerStats={stats} />
          </ThemedView>
          <BasketballDetailedStats playerStats={stats} />
        </>
      )}
    </>
  );
};

const styles = StyleSheet.create({ scores: { borderRadius: BORDER_RADIUS.large, padding: SPACING.m } });
