import { StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Svg from 'react-native-svg';
import { CardSeasonTypes } from '@/constants/cards';
import { ONE_MINUTE_AS_MS } from '@/constants/time';
import { useT } from '@/hooks/useT';
import { ContainerSkeleton } from '@/kit/lists/ContainerSkeleton';
import { RequestErrorMessage } from '@/kit/lists/RequestErrorMessage';
import { SmallEmptyState } from '@/kit/lists/SmallEmptyState';
import { getPlayerPriceGraphData } from '@/store/priceGraph/operations';
import { setPriceGraphTooltipIndex } from '@/store/priceGraph/priceGraphSlice';
import * as select from '@/store/priceGraph/selectors';
import { useAppDispatch, useAppSelector } from '@/store/store';
import {
  LANDSCAPE_PRICE_GRAPH_SCATTER_HEIGHT,
  LANDSCAPE_PRICE_GRAPH_SCATTER_WIDTH,
  PORTRAIT_PRICE_GRAPH_SCATTER_HEIGHT,
  PORTRAIT_PRICE_GRAPH_SCATTER_WIDTH,
} from '@/theme/priceGraphSizes';
import { findNearestTransactionIndex, isOwnTransaction } from '@/utils/priceGraph';
import { getGraphFrame } from './frame';
import { PriceGraphAxes } from './PriceGraphAxes';
import { PriceGraphValuations } from './PriceGraphValuations';
import { Transactions } from './Transactions';

export interface PriceGraphScatterProps {
  routeId: string;
  /** Determines the colors of the valuations and the floor price. */
  scarcity: string;
  horizontal?: boolean;
}

const PLACEHOLDER_HEIGHT = 256;

/** A player's price history. Tapping it or dragging along it selects a transaction. */
export const PriceGraphScatter = ({ routeId, scarcity, horizontal = false }: PriceGraphScatterProps) => {
  const t = useT();
  const dispatch = useAppDispatch();
  const points = useAppSelector((state) => select.selectPriceGraphFilteredData(state, routeId));
  const isLoading = useAppSelector((state) => select.selectPriceGraphLoading(state, routeId));
  const hasFailed = useAppSelector((state) => select.selectPriceGraphHasFailed(state, routeId));
  const width = horizontal ? LANDSCAPE_PRICE_GRAPH_SCATTER_WIDTH : PORTRAIT_PRICE_GRAPH_SCATTER_WIDTH;
  const height = horizontal ? LANDSCAPE_PRICE_GRAPH_SCATTER_HEIGHT : PORTRAIT_PRICE_GRAPH_SCATTER_HEIGHT;
  if (points.length) return <ScatterPlot routeId={routeId} scarcity={scarcity} width={width} height={height} />;
  return (
    <View style={styles.none}>
      {isLoading && <ContainerSkeleton width={width} height={height} />}
      {!isLoading && hasFailed && (
        <RequestErrorMessage onRetry={() => void dispatch(getPlayerPriceGraphData({ routeId }))} />
      )}
      {!isLoading && !hasFailed && (
        <SmallEmptyState
          withMarginTop={false}
          text={t('playerPage.noTransactions')}
          subText={t('playerPage.noTransactionsDetails')}
        />
      )}
    </View>
  );
};

interface ScatterPlotProps extends Omit<PriceGraphScatterProps, 'horizontal'> {
  width: number;
  height: number;
}

const ScatterPlot = ({ routeId, scarcity, width, height }: ScatterPlotProps) => {
  const dispatch = useAppDispatch();
  const points = useAppSelector((state) => select.selectPriceGraphFilteredData(state, routeId));
  const inSeason = useAppSelector((state) => select.selectPriceGraphValuationHistoryDataInSeason(state, routeId));
  const classic = useAppSelector((state) => select.selectPriceGraphValuationHistoryDataClassic(state, routeId));
  const cardSeasonType = useAppSelector((state) => select.selectPriceGraphCardSeasonType(state, routeId));
  const floorPrice = useAppSelector((state) => select.selectPriceGraphDataFloorPrice(state, routeId));
  const startDate = useAppSelector((state) => select.selectPriceGraphStartDate(state, routeId));
  const durationMs = useAppSelector((state) => select.selectPriceGraphRange(state, routeId));

  const valuations = [
    ...(cardSeasonType === CardSeasonTypes.Classic ? [] : inSeason),
    ...(cardSeasonType === CardSeasonTypes.InSeason ? [] : classic),
    ...(floorPrice > 0 ? [0, 1].map((x) => ({ x, y: floorPrice })) : []),
  ];
  const maxPrice = [...points, ...valuations].reduce((max, { y }) => Math.max(max, y), 0);
  const frame = getGraphFrame(width, height, maxPrice);
  const marketPoints = points.filter(({ tooltipData }) => !isOwnTransaction(tooltipData.category));
  const ownPoints = points.filter(({ tooltipData }) => isOwnTransaction(tooltipData.category));

  const toPosition = ({ x, y }: { x: number; y: number }) => ({ x: frame.toX(x), y: frame.toY(y) });
  const pointPositions = points.map(toPosition);
  const valuationPositions = valuations.map(toPosition);
  const selectNearestTransaction = (touch: { x: number; y: number }) =>
    void dispatch(
      setPriceGraphTooltipIndex({
        id: routeId,
        index: findNearestTransactionIndex(touch, pointPositions, valuationPositions),
      }),
    );
  const gesture = Gesture.Simultaneous(
    // A long press selects a transaction too, once it ends
    Gesture.Tap().maxDuration(ONE_MINUTE_AS_MS).runOnJS(true).onStart(selectNearestTransaction),
    // Only reacts to horizontal drags, so that the screen still scrolls vertically, even at a slight angle
    Gesture.Pan().runOnJS(true).activeOffsetX([-3, 3]).failOffsetY([-5, 5]).onUpdate(selectNearestTransaction),
  );
  return (
    <GestureDetector gesture={gesture} touchAction="pan-y">
      <View style={[styles.graph, { height, width }]}>
        <Svg width={width} height={height}>
          <PriceGraphAxes
            frame={frame}
            startDate={startDate}
            durationMs={durationMs}
            hasOnePoint={points.length === 1}
          />
          <PriceGraphValuations
            frame={frame}
            scarcity={scarcity}
            cardSeasonType={cardSeasonType}
            inSeason={inSeason}
            classic={classic}
            floorPrice={floorPrice}
          />
          <Transactions points={marketPoints} frame={frame} />
          <Transactions points={ownPoints} frame={frame} />
        </Svg>
        <SelectedTransactionMarker routeId={routeId} frame={frame} width={width} height={height} />
      </View>
    </GestureDetector>
  );
};

/**
 * The marker of the selected transaction. Has its own SVG, so that the rest of the graph isn't re-rendered while the
 * user drags along it.
 */
const SelectedTransactionMarker = ({
  routeId,
  frame,
  width,
  height,
}: Pick<ScatterPlotProps, 'routeId' | 'width' | 'height'> & { frame: ReturnType<typeof getGraphFrame> }) => {
  const selectedPoint = useAppSelector(
    (state) =>
      select.selectPriceGraphFilteredData(state, routeId)[select.selectPriceGraphTooltipCorrectedIndex(state, routeId)],
  );
  return (
    <View style={styles.selected}>
      <Svg width={width} height={height}>
        {selectedPoint && <Transactions isSelected points={[selectedPoint]} frame={frame} />}
      </Svg>
    </View>
  );
};

const styles = StyleSheet.create({
  none: { alignItems: 'center', height: PLACEHOLDER_HEIGHT, justifyContent: 'center' },
  graph: { alignSelf: 'center' },
  selected: { left: 0, pointerEvents: 'none', position: 'absolute', top: 0 },
});
