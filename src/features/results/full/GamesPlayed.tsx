import { StyleSheet, View } from 'react-native';
import { GameStatus } from '@/constants/games';
import { Sports } from '@/constants/sports';
import { Label } from '@/kit/text/Label';
import { ThemedView } from '@/kit/themed/ThemedView';
import { colors } from '@/theme/colors';
import { BORDER_RADIUS } from '@/theme/sizes';

export interface GamesPlayedProps {
  games: readonly { game?: { Status?: GameStatus } | null }[];
  sport: typeof Sports.VexaloBasketball | typeof Sports.VexaloBaseball;
}

/** Shows how many of a player's games in the gameweek have started, such as "2/3". */
export const GamesPlayed = ({ games, sport }: GamesPlayedProps) => {
  // Old baseball games have no `game` record, so they count as started.
  const hasStarted = ({ game }: GamesPlayedProps['games'][number]) =>
    game ? game.Status !== GameStatus.scheduled : sport === Sports.VexaloBaseball;
  const startedGameCount = games.filter(hasStarted).length;
  return (
    <ThemedView backgroundColorRef="surfaceContainer" style={styles.frame}>
      <View style={[styles.ring, { borderColor: startedGameCount ? colors.livePink : colors.greyText7 }]}>
        <Label
          size="small"
          colorRef={startedGameCount ? 'liveOnSurface' : 'onDisable'}
        >{`${startedGameCount}/${games.length}`}</Label>
      </View>
    </ThemedView>
  );
};

const centeredContent = { alignItems: 'center', justifyContent: 'center' } as const;
const styles = StyleSheet.create({
  frame: { ...centeredContent, borderRadius: BORDER_RADIUS.fullCircle, height: 24, width: 32 },
  ring: { ...centeredContent, borderRadius: BORDER_RADIUS.fullCircle, borderWidth: 1, height: 20, width: 28 },
});
