import { StyleSheet } from 'react-native';
import { ThemedView } from '@/kit/themed/ThemedView';
import { selectLiveFootballGameSubstitutes } from '@/store/liveGames/selectors';
import { useAppSelector } from '@/store/store';
import { SUBSTITUTES_LINE_HEIGHT } from '@/theme/liveGameSizes';
import { BORDER_RADIUS } from '@/theme/scales';
import { FootballPlayerOnField } from './FootballPlayerOnField';

/** So few stand close together. */
const FEW = 3;

/** Those of the shown side who came on, under the pitch. */
export const TeamSubstitutes = ({ gameId }: { gameId: string }) => {
  const substitutes = useAppSelector((state) => selectLiveFootballGameSubstitutes(state, gameId));
  return substitutes.length ? (
    <ThemedView
      backgroundColorRef="graphicGrassFieldBench"
      style={[styles.strip, substitutes.length <= FEW && styles.few]}
    >
      {substitutes.map((player) => (
        <FootballPlayerOnField key={player.PlayerId} player={player} playersOnLine={substitutes.length} />
      ))}
    </ThemedView>
  ) : null;
};

const styles = StyleSheet.create({
  strip: {
    alignItems: 'center',
    borderBottomLeftRadius: BORDER_RADIUS.medium,
    borderBottomRightRadius: BORDER_RADIUS.medium,
    bottom: 0,
    flexDirection: 'row',
    height: SUBSTITUTES_LINE_HEIGHT,
    justifyContent: 'space-evenly',
    position: 'absolute',
    width: '100%',
  },
  few: { paddingHorizontal: 40 },
});
