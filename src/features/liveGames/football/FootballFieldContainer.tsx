import { StyleSheet, View } from 'react-native';
import { ThemedView } from '@/kit/themed/ThemedView';
import {
  selectLiveFootballGameHasSubstitutes,
  selectLiveGameFieldHeights,
  selectLiveFootballGameSubstitutes,
} from '@/store/liveGames/selectors';
import { useAppSelector } from '@/store/store';
import { colors } from '@/theme/colors';
import { SUBSTITUTES_LINE_HEIGHT } from '@/theme/liveGameSizes';
import { BORDER_RADIUS } from '@/theme/sizes';
import { FootballPlayerOnField } from './FootballPlayerOnField';
import { FootballStarters } from './FootballStarters';
import { Cage, MidField } from './pitchLines';

const DARK_LINE_HEIGHT = 72;
const LIGHT_LINE_HEIGHT = 64;
const STRIPE_OFFSETS = Array.from({ length: 7 }, (_, index) => index * (DARK_LINE_HEIGHT + LIGHT_LINE_HEIGHT));
const PITCH_LINE_PROPS = { color: colors.white, opacity: 0.15 };

/** The selected team's starters on the pitch and, below it, the substitutes who came on. */
export const FootballFieldContainer = ({ gameId }: { gameId: string }) => {
  const { containerHeight } = useAppSelector((state) => selectLiveGameFieldHeights(state, gameId));
  return (
    <ThemedView
      backgroundColorRef="graphicGrassFieldBackground"
      style={[styles.container, styles.round, { height: containerHeight }]}
    >
      <FootballField gameId={gameId} />
      <FootballStarters gameId={gameId} />
      <TeamSubstitutes gameId={gameId} />
    </ThemedView>
  );
};

const FootballField = ({ gameId }: { gameId: string }) => {
  const { gameFieldHeight } = useAppSelector((state) => selectLiveGameFieldHeights(state, gameId));
  const hasSubstitutes = useAppSelector((state) => selectLiveFootballGameHasSubstitutes(state, gameId));
  return (
    <View aria-hidden style={[styles.field, !hasSubstitutes && styles.round, { height: gameFieldHeight }]}>
      {STRIPE_OFFSETS.map((top) => (
        <View key={top} style={[styles.stripe, { top }]} />
      ))}
      <Cage {...PITCH_LINE_PROPS} />
      <View style={styles.midField}>
        <MidField {...PITCH_LINE_PROPS} />
      </View>
    </View>
  );
};

/** If no more than this number of substitutes came on, they are placed closer together. */
const MAX_CLOSELY_PLACED_SUBSTITUTES = 3;

const TeamSubstitutes = ({ gameId }: { gameId: string }) => {
  const substitutes = useAppSelector((state) => selectLiveFootballGameSubstitutes(state, gameId));
  return substitutes.length ? (
    <ThemedView
      backgroundColorRef="graphicGrassFieldBench"
      style={[styles.strip, substitutes.length <= MAX_CLOSELY_PLACED_SUBSTITUTES && styles.few]}
    >
      {substitutes.map((player) => (
        <FootballPlayerOnField key={player.PlayerId} player={player} playersOnLine={substitutes.length} />
      ))}
    </ThemedView>
  ) : null;
};

const styles = StyleSheet.create({
  container: { width: '100%' },
  round: { borderBottomLeftRadius: BORDER_RADIUS.medium, borderBottomRightRadius: BORDER_RADIUS.medium },
  field: { alignItems: 'center', overflow: 'hidden', position: 'absolute', top: 0, width: '100%' },
  stripe: { backgroundColor: '#00000014', height: DARK_LINE_HEIGHT, position: 'absolute', width: '100%' },
  midField: { position: 'absolute', top: 310 },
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
