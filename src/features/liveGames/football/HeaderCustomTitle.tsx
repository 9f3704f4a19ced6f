import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { LiveTimer } from '@/components/games/LiveTimer';
import { GameNotificationsButton } from '@/components/notifications/GameNotificationsButton';
import { NOT_STARTED_GAME_STATUSES } from '@/constants/games';
import { useThemeColor } from '@/hooks/useThemeColor';
import { BackButton } from '@/kit/buttons/BackButton';
import { TeamImage } from '@/kit/images/TeamImage';
import { Label } from '@/kit/text/Label';
import type { GameProgress } from '@/records/games';
import type { LiveFootballGameRecord } from '@/records/liveGames';
import { fonts } from '@/theme/fonts';
import { ICON_BUTTON_LENGTH, layout, SPACING } from '@/theme/sizes';
import type { AnimatedHeaderStyles } from './useAnimatedLiveGameHeader';

const LATERAL_PADDING = SPACING.s;
const SCORE_COLUMN_FLEX = 0.8;
const SCORE_HEIGHT = 34;

interface HeaderCustomTitleProps {
  game: LiveFootballGameRecord & GameProgress;
  animation: AnimatedHeaderStyles;
}

/** Header with both teams, the score and the match time. Shrinks as the user scrolls down. */
export const HeaderCustomTitle = ({ game, animation }: HeaderCustomTitleProps) => {
  const backgroundColor = useThemeColor('secondaryFixed');
  const textColor = useThemeColor('onSecondaryFixed');
  const { gameId, homeTeam, awayTeam, status, gameTime, timeMin, period } = game;
  const { ShortName: homeName = '' } = homeTeam;
  const { ShortName: awayName = '' } = awayTeam;
  const timerProps = {
    isWhite: true,
    displayOnlyHour: true,
    gameStatus: status,
    gameTime,
    minutesPlayed: timeMin,
    period,
  };
  const hasStarted = !NOT_STARTED_GAME_STATUSES.includes(status);
  const scoreStyle = [styles.score, { color: textColor }, animation.scoreFontSizeAnim];
  return (
    <Animated.View style={[styles.header, { backgroundColor }, animation.heightAnim, animation.paddingTopAnim]}>
      <View style={[styles.button, styles.left]}>
        <BackButton />
      </View>
      <Animated.View style={[styles.middle, animation.widthAnim]}>
        <TeamColumn name={homeName} logo={game.homeLogo} animation={animation} />
        <View style={styles.scoreColumn}>
          <View style={styles.scores}>
            <Animated.Text allowFontScaling={false} style={[scoreStyle, styles.home]}>
              {hasStarted && game.homeGoals}
            </Animated.Text>
            <Animated.Text allowFontScaling={false} style={scoreStyle}>
              -
            </Animated.Text>
            <Animated.Text allowFontScaling={false} style={[scoreStyle, styles.away]}>
              {hasStarted && game.awayGoals}
            </Animated.Text>
          </View>
          <Animated.View style={animation.opacityAnim}>
            <LiveTimer {...timerProps} />
          </Animated.View>
        </View>
        <TeamColumn name={awayName} logo={game.awayLogo} animation={animation} />
      </Animated.View>
      <View style={[styles.button, styles.right]}>
        <GameNotificationsButton white gameId={gameId} matchName={`${homeName} - ${awayName}`} />
      </View>
      <Animated.View aria-hidden style={[styles.smallTimer, animation.smallOpacityAnim]}>
        <LiveTimer small {...timerProps} />
      </Animated.View>
    </Animated.View>
  );
};

interface TeamColumnProps {
  name: string;
  logo?: string;
  animation: AnimatedHeaderStyles;
}
const TeamColumn = ({ name, logo, animation }: TeamColumnProps) => (
  <View style={styles.team}>
    <TeamImage onGraphic source={logo} length={24} />
    <Animated.View style={animation.opacityAnim}>
      <Label colorRef="white" numberOfLines={2} style={styles.name}>
        {name}
      </Label>
    </Animated.View>
  </View>
);

const styles = StyleSheet.create({
  header: { alignItems: 'center', overflow: 'hidden', width: '100%' },
  button: { position: 'absolute', top: layout.topInset, zIndex: 1 },
  left: { left: LATERAL_PADDING },
  right: { right: LATERAL_PADDING },
  middle: { flexDirection: 'row' },
  team: { alignItems: 'center', flex: 1, gap: SPACING.xxs },
  name: { textAlign: 'center' },
  scoreColumn: { alignItems: 'center', flex: SCORE_COLUMN_FLEX },
  scores: { flexDirection: 'row', marginTop: -SPACING.xs, width: '100%' },
  score: { fontFamily: fonts.families.poppinsSemiBold, height: SCORE_HEIGHT, lineHeight: SCORE_HEIGHT },
  home: { flex: 1, paddingRight: SPACING.s, textAlign: 'right' },
  away: { flex: 1, paddingLeft: SPACING.s },
  smallTimer: {
    height: ICON_BUTTON_LENGTH,
    justifyContent: 'center',
    pointerEvents: 'none',
    position: 'absolute',
    right: LATERAL_PADDING + ICON_BUTTON_LENGTH,
    top: layout.topInset,
  },
});
