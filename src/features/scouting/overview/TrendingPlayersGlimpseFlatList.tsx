import { BlurView } from 'expo-blur';
import { StyleSheet, View } from 'react-native';
import { ScoutPlayersTabs } from '@/constants/scouting';
import { TRENDING_PLAYER_CARD_HEIGHT } from '@/features/scouting/scoutingSizes';
import { useWrite } from '@/hooks/useWrite';
import { FilledButton } from '@/kit/buttons/FilledButton';
import { ListIndexIndicators } from '@/kit/lists/ListIndexIndicators';
import type { TrendingPlayerRecord } from '@/records/scouting';
import { setScoutPlayersActiveTab, setTrendingPlayersIndex } from '@/store/scouting/scoutPlayersSlice';
import { selectTrendingPlayersGlimpse, selectTrendingPlayersIndex } from '@/store/scouting/selectors';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { MAIN_CONTAINER_PADDING, BLUR_INTENSITY, BORDER_RADIUS } from '@/theme/sizes';
import { Carousel } from './Carousel';
import { TrendingPlayerCard } from './TrendingPlayerCard';

/** The last page: what lies behind the blur is on the page of all trending players. */
const TrendingPlayersRedirectionCard = ({ trendingPlayer }: { trendingPlayer: TrendingPlayerRecord }) => {
  const dispatch = useAppDispatch();
  const write = useWrite();
  return (
    <View>
      <View aria-hidden importantForAccessibility="no-hide-descendants">
        <TrendingPlayerCard disabled trendingPlayer={trendingPlayer} />
        <BlurView tint="light" intensity={BLUR_INTENSITY.light} style={styles.blur} />
      </View>
      <View style={styles.button}>
        <FilledButton
          secondary
          autoWidth
          icon="ExitToApp"
          title={write('scout.goToTrendingPlayers')}
          onPress={() => dispatch(setScoutPlayersActiveTab(ScoutPlayersTabs.trendingPlayers))}
        />
      </View>
    </View>
  );
};

interface Page {
  key: string;
  trendingPlayer: TrendingPlayerRecord;
  leadsOn?: boolean;
}
const renderPage = ({ item: { trendingPlayer, leadsOn } }: { item: Page }) =>
  leadsOn ? (
    <TrendingPlayersRedirectionCard trendingPlayer={trendingPlayer} />
  ) : (
    <TrendingPlayerCard trendingPlayer={trendingPlayer} />
  );

/** A few of the trending players, one after the other, and the way to all of them. */
export const TrendingPlayersGlimpseFlatList = () => {
  const dispatch = useAppDispatch();
  const players = useAppSelector(selectTrendingPlayersGlimpse);
  const index = useAppSelector(selectTrendingPlayersIndex);
  const showPage = (page: number) => void dispatch(setTrendingPlayersIndex(page));
  const [first] = players;
  if (!first) return null;
  const pages: Page[] = [
    ...players.map((trendingPlayer) => ({ key: trendingPlayer.player.PlayerId, trendingPlayer })),
    { key: 'all', trendingPlayer: first, leadsOn: true },
  ];
  return (
    <View>
      <Carousel
        data={pages}
        keyExtractor={({ key }) => key}
        renderItem={renderPage}
        index={index}
        onPageShown={showPage}
      />
      <View style={styles.dots}>
        <ListIndexIndicators numberOfItems={pages.length} activeIndex={index} />
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  blur: {
    borderRadius: BORDER_RADIUS.small,
    bottom: 0,
    left: MAIN_CONTAINER_PADDING,
    overflow: 'hidden',
    position: 'absolute',
    right: MAIN_CONTAINER_PADDING,
    top: 0,
  },
  button: {
    alignItems: 'center',
    height: TRENDING_PLAYER_CARD_HEIGHT,
    justifyContent: 'center',
    position: 'absolute',
    width: '100%',
  },
  dots: { alignItems: 'center', height: 20, justifyContent: 'flex-end' },
});
