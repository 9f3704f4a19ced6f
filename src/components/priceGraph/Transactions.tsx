import { G } from 'react-native-svg';
import type { PriceGraphPointRecord } from '@/records/priceGraph';
import { CLASSIC_COLOR_REFS } from '@/theme/chartColors';
import { getScarcityColorRefsForChart } from '@/theme/scarcityColors';
import type { ColorRef } from '@/theme/themeColors';
import { isOfKind, isOwnTransaction } from '@/utils/priceGraph';
import type { Frame } from './frame';
import { Marks } from './Marks';
import { MARK_OF_TYPE, type MarkName } from './markShapes';
import { OwnMark } from './OwnMark';

interface TransactionsProps {
  points: readonly PriceGraphPointRecord[];
  frame: Frame;
  isSelected?: boolean;
}

const getColors = ({ tooltipData: { scarcity, was_new_season } }: PriceGraphPointRecord) =>
  was_new_season ? getScarcityColorRefsForChart(scarcity) : CLASSIC_COLOR_REFS;

const OWN_SIZE = 12;

/** Transactions in the graph: each has the mark of its type, and over it one that says more of it. */
export const Transactions = ({ points, frame, isSelected = false }: TransactionsProps) => {
  const haloColorRef: ColorRef = isSelected ? 'inverseSurface' : 'surfaceContainer';
  const place = ({ x, y }: PriceGraphPointRecord) => ({ x: frame.toX(x), y: frame.toY(y) });
  const own = points.filter(({ tooltipData }) => isOwnTransaction(tooltipData.category));
  const groups = new Map<string, { name: MarkName; points: PriceGraphPointRecord[] }>();
  const add = (name: MarkName, point: PriceGraphPointRecord) => {
    const key = `${name} ${getColors(point).colorRef}`;
    const group = groups.get(key) ?? { name, points: [] };
    group.points.push(point);
    groups.set(key, group);
  };
  for (const point of points) add(MARK_OF_TYPE[point.tooltipData.type] ?? 'point', point);
  for (const point of points) if (isOfKind(point.tooltipData.category, 'Expired listings')) add('expired', point);
  return (
    <G>
      {[...groups].map(([key, group]) => {
        const { colorRef, transparentColorRef } = getColors(group.points[0]!);
        return (
          <Marks
            key={key}
            name={group.name}
            places={group.points.map(place)}
            colorRef={colorRef}
            faintColorRef={transparentColorRef}
            haloColorRef={haloColorRef}
          />
        );
      })}
      {own.map((point) => (
        <OwnMark
          key={point.id}
          {...place(point)}
          isSale={isOfKind(point.tooltipData.category, 'Your sales')}
          colorRef={getColors(point).colorRef}
          size={OWN_SIZE}
        />
      ))}
    </G>
  );
};
