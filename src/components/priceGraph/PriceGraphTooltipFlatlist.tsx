import { useCallback, useEffect, useRef, useState } from 'react';
import { StyleSheet, View, type ListRenderItem, type NativeScrollEvent, type NativeSyntheticEvent } from 'react-native';
import { ContainerSkeleton } from '@/kit/lists/ContainerSkeleton';
import { FlatList } from '@/kit/lists/FlatList';
import { ThemedView } from '@/kit/themed/ThemedView';
import type { PriceGraphPointRecord } from '@/records/priceGraph';
import { selectPlayerStatsSport } from '@/store/playerPage/selectors';
import { setPriceGraphTooltipIndex } from '@/store/priceGraph/priceGraphSlice';
import {
  selectPriceGraphFilteredData,
  selectPriceGraphLoading,
  selectPriceGraphTooltipCorrectedIndex,
} from '@/store/priceGraph/selectors';
import { useAppDispatch, useAppSelector } from '@/store/store';
import {
  LANDSCAPE_PRICE_GRAPH_TOOLTIP_HEIGHT,
  LANDSCAPE_PRICE_GRAPH_TOOLTIP_ITEM_WIDTH,
  PORTRAIT_PRICE_GRAPH_ITEM_SEPARATOR_WIDTH,
  PORTRAIT_PRICE_GRAPH_LATERAL_MARGIN,
  PORTRAIT_PRICE_GRAPH_TOOLTIP_ITEM_HEIGHT,
  PORTRAIT_PRICE_GRAPH_TOOLTIP_ITEM_WIDTH,
} from '@/theme/priceGraphSizes';
import { layout } from '@/theme/sizes';
import { LandscapePriceGraphTooltip } from './LandscapePriceGraphTooltip';
import { PortraitPriceGraphTooltip } from './PortraitPriceGraphTooltip';

interface PriceGraphTooltipFlatlistProps {
  routeId: string;
  playerName?: string;
  landscape?: boolean;
}

const Separator = () => <View style={styles.separator} />;
const getPointId = ({ id }: PriceGraphPointRecord) => id;

/** How long scroll events are ignored after an automatic scroll starts, so that cards on the way aren't selected. */
const AUTO_SCROLL_DURATION_MS = 500;
const AUTO_SCROLL_DELAY_MS = 150;

/**
 * A horizontal list with a card for each transaction of the graph. The visible card and the selected transaction stay
 * in sync.
 */
export const PriceGraphTooltipFlatlist = ({
  routeId,
  playerName,
  landscape = false,
}: PriceGraphTooltipFlatlistProps) => {
  const points = useAppSelector((state) => selectPriceGraphFilteredData(state, routeId));
  const isLoading = useAppSelector((state) => selectPriceGraphLoading(state, routeId));
  const hasSelection = useAppSelector((state) => {
    const selectedIndex = selectPriceGraphTooltipCorrectedIndex(state, routeId);
    return selectedIndex >= 0 && selectedIndex < points.length;
  });
  if (isLoading)
    return (
      <View style={styles.middle}>
        <ContainerSkeleton
          width={landscape ? LANDSCAPE_PRICE_GRAPH_TOOLTIP_ITEM_WIDTH : PORTRAIT_PRICE_GRAPH_TOOLTIP_ITEM_WIDTH}
          height={landscape ? LANDSCAPE_PRICE_GRAPH_TOOLTIP_HEIGHT : PORTRAIT_PRICE_GRAPH_TOOLTIP_ITEM_HEIGHT}
        />
      </View>
    );
  if (!hasSelection) return null;
  // Creates a new list when the transactions change, so that it starts at the selected card
  return <TooltipList key={points[0]?.id} points={points} {...{ routeId, playerName, landscape }} />;
};

