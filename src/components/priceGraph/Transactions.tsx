import { G } from 'react-native-svg';
import type { PriceGraphPointRecord } from '@/records/priceGraph';
import { CLASSIC_CARD_COLOR_REFS } from '@/theme/chartColors';
import { getScarcityColorRefsForChart } from '@/theme/scarcityColors';
import type { ColorRef } from '@/theme/themeColors';
import { isTransactionOfKind, isOwnTransaction } from '@/utils/priceGraph';
import type { GraphFrame } from './frame';
import { Markers } from './Markers';
import { MARKER_NAMES_BY_TRANSACTION_TYPE, type MarkerName } from './markerShapes';
import { OwnTransactionMarker } from './OwnTransactionMarker';

interface TransactionsProps {
  points: readonly PriceGraphPointRecord[];
  frame: GraphFrame;
  isSelected?: boolean;
}

const getTransactionColorRefs = ({ tooltipData: { scarcity, was_new_season } }: PriceGraphPointRecord) =>
  was_new_season ? getScarcityColorRefsForChart(scarcity) : CLASSIC_CARD_COLOR_REFS;

const OWN_MARKER_SIZE = 12;

/**
 * The transactions in a price graph, each with a marker for its type. Expired listings and the user's own transactions
 * have a second marker on top.
 */
export const Transactions = ({ points, frame, isSelected = false }: TransactionsProps) => {
  const haloColorRef: ColorRef = isSelected ? 'inverseSurface' : 'surfaceContainer';
  const toPosition = ({ x, y }: PriceGraphPointRecord) => ({ x: frame.toX(x), y: frame.toY(y) });
  const ownPoints = points.filter(({ tooltipData }) => isOwnTransaction(tooltipData.category));
  const markerGroups = new Map<string, { name: MarkerName; points: PriceGraphPointRecord[] }>();
  const addToGroup = (name: MarkerName, point: PriceGraphPointRecord) => {
    const key = `${name} ${getTransactionColorRefs(point).colorRef}`;
    const group = markerGroups.get(key) ?? { name, points: [] };
    group.points.push(point);
    markerGroups.set(key, group);
  };
  for (const point of points) addToGroup(MARKER_NAMES_BY_TRANSACTION_TYPE[point.tooltipData.type] ?? 'point', point);
  for (const point of points)
    if (isTransactionOfKind(point.tooltipData.category, 'Expired listings')) addToGroup('expired', point);
  return (
    <G>
      {[...markerGroups].map(([key, group]) => {
        const { colorRef, transparentColorRef } = getTransactionColorRefs(group.points[0]!);
        return (
          <Markers
            key={key}
            name={group.name}
            centers={group.points.map(toPosition)}
            colorRef={colorRef}
            faintColorRef={transparentColorRef}
            haloColorRef={haloColorRef}
          />
        );
      })}
      {ownPoints.map((point) => (
        <OwnTransactionMarker
          key={point.id}
          {...toPosition(point)}
          isSale={isTransactionOfKind(point.tooltipData.category, 'Your sales')}
          colorRef={getTransactionColorRefs(point).colorRef}
          size={OWN_MARKER_SIZE}
        />
      ))}
    </G>
  );
};
