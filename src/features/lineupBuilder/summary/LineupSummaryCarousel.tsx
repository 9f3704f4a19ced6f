import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useFlatListViewRef } from '@/hooks/useFlatListViewRef';
import { FlatList } from '@/kit/lists/FlatList';
import { ListIndexIndicators } from '@/kit/lists/ListIndexIndicators';
import { setActiveCarouselIndex, setResetSummaryCarousel } from '@/store/lineupBuilder/lineupSummarySlice';
import { selectActiveCarouselIndex, selectResetSummaryCarousel } from '@/store/lineupBuilder/summarySelectors';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { layout } from '@/theme/sizes';
import { getItemLayoutFixedLength } from '@/utils/getItemLayoutFixedLength';
import { FootballLineupSummaryCards } from './FootballLineupSummaryCards';
import { FootballHistoricalPerformance } from './history/FootballHistoricalPerformance';
import { LineupBuilderPrizePool } from './LineupBuilderPrizePool';
import type { SummaryPageProps } from './SummaryPage';

const CAROUSEL_PAGES = [FootballLineupSummaryCards, LineupBuilderPrizePool, FootballHistoricalPerformance];

/** Carousel with a football lineup's cards, prize pool and past performance. */
export const LineupSummaryCarousel = ({ indicators }: SummaryPageProps) => {
  const dispatch = useAppDispatch();
  const activeIndex = useAppSelector(selectActiveCarouselIndex);
  const shouldResetCarousel = useAppSelector(selectResetSummaryCarousel);
  const listRef = useRef<FlatList<(typeof CAROUSEL_PAGES)[number]>>(null);
  const [onViewableItemsChanged, viewabilityConfig] = useFlatListViewRef((index) =>
    dispatch(setActiveCarouselIndex(index)),
  );
  useEffect(() => {
    if (!shouldResetCarousel) return;
    listRef.current?.scrollToOffset({ offset: 0, animated: false });
    dispatch(setResetSummaryCarousel(false));
  }, [dispatch, shouldResetCarousel]);
  return (
    <View style={styles.carousel}>
      <ListIndexIndicators forceLight highContrast numberOfItems={CAROUSEL_PAGES.length} activeIndex={activeIndex} />
      <FlatList
        ref={listRef}
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        data={CAROUSEL_PAGES}
        initialNumToRender={1}
        keyExtractor={(_, index) => String(index)}
        renderItem={({ item: Page }) => <Page indicators={indicators} />}
        getItemLayout={getItemLayoutFixedLength(layout.width)}
        onViewableItemsChanged={onViewableItemsChanged}
        viewabilityConfig={viewabilityConfig}
        style={styles.list}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  carousel: { alignItems: 'center', flexShrink: 1 }, // keeps the buttons below visible in split screen
  list: { flexGrow: 0, width: layout.width },
});
