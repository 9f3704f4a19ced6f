import { area, curveNatural } from 'd3-shape';
import { Line, Path } from 'react-native-svg';
import { CardSeasonTypes } from '@/constants/cards';
import { useThemeColor } from '@/hooks/useThemeColor';
import { CLASSIC_COLOR_REFS } from '@/theme/chartColors';
import { getScarcityColorRefsForChart } from '@/theme/scarcityColors';
import type { GraphPlace } from '@/utils/priceGraph';
import type { Frame } from './frame';

interface ValuationsProps {
  frame: Frame;
  scarcity: string;
  cardSeasonType: CardSeasonTypes;
  inSeason: readonly GraphPlace[];
  classic: readonly GraphPlace[];
  /** 0 for none. */
  floor: number;
}

/** Behind the transactions: what the cards were worth, and the present floor price. */
export const Valuations = ({ frame, scarcity, cardSeasonType, inSeason, classic, floor }: ValuationsProps) => {
  const { colorRef, transparentColorRef } = getScarcityColorRefsForChart(scarcity);
  const inSeasonColor = useThemeColor(transparentColorRef);
  const classicColor = useThemeColor(CLASSIC_COLOR_REFS.transparentColorRef);
  const floorColor = useThemeColor(cardSeasonType === CardSeasonTypes.Classic ? CLASSIC_COLOR_REFS.colorRef : colorRef);
  const toArea = area<GraphPlace>()
    .x(({ x }) => frame.toX(x))
    .y0(frame.bottom)
    .y1(({ y }) => frame.toY(y))
    .curve(curveNatural);
  return (
    <>
      {cardSeasonType !== CardSeasonTypes.Classic && <Path d={toArea(inSeason) ?? ''} fill={inSeasonColor} />}
      {cardSeasonType !== CardSeasonTypes.InSeason && <Path d={toArea(classic) ?? ''} fill={classicColor} />}
      {floor > 0 && (
        <Line
          x1={frame.left}
          x2={frame.right}
          y1={frame.toY(floor)}
          y2={frame.toY(floor)}
          stroke={floorColor}
          strokeWidth={1.5}
          strokeDasharray="5, 5"
        />
      )}
    </>
  );
};
