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
const getKey = ({ id }: PriceGraphPointRecord) => id;

/** How long the list takes to go where it is sent. What it passes on its way is not chosen. */
const TRAVEL = 500;
const REST = 150;

/** A card for each transaction of the graph, side by side. The one in view and the one marked above are the same. */
export const PriceGraphTooltipFlatlist = ({
  routeId,
  playerName,
  landscape = false,
}: PriceGraphTooltipFlatlistProps) => {
  const points = useAppSelector((state) => selectPriceGraphFilteredData(state, routeId));
  const isLoading = useAppSelector((state) => selectPriceGraphLoading(state, routeId));
  const hasSelected = useAppSelector((state) => {
    const index = selectPriceGraphTooltipCorrectedIndex(state, routeId);
    return index >= 0 && index < points.length;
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
  if (!hasSelected) return null;
  // Other transactions make another list, which begins where its selected card is.
  return <Tooltips key={points[0]?.id} points={points} {...{ routeId, playerName, landscape }} />;
};

const Tooltips = ({
  routeId,
  playerName,
  landscape,
  points,
}: PriceGraphTooltipFlatlistProps & { points: PriceGraphPointRecord[] }) => {
  const dispatch = useAppDispatch();
  const sport = useAppSelector((state) => selectPlayerStatsSport(state, routeId));
  const index = useAppSelector((state) => selectPriceGraphTooltipCorrectedIndex(state, routeId));
  const [firstIndex] = useState(index);
  const list = useRef<FlatList<PriceGraphPointRecord>>(null);
  const step = landscape
    ? LANDSCAPE_PRICE_GRAPH_TOOLTIP_ITEM_WIDTH
    : PORTRAIT_PRICE_GRAPH_TOOLTIP_ITEM_WIDTH + PORTRAIT_PRICE_GRAPH_ITEM_SEPARATOR_WIDTH;
  const margin = landscape ? 0 : PORTRAIT_PRICE_GRAPH_LATERAL_MARGIN;
  /** The card that the list shows or goes to, and when it was sent there. */
  const place = useRef({ index, sentAt: Infinity });

  const go = useCallback(
    (animated: boolean) => {
      place.current.sentAt = Date.now();
      list.current?.scrollToOffset({ offset: place.current.index * step, animated });
    },
    [step],
  );
  useEffect(() => {
    if (index < 0 || index >= points.length || place.current.index === index) return;
    // A finger that moves along the graph passes many: the list goes where it rests.
    const timer = setTimeout(() => {
      const isNear = Math.abs(index - place.current.index) <= 2;
      place.current.index = index;
      go(isNear);
    }, REST);
    return () => clearTimeout(timer);
  }, [go, index, points.length]);

  const follow = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    if (Date.now() - place.current.sentAt < TRAVEL) return;
    const shown = Math.min(points.length - 1, Math.max(0, Math.round(nativeEvent.contentOffset.x / step)));
    if (shown === place.current.index) return;
    place.current.index = shown;
    dispatch(setPriceGraphTooltipIndex({ id: routeId, index: shown }));
  };
  const Tooltip = landscape ? LandscapePriceGraphTooltip : PortraitPriceGraphTooltip;
  const renderItem: ListRenderItem<PriceGraphPointRecord> = ({ item }) => (
    <Tooltip item={item} sport={sport} playerName={playerName} />
  );
  return (
    <ThemedView backgroundColorRef="surface" style={landscape ? styles.column : styles.row}>
      {/* Thousands can follow one another, each as wide as the next: this list goes to any of them at once. */}
      <FlatList
        ref={list}
        horizontal
        data={points}
        keyExtractor={getKey}
        renderItem={renderItem}
        getItemLayout={(_, i) => ({ length: step, offset: margin + step * i, index: i })}
        // As long as it is another one, browsers draw nothing where the list begins.
        initialScrollIndex={index && firstIndex}
        initialNumToRender={3}
        maxToRenderPerBatch={5}
        windowSize={5}
        ItemSeparatorComponent={landscape ? undefined : Separator}
        onLayout={() => go(false)}
        pagingEnabled={landscape}
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={32}
        onScroll={follow}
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
