import { BlurView } from 'expo-blur';
import { StyleSheet, View } from 'react-native';
import { ScoutPlayersTabs } from '@/constants/scouting';
import { TRENDING_PLAYER_CARD_HEIGHT } from '@/features/scouting/scoutingSizes';
import { useT } from '@/hooks/useT';
import { FilledButton } from '@/kit/buttons/FilledButton';
import { ListIndexIndicators } from '@/kit/lists/ListIndexIndicators';
import type { TrendingPlayerRecord } from '@/records/scouting';
import { setScoutPlayersActiveTab, setTrendingPlayersIndex } from '@/store/scouting/scoutPlayersSlice';
import { selectTrendingPlayersGlimpse, selectTrendingPlayersIndex } from '@/store/scouting/selectors';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { MAIN_CONTAINER_PADDING, BLUR_INTENSITY, BORDER_RADIUS } from '@/theme/sizes';
import { Carousel } from './Carousel';
import { TrendingPlayerCard } from './TrendingPlayerCard';

/** Last page of the carousel. The button over the blurred card opens the tab with all trending players. */
const TrendingPlayersRedirectionCard = ({ trendingPlayer }: { trendingPlayer: TrendingPlayerRecord }) => {
  const dispatch = useAppDispatch();
  const t = useT();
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
          title={t('scout.goToTrendingPlayers')}
          onPress={() => dispatch(setScoutPlayersActiveTab(ScoutPlayersTabs.trendingPlayers))}
        />
      </View>
    </View>
  );
};

interface CarouselPage {
  key: string;
  trendingPlayer: TrendingPlayerRecord;
  isLink?: boolean;
}
const renderPage = ({ item: { trendingPlayer, isLink } }: { item: CarouselPage }) =>
  isLink ? (
    <TrendingPlayersRedirectionCard trendingPlayer={trendingPlayer} />
  ) : (
    <TrendingPlayerCard trendingPlayer={trendingPlayer} />
  );

/** Carousel with some of the trending players. Its last page leads to all of them. */
export const TrendingPlayersGlimpseFlatList = () => {
  const dispatch = useAppDispatch();
  const players = useAppSelector(selectTrendingPlayersGlimpse);
  const activeIndex = useAppSelector(selectTrendingPlayersIndex);
  const setActiveIndex = (pageIndex: number) => void dispatch(setTrendingPlayersIndex(pageIndex));
  const [firstPlayer] = players;
  if (!firstPlayer) return null;
  const pages: CarouselPage[] = [
    ...players.map((trendingPlayer) => ({ key: trendingPlayer.player.PlayerId, trendingPlayer })),
    { key: 'all', trendingPlayer: firstPlayer, isLink: true },
  ];
  return (
    <View>
      <Carousel
        data={pages}
        keyExtractor={({ key }) => key}
        renderItem={renderPage}
        index={activeIndex}
        onPageShown={setActiveIndex}
      />
      <View style={styles.dots}>
        <ListIndexIndicators numberOfItems={pages.length} activeIndex={activeIndex} />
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
