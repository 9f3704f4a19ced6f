import { StyleSheet } from 'react-native';
import { useStore } from 'react-redux';
import { BasketballGamePlayerScores } from '@/components/scores/BasketballGamePlayerScores';
import { Sports } from '@/constants/sports';
import { useGoBack } from '@/hooks/useGoBack';
import { ThemedView } from '@/kit/themed/ThemedView';
import type { ScreenProps } from '@/navigation/routeParameters';
import {
  selectBasketballPlayersStatsByGameByIds,
  selectBasketballPlayerStatsByGameById,
} from '@/store/games/selectors';
import {
  selectHasBasketballGameStarted,
  selectLiveBasketballGameResultById,
} from '@/store/liveGames/basketballSelectors';
import { useAppSelector, type RootState } from '@/store/store';
import { BORDER_RADIUS, SPACING } from '@/theme/scales';
import { BasketballDetailedStats } from './DetailedStats';
import { PlayersStatsModal } from './PlayersStatsModal';
import { USGameResult } from './USGameResult';

/** How basketball players did in a game, one after another. */
export const BasketballPlayersStatsModal = ({ route }: ScreenProps<'BasketballPlayersStats'>) => {
  const { playersIds, initialPlayerId } = route.params;
  const goBack = useGoBack();
  // Only the one who is shown has to follow the game.
  const players = selectBasketballPlayersStatsByGameByIds(useStore<RootState>().getState(), playersIds);
  return (
    <PlayersStatsModal
      closeModal={() => goBack('BasketballPlayersStats')}
      players={players}
      initialPlayerId={initialPlayerId}
    >
      {(id) => <BasketballPlayersStatsContainer statsByGameId={id} />}
    </PlayersStatsModal>
  );
};

const BasketballPlayersStatsContainer = ({ statsByGameId }: { statsByGameId: string }) => {
  const stats = useAppSelector((state) => selectBasketballPlayerStatsByGameById(state, statsByGameId)?.stats);
  const gameId = stats?.gameId ?? '';
  const result = useAppSelector((state) => selectLiveBasketballGameResultById(state, gameId));
  const hasStarted = useAppSelector((state) => selectHasBasketballGameStarted(state, gameId));
  return (
    <>
      {result && <USGameResult result={result} sport={Sports.VexaloBasketball} />}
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