const TooltipList = ({
  routeId,
  playerName,
  landscape,
  points,
}: PriceGraphTooltipFlatlistProps & { points: PriceGraphPointRecord[] }) => {
  const dispatch = useAppDispatch();
  const sport = useAppSelector((state) => selectPlayerStatsSport(state, routeId));
  const selectedIndex = useAppSelector((state) => selectPriceGraphTooltipCorrectedIndex(state, routeId));
  const [initialIndex] = useState(selectedIndex);
  const listRef = useRef<FlatList<PriceGraphPointRecord>>(null);
  const itemWidth = landscape
    ? LANDSCAPE_PRICE_GRAPH_TOOLTIP_ITEM_WIDTH
    : PORTRAIT_PRICE_GRAPH_TOOLTIP_ITEM_WIDTH + PORTRAIT_PRICE_GRAPH_ITEM_SEPARATOR_WIDTH;
  const startMargin = landscape ? 0 : PORTRAIT_PRICE_GRAPH_LATERAL_MARGIN;
  /**
   * The index of the card that the list shows or scrolls to, and the time when the last automatic scroll started.
   * Scroll events before the first automatic scroll are ignored.
   */
  const targetRef = useRef({ index: selectedIndex, scrollStartedAt: Infinity });

  const scrollToTarget = useCallback(
    (animated: boolean) => {
      targetRef.current.scrollStartedAt = Date.now();
      listRef.current?.scrollToOffset({ offset: targetRef.current.index * itemWidth, animated });
    },
    [itemWidth],
  );
  useEffect(() => {
    if (selectedIndex < 0 || selectedIndex >= points.length || targetRef.current.index === selectedIndex) return;
    // Dragging along the graph selects many transactions. The list waits until the selection stops changing.
    const timer = setTimeout(() => {
      const isNear = Math.abs(selectedIndex - targetRef.current.index) <= 2;
      targetRef.current.index = selectedIndex;
      scrollToTarget(isNear);
    }, AUTO_SCROLL_DELAY_MS);
    return () => clearTimeout(timer);
  }, [scrollToTarget, selectedIndex, points.length]);

  const handleScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    if (Date.now() - targetRef.current.scrollStartedAt < AUTO_SCROLL_DURATION_MS) return;
    const visibleIndex = Math.min(points.length - 1, Math.max(0, Math.round(nativeEvent.contentOffset.x / itemWidth)));
    if (visibleIndex === targetRef.current.index) return;
    targetRef.current.index = visibleIndex;
    dispatch(setPriceGraphTooltipIndex({ id: routeId, index: visibleIndex }));
  };
  const Tooltip = landscape ? LandscapePriceGraphTooltip : PortraitPriceGraphTooltip;
  const renderItem: ListRenderItem<PriceGraphPointRecord> = ({ item }) => (
    <Tooltip item={item} sport={sport} playerName={playerName} />
  );
  return (
    <ThemedView backgroundColorRef="surface" style={landscape ? styles.column : styles.row}>
      {/* There can be thousands of cards. `getItemLayout` lets the list jump to any of them, because they all have the same width. */}
      <FlatList
        ref={listRef}
        horizontal
        data={points}
        keyExtractor={getPointId}
        renderItem={renderItem}
        getItemLayout={(_, i) => ({ length: itemWidth, offset: startMargin + itemWidth * i, index: i })}
        // Must be 0 once the first card is selected, or browsers won't render the start of the list
        initialScrollIndex={selectedIndex && initialIndex}
        initialNumToRender={3}
        maxToRenderPerBatch={5}
        windowSize={5}
        ItemSeparatorComponent={landscape ? undefined : Separator}
        onLayout={() => scrollToTarget(false)}
        pagingEnabled={landscape}
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={32}
        onScroll={handleScroll}
        contentContainerStyle={landscape ? undefined : styles.ends}
      />
    </ThemedView>
  );
};

const styles = StyleSheet.create({
  middle: { alignItems: 'center' },
  row: { height: PORTRAIT_PRICE_GRAPH_TOOLTIP_ITEM_HEIGHT, width: layout.width },
  column: { height: LANDSCAPE_PRICE_GRAPH_TOOLTIP_HEIGHT, width: LANDSCAPE_PRICE_GRAPH_TOOLTIP_ITEM_WIDTH },
  separator: { width: PORTRAIT_PRICE_GRAPH_ITEM_SEPARATOR_WIDTH },
  ends: { paddingHorizontal: PORTRAIT_PRICE_GRAPH_LATERAL_MARGIN },
});
