import { ScrollView, StyleSheet } from 'react-native';
import { selectBasketballGameDisplayedPlayersOnBenchIds } from '@/store/liveGames/basketballSelectors';
import { selectLiveGameSelectedTab } from '@/store/liveGames/selectors';
import { useAppSelector } from '@/store/store';
import { SPACING } from '@/theme/sizes';
import { BasketballPlayerOnField } from './BasketballPlayerOnField';

/** Whoever of the chosen side is not on court, the best score first. The other side's bench begins anew. */
export const BasketballFieldBench = ({ gameId }: { gameId: string }) => {
  const side = useAppSelector((state) => selectLiveGameSelectedTab(state, gameId));
  const ids = useAppSelector((state) => selectBasketballGameDisplayedPlayersOnBenchIds(state, gameId));
  return (
    <ScrollView
      key={side}
      horizontal
      bounces={false}
      showsHorizontalScrollIndicator={false}
      style={styles.bench}
      contentContainerStyle={styles.players}
    >
      {ids.map((id) => (
        <BasketballPlayerOnField key={id} id={id} playersIds={ids} />
      ))}
    </ScrollView>
  );
};

const styles = StyleSheet.create({
  bench: { height: 120, width: '100%' },
  players: { alignItems: 'center', gap: SPACING.s, paddingHorizontal: SPACING.s },
});
