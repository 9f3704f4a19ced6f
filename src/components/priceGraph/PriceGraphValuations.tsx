import { area, curveNatural } from 'd3-shape';
import { Line, Path } from 'react-native-svg';
import { CardSeasonTypes } from '@/constants/cards';
import { useThemeColor } from '@/hooks/useThemeColor';
import { CLASSIC_CARD_COLOR_REFS } from '@/theme/chartColors';
import { getScarcityColorRefsForChart } from '@/theme/scarcityColors';
import type { GraphPosition } from '@/utils/priceGraph';
import type { GraphFrame } from './frame';

interface PriceGraphValuationsProps {
  frame: GraphFrame;
  scarcity: string;
  cardSeasonType: CardSeasonTypes;
  inSeason: readonly GraphPosition[];
  classic: readonly GraphPosition[];
  /** The current floor price, or 0 if there is none. */
  floorPrice: number;
}

/** Draws the past card values as areas and the floor price as a dashed line, behind the transactions. */
export const PriceGraphValuations = ({
  frame,
  scarcity,
  cardSeasonType,
  inSeason,
  classic,
  floorPrice,
}: PriceGraphValuationsProps) => {
  const { colorRef, transparentColorRef } = getScarcityColorRefsForChart(scarcity);
  const inSeasonColor = useThemeColor(transparentColorRef);
  const classicColor = useThemeColor(CLASSIC_CARD_COLOR_REFS.transparentColorRef);
  const floorColor = useThemeColor(
    cardSeasonType === CardSeasonTypes.Classic ? CLASSIC_CARD_COLOR_REFS.colorRef : colorRef,
  );
  const toAreaPath = area<GraphPosition>()
    .x(({ x }) => frame.toX(x))
    .y0(frame.bottom)
    .y1(({ y }) => frame.toY(y))
    .curve(curveNatural);
  return (
    <>
      {cardSeasonType !== CardSeasonTypes.Classic && <Path d={toAreaPath(inSeason) ?? ''} fill={inSeasonColor} />}
      {cardSeasonType !== CardSeasonTypes.InSeason && <Path d={toAreaPath(classic) ?? ''} fill={classicColor} />}
      {floorPrice > 0 && (
        <Line
          x1={frame.left}
          x2={frame.right}
          y1={frame.toY(floorPrice)}
          y2={frame.toY(floorPrice)}
          stroke={floorColor}
          strokeWidth={1.5}
          strokeDasharray="5, 5"
        />
      )}
    </>
  );
};
