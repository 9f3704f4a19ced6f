import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import Svg, { G, Path } from 'react-native-svg';
import { GameweekTimeline } from '@/constants/games';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useT } from '@/hooks/useT';
import { useTranslate } from '@/hooks/useTranslate';
import { displayPercentOrDashes } from '@/i18n/displayValues';
import { Body } from '@/kit/text/Body';
import { Divider } from '@/kit/themed/Divider';
import { ThemedPressableAnimatedOpacity } from '@/kit/themed/ThemedPressableAnimatedOpacity';
import { selectLandingPageGames, selectLandingPageTimeLine } from '@/store/gameweeks/landingPageSelectors';
import { useAppSelector } from '@/store/store';
import { WIDTH_WITH_PADDING, BORDER_RADIUS, SPACING } from '@/theme/sizes';
import { gameIsSmall, getField } from '@/utils/gamesTile';
import { LandingPageGame } from './LandingPageGame';
import { LandingTileTitle } from './LandingTile';

/** Tile that links to the games of the gameweek and shows up to four featured ones. */
export const GamesLink = () => {
  const translate = useTranslate();
  const t = useT();
  const push = useNavigationPush();
  const games = useAppSelector(selectLandingPageGames);
  const timeline = useAppSelector(selectLandingPageTimeLine);
  if (!games) return null;
  const isFutureGW = timeline === GameweekTimeline.Next || timeline === GameweekTimeline.Incoming;
  const { featuredGames = [], dailyTotalGames = 0, dailyTotalLiveGames = 0, gameweekCompletion } = games;
  const height = getField(games, isFutureGW);
  const todayParts = [
    t('gwCenter.landing.game.today'),
    dailyTotalGames,
    translate('gwCenter.landing.game.games', { count: dailyTotalGames }),
    '·',
    dailyTotalLiveGames,
    translate('gwCenter.landing.game.live'),
  ];
  const completionParts = [
    t('gwCenter.landing.game.gw'),
    displayPercentOrDashes(String(Math.round(gameweekCompletion ?? NaN))),
    translate('gwCenter.landing.game.complete'),
  ];
  return (
    <View style={[styles.tile, { height }]}>
      <FootballPitch height={height} />
      <ThemedPressableAnimatedOpacity role="link" onPress={() => push('Games')} viewStyle={styles.header}>
        <LandingTileTitle title="gwCenter.landing.games" colorRef="white" />
        <View style={styles.figures}>
          <Body size="small" colorRef="white">
            {todayParts.join(' ')}
          </Body>
          <Divider colorRef="white" height={SPACING.l} style={styles.bar} />
          <Body size="small" colorRef="white">
            {completionParts.join(' ')}
          </Body>
        </View>
      </ThemedPressableAnimatedOpacity>
      {[0, 2].map((startIndex) => {
        const rowGames = featuredGames.slice(startIndex, startIndex + 2);
        const isSmall = gameIsSmall(rowGames[0], rowGames[1], isFutureGW);
        return (
          <View key={startIndex} style={styles.row}>
            {rowGames.map((game) => (
              <LandingPageGame key={game.gameId} game={game} isFutureGW={isFutureGW} small={isSmall} />
            ))}
          </View>
        );
      })}
    </View>
  );
};

/** Width of the pitch drawing before it is stretched to fit the tile. */
const PITCH_WIDTH = 343;
/** Tiles higher than this have room for both ends of the pitch. */
const HALF_PITCH_MAX_HEIGHT = 300;
const PITCH_LINE_COLOR = '#3EA896';

/** Penalty area with its arc, and goal area. Even on small phones, the lines don't cross the tile's title. */
const PITCH_MARKINGS = 'M84-4v82h175V-4M123-4v32h97V-4M136 78q35 36 71 0';

/** Background drawing of a football pitch. Its colors are the same in both themes. */
const FootballPitch = ({ height }: { height: number }) => (
  <LinearGradient colors={['#1E8F7D', '#0F735B']} start={{ x: 0, y: 0 }} end={{ x: 1, y: 1 }} style={styles.grass}>
    <Svg width={WIDTH_WITH_PADDING} height={height} viewBox={`0 0 ${PITCH_WIDTH} ${height}`} preserveAspectRatio="none">
      <Path d={PITCH_MARKINGS} fill="none" stroke={PITCH_LINE_COLOR} strokeWidth="3" opacity="0.7" />
      {height > HALF_PITCH_MAX_HEIGHT && (
        <G transform={`translate(0 ${height}) scale(1 -1)`}>
          <Path d={PITCH_MARKINGS} fill="none" stroke={PITCH_LINE_COLOR} strokeWidth="3" opacity="0.5" />
        </G>
      )}
    </Svg>
    <LinearGradient colors={['#02231F', '#02231F00']} locations={[0.1, 1]} style={styles.shade} />
  </LinearGradient>
);

const styles = StyleSheet.create({
  tile: {
    borderRadius: BORDER_RADIUS.large,
    gap: SPACING.s,
    overflow: 'hidden',
    paddingBottom: SPACING.m,
    paddingHorizontal: SPACING.m,
  },
  header: { flex: 1, gap: SPACING.xxs, justifyContent: 'center', paddingHorizontal: SPACING.xxs },
  figures: { alignItems: 'center', flexDirection: 'row', gap: SPACING.s },
  bar: { opacity: 0.3 },
  row: { flexDirection: 'row', gap: SPACING.s },
  grass: {
    ...StyleSheet.absoluteFill,
    borderBottomWidth: 1,
    borderColor: PITCH_LINE_COLOR,
    borderRadius: BORDER_RADIUS.large,
    borderTopWidth: 1,
    overflow: 'hidden',
    pointerEvents: 'none',
  },
  shade: { height: 125, left: 0, opacity: 0.3, position: 'absolute', right: 0, top: 0 },
});
