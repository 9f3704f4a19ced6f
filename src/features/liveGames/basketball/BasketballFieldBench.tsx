import { ScrollView, StyleSheet } from 'react-native';
import { isHorizontalDrag } from '@/kit/lists/drags';
import { selectBasketballGameDisplayedPlayersOnBenchIds } from '@/store/liveGames/basketballSelectors';
import { selectLiveGameSelectedTab } from '@/store/liveGames/selectors';
import { useAppSelector } from '@/store/store';
import { SPACING } from '@/theme/sizes';
import { BasketballPlayerOnField } from './BasketballPlayerOnField';

/**
 * The selected team's players who aren't on the court, best score first. Selecting the other team resets the scroll
 * position.
 */
export const BasketballFieldBench = ({ gameId }: { gameId: string }) => {
  const selectedTeam = useAppSelector((state) => selectLiveGameSelectedTab(state, gameId));
  const playerIds = useAppSelector((state) => selectBasketballGameDisplayedPlayersOnBenchIds(state, gameId));
  return (
    <ScrollView
      key={selectedTeam}
      horizontal
      bounces={false}
      onMoveShouldSetResponderCapture={isHorizontalDrag}
      showsHorizontalScrollIndicator={false}
      style={styles.bench}
      contentContainerStyle={styles.players}
    >
      {playerIds.map((id) => (
        <BasketballPlayerOnField key={id} id={id} playersIds={playerIds} />
      ))}
    </ScrollView>
  );
};

const styles = StyleSheet.create({
  bench: { height: 120, width: '100%' },
  players: { alignItems: 'center', gap: SPACING.s, paddingHorizontal: SPACING.s },
});
