import { StyleSheet, View } from 'react-native';
import { GameweekTimeline } from '@/constants/games';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useTranslate } from '@/hooks/useTranslate';
import { useWrite } from '@/hooks/useWrite';
import { displayPercentOrDashes } from '@/i18n/displayValues';
import { Body } from '@/kit/text/Body';
import { Divider } from '@/kit/themed/Divider';
import { ThemedPressableAnimatedOpacity } from '@/kit/themed/ThemedPressableAnimatedOpacity';
import { selectLandingPageGames, selectLandingPageTimeLine } from '@/store/gameweeks/landingPageSelectors';
import { useAppSelector } from '@/store/store';
import { BORDER_RADIUS, SPACING } from '@/theme/scales';
import { gameIsSmall, getField } from '@/utils/gamesTile';
import { GameField } from './GameField';
import { LandingPageGame } from './LandingPageGame';
import { LandingTileTitle } from './LandingTile';

/** To the games of the gameweek, with the four that matter most to the manager. */
export const GamesLink = () => {
  const translate = useTranslate();
  const write = useWrite();
  const push = useNavigationPush();
  const games = useAppSelector(selectLandingPageGames);
  const timeline = useAppSelector(selectLandingPageTimeLine);
  if (!games) return null;
  const isFutureGW = timeline === GameweekTimeline.Next || timeline === GameweekTimeline.Incoming;
  const { featuredGames = [], dailyTotalGames = 0, dailyTotalLiveGames = 0, gameweekCompletion } = games;
  const height = getField(games, isFutureGW);
  const today = [
    write('gwCenter.landing.game.today'),
    dailyTotalGames,
    translate('gwCenter.landing.game.games', { count: dailyTotalGames }),
    '·',
    dailyTotalLiveGames,
    translate('gwCenter.landing.game.live'),
  ];
  const completion = [
    write('gwCenter.landing.game.gw'),
    displayPercentOrDashes(String(Math.round(gameweekCompletion ?? NaN))),
    translate('gwCenter.landing.game.complete'),
  ];
  return (
    <View style={[styles.tile, { height }]}>
      <GameField height={height} />
      <ThemedPressableAnimatedOpacity role="link" onPress={() => push('Games')} viewStyle={styles.header}>
        <LandingTileTitle title="gwCenter.landing.games" colorRef="white" />
        <View style={styles.figures}>
          <Body size="small" colorRef="white">
            {today.join(' ')}
          </Body>
          <Divider colorRef="white" height={SPACING.l} style={styles.bar} />
          <Body size="small" colorRef="white">
            {completion.join(' ')}
          </Body>
        </View>
      </ThemedPressableAnimatedOpacity>
      {[0, 2].map((start) => {
        const row = featuredGames.slice(start, start + 2);
        const small = gameIsSmall(row[0], row[1], isFutureGW);
        return (
          <View key={start} style={styles.row}>
            {row.map((game) => (
              <LandingPageGame key={game.gameId} game={game} isFutureGW={isFutureGW} small={small} />
            ))}
          </View>
        );
      })}
    </View>
  );
};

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
});
