import { StyleSheet, View } from 'react-native';
import { PlayerAvatar } from '@/components/players/PlayerAvatar';
import { Sports } from '@/constants/sports';
import { useLocalizeNumber } from '@/hooks/useLocalizeNumber';
import { Label } from '@/kit/text/Label';
import { ThemedView } from '@/kit/themed/ThemedView';
import { selectBasketballGameLastDrawablePlay } from '@/store/liveGames/basketballSelectors';
import { useAppSelector } from '@/store/store';
import { colors } from '@/theme/colors';
import { MAIN_CONTAINER_PADDING, WIDTH_WITH_PADDING, BORDER_RADIUS, SPACING } from '@/theme/sizes';
import { PlayDescription } from './PlayDescription';

/** Latest play of a live game, with the fantasy points that the player earned. */
export const BasketballGameLastPlay = ({ gameId }: { gameId: string }) => {
  const play = useAppSelector((state) => selectBasketballGameLastDrawablePlay(state, gameId));
  const { description, clock, playerAvatar, fantasyPoints = 0 } = play ?? {};
  return (
    <ThemedView backgroundColorRef="black" style={styles.strip}>
      {play ? (
        <>
          {!!playerAvatar && <PlayerAvatar small cardPicture avatar={playerAvatar} sport={Sports.VexaloBasketball} />}
          <PlayDescription bold dark description={description} clock={clock} />
          {fantasyPoints !== 0 && <FantasyPoints points={fantasyPoints} />}
        </>
      ) : (
        <Label colorRef="white" style={styles.waiting}>
          Waiting for the first play
        </Label>
      )}
    </ThemedView>
  );
};

const FantasyPoints = ({ points }: { points: number }) => {
  const localizeNumber = useLocalizeNumber();
  const backgroundColor = points > 0 ? colors.goodPerformance1 : colors.badPerformanceText1;
  return (
    <View style={[styles.points, { backgroundColor }]}>
      <Label colorRef="white">{`${points > 0 ? '+' : ''}${localizeNumber(points, 1)}`}</Label>
    </View>
  );
};

const styles = StyleSheet.create({
  strip: {
    alignItems: 'center',
    borderRadius: BORDER_RADIUS.xs,
    flexDirection: 'row',
    height: 62,
    marginTop: SPACING.s,
    paddingHorizontal: MAIN_CONTAINER_PADDING,
    width: WIDTH_WITH_PADDING,
  },
  waiting: { flex: 1, textAlign: 'center' },
  points: {
    alignItems: 'center',
    borderRadius: BORDER_RADIUS.fullCircle,
    height: 30,
    justifyContent: 'center',
    width: 30,
  },
});
