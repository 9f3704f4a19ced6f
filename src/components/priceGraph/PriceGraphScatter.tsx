import { StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Svg from 'react-native-svg';
import { CardSeasonTypes } from '@/constants/cards';
import { useWrite } from '@/hooks/useWrite';
import { ContainerSkeleton } from '@/kit/lists/ContainerSkeleton';
import { RequestFailure } from '@/kit/lists/RequestFailure';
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
import { findNearest, isOwnTransaction } from '@/utils/priceGraph';
import { getFrame } from './frame';
import { PriceGraphAxes } from './PriceGraphAxes';
import { Transactions } from './Transactions';
import { Valuations } from './Valuations';

export interface PriceGraphScatterProps {
  routeId: string;
  /** Gives the colours. */
  scarcity: string;
  horizontal?: boolean;
}

const NO_HEIGHT = 256;

/** A player's price history. A finger along it chooses the nearest transaction. */
export const PriceGraphScatter = ({ routeId, scarcity, horizontal = false }: PriceGraphScatterProps) => {
  const write = useWrite();
  const dispatch = useAppDispatch();
  const points = useAppSelector((state) => select.selectPriceGraphFilteredData(state, routeId));
  const isLoading = useAppSelector((state) => select.selectPriceGraphLoading(state, routeId));
  const hasFailed = useAppSelector((state) => select.selectPriceGraphHasFailed(state, routeId));
  const width = horizontal ? LANDSCAPE_PRICE_GRAPH_SCATTER_WIDTH : PORTRAIT_PRICE_GRAPH_SCATTER_WIDTH;
  const height = horizontal ? LANDSCAPE_PRICE_GRAPH_SCATTER_HEIGHT : PORTRAIT_PRICE_GRAPH_SCATTER_HEIGHT;
  if (points.length) return <Graph routeId={routeId} scarcity={scarcity} width={width} height={height} />;
  return (
    <View style={styles.none}>
      {isLoading && <ContainerSkeleton width={width} height={height} />}
      {!isLoading && hasFailed && (
        <RequestFailure onRetry={() => void dispatch(getPlayerPriceGraphData({ routeId }))} />
      )}
      {!isLoading && !hasFailed && (
        <SmallEmptyState
          withMarginTop={false}
          text={write('playerPage.noTransactions')}
          subText={write('playerPage.noTransactionsDetails')}
        />
      )}
    </View>
  );
};

interface GraphProps extends Omit<PriceGraphScatterProps, 'horizontal'> {
  width: number;
  height: number;
}

const Graph = ({ routeId, scarcity, width, height }: GraphProps) => {
  const dispatch = useAppDispatch();
  const points = useAppSelector((state) => select.selectPriceGraphFilteredData(state, routeId));
  const inSeason = useAppSelector((state) => select.selectPriceGraphValuationHistoryDataInSeason(state, routeId));
  const classic = useAppSelector((state) => select.selectPriceGraphValuationHistoryDataClassic(state, routeId));
  const cardSeasonType = useAppSelector((state) => select.selectPriceGraphCardSeasonType(state, routeId));
  const floor = useAppSelector((state) => select.selectPriceGraphDataFloorPrice(state, routeId));
  const start = useAppSelector((state) => select.selectPriceGraphStartDate(state, routeId));
  const range = useAppSelector((state) => select.selectPriceGraphRange(state, routeId));

  const valuations = [
    ...(cardSeasonType === CardSeasonTypes.Classic ? [] : inSeason),
    ...(cardSeasonType === CardSeasonTypes.InSeason ? [] : classic),
    ...(floor > 0 ? [0, 1].map((x) => ({ x, y: floor })) : []),
  ];
  const maxPrice = [...points, ...valuations].reduce((most, { y }) => Math.max(most, y), 0);
  const frame = getFrame(width, height, maxPrice);
  const market = points.filter(({ tooltipData }) => !isOwnTransaction(tooltipData.category));
  const own = points.filter(({ tooltipData }) => isOwnTransaction(tooltipData.category));

  const toPlace = ({ x, y }: { x: number; y: number }) => ({ x: frame.toX(x), y: frame.toY(y) });
  const places = points.map(toPlace);
  const others = valuations.map(toPlace);
  const choose = (finger: { x: number; y: number }) =>
    void dispatch(setPriceGraphTooltipIndex({ id: routeId, index: findNearest(finger, places, others) }));
  const gesture = Gesture.Simultaneous(
    Gesture.Tap().runOnJS(true).onStart(choose),
    // Sideways only: up and down the page scrolls, also under a thumb that moves a little aslant.
    Gesture.Pan().runOnJS(true).activeOffsetX([-3, 3]).failOffsetY([-5, 5]).onUpdate(choose),
  );
  return (
    <GestureDetector gesture={gesture} touchAction="pan-y">
      <View style={[styles.graph, { height, width }]}>
        <Svg width={width} height={height}>
          <PriceGraphAxes frame={frame} start={start} range={range} hasOnePoint={points.length === 1} />
          <Valuations
            frame={frame}
            scarcity={scarcity}
            cardSeasonType={cardSeasonType}
            inSeason={inSeason}
            classic={classic}
            floor={floor}
          />
          <Transactions points={market} frame={frame} />
          <Transactions points={own} frame={frame} />
        </Svg>
        <Selected routeId={routeId} frame={frame} width={width} height={height} />
      </View>
    </GestureDetector>
  );
};

/** In a drawing of its own: only this one changes while a finger moves. */
const Selected = ({
  routeId,
  frame,
  width,
  height,
}: Pick<GraphProps, 'routeId' | 'width' | 'height'> & { frame: ReturnType<typeof getFrame> }) => {
  const selected = useAppSelector(
    (state) =>
      select.selectPriceGraphFilteredData(state, routeId)[select.selectPriceGraphTooltipCorrectedIndex(state, routeId)],
  );
  return (
    <View style={styles.selected}>
      <Svg width={width} height={height}>
        {selected && <Transactions isSelected points={[selected]} frame={frame} />}
      </Svg>
    </View>
  );
};

const styles = StyleSheet.create({
  none: { alignItems: 'center', height: NO_HEIGHT, justifyContent: 'center' },
  graph: { alignSelf: 'center' },
  selected: { left: 0, pointerEvents: 'none', position: 'absolute', top: 0 },
});
