import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Line, Rect } from 'react-native-svg';
import { CardSeasonTypes } from '@/constants/cards';
import { useThemeColor } from '@/hooks/useThemeColor';
import { useWrite } from '@/hooks/useWrite';
import type { TextKey } from '@/i18n/translate';
import { Label } from '@/kit/text/Label';
import * as select from '@/store/priceGraph/selectors';
import { useAppSelector } from '@/store/store';
import { CLASSIC_COLOR_REFS } from '@/theme/chartColors';
import { singleLine } from '@/theme/fonts';
import { getScarcityColorRefsForChart } from '@/theme/scarcityColors';
import { SPACING } from '@/theme/sizes';
import type { ColorRef } from '@/theme/themeColors';
import { Marks } from './Marks';
import type { MarkName } from './markShapes';
import { OwnMark } from './OwnMark';

interface Colors {
  colorRef: ColorRef;
  transparentColorRef: ColorRef;
}

const MIDDLE = [{ x: 0, y: 0 }];
/** A drawing around its middle. */
const Drawing = ({ size, children }: { size: number; children: ReactNode }) => (
  <Svg width={size} height={size} viewBox={`${-size / 2} ${-size / 2} ${size} ${size}`}>
    {children}
  </Svg>
);
const Mark = ({ name, colors }: { name: MarkName; colors: Colors }) => (
  <Drawing size={name === 'expired' ? 12 : 9}>
    <Marks name={name} places={MIDDLE} colorRef={colors.colorRef} faintColorRef={colors.transparentColorRef} />
  </Drawing>
);
const FloorMark = ({ colorRef }: Colors) => (
  <Svg width={20} height={2}>
    <Line x1={0} x2={20} y1={1} y2={1} stroke={useThemeColor(colorRef)} strokeWidth={2} strokeDasharray="4 4" />
  </Svg>
);
const AreaMark = ({ transparentColorRef }: Colors) => (
  <Svg width={24} height={8}>
    <Rect width={24} height={8} fill={useThemeColor(transparentColorRef)} />
  </Svg>
);

interface Entry {
  name: TextKey;
  /** Drawn once for each colour; the floor line has one alone. */
  mark: (colors: Colors) => ReactNode;
  isSingle?: boolean;
  isShown?: boolean;
}

interface PriceGraphLegendProps {
  routeId: string;
  scarcity: string;
  /** Wide and low: two lines are as much as fits. */
  horizontal?: boolean;
}

/** What the marks of a price graph stand for. */
export const PriceGraphLegend = ({ routeId, scarcity, horizontal = false }: PriceGraphLegendProps) => {
  const write = useWrite();
  const hasPoints = useAppSelector((state) => select.selectPriceGraphFilteredData(state, routeId).length > 0);
  const isLoading = useAppSelector((state) => select.selectPriceGraphLoading(state, routeId));
  const seasonType = useAppSelector((state) => select.selectPriceGraphCardSeasonType(state, routeId));
  const withDirectOffers = useAppSelector((state) => select.selectPriceGraphShowDirectOffers(state, routeId));
  const withExpired = useAppSelector((state) => select.selectPriceGraphShowExpiredListings(state, routeId));
  const hasInstantBuy = useAppSelector((state) => select.selectPriceGraphHasInstantBuy(state, routeId));
  const hasPurchases = useAppSelector((state) => select.selectPriceGraphHasPurchases(state, routeId));
  const hasSales = useAppSelector((state) => select.selectPriceGraphHasSales(state, routeId));
  if (!hasPoints) return isLoading ? <View style={styles.legend} /> : null;

  const inSeason: Colors = getScarcityColorRefsForChart(scarcity);
  const hasBoth = seasonType === CardSeasonTypes.All;
  const colors = hasBoth
    ? [inSeason, CLASSIC_COLOR_REFS]
    : [seasonType === CardSeasonTypes.Classic ? CLASSIC_COLOR_REFS : inSeason];
  const marked = (name: MarkName) => (one: Colors) => <Mark name={name} colors={one} />;
  const auctions: Entry = { name: 'market.auctions', mark: marked('triangle') };
  const instantBuy: Entry = { name: 'market.instantBuy', mark: marked('point'), isShown: hasInstantBuy };
  const publicOffers: Entry = { name: 'market.publicOffers', mark: marked('square') };
  const directOffers: Entry = { name: 'market.directOffers', mark: marked('lozenge'), isShown: withDirectOffers };
  const expired: Entry = { name: 'market.expiredListings', mark: marked('expired'), isShown: withExpired };
  const floor: Entry = { name: 'market.currentFloorPrice', mark: (one) => <FloorMark {...one} />, isSingle: true };
  const valuation: Entry = { name: 'market.valuationHistory', mark: (one) => <AreaMark {...one} /> };
  const own = ({ colorRef }: Colors, isSale: boolean) => (
    <Drawing size={16}>
      <OwnMark isSale={isSale} colorRef={colorRef} size={16} />
    </Drawing>
  );
  const purchases: Entry = { name: 'market.yourPurchases', mark: (one) => own(one, false), isShown: hasPurchases };
  const sales: Entry = { name: 'market.yourSales', mark: (one) => own(one, true), isShown: hasSales };

  const lines = hasBoth
    ? [
        [auctions, instantBuy],
        [publicOffers, directOffers, expired],
        [floor, valuation],
        [purchases, sales],
      ]
    : [
        [auctions, instantBuy, publicOffers, directOffers],
        [expired, floor, valuation],
        [purchases, sales],
      ];
  const [first = [], second = [], ...others] = lines;
  const laidOut = horizontal ? [[...first, ...second], others.flat()] : lines;
  const shown = laidOut.map((line) => line.filter(({ isShown = true }) => isShown)).filter(({ length }) => length);
  return (
    <View style={styles.legend}>
      {shown.map((line, i) => (
        <View key={i} style={styles.line}>
          {hasBoth && i === 0 && (
            <View style={styles.entry}>
              <Label size="small" colorRef={inSeason.colorRef} style={styles.name} {...singleLine}>
                {write('card.seasonType.inSeason')}
              </Label>
              <Label size="small" colorRef="onSurfaceVariant" style={styles.name} {...singleLine}>
                {`/ ${write('card.seasonType.classic')}`}
              </Label>
            </View>
          )}
          {line.map(({ name, mark, isSingle = false }) => (
            <View key={name} style={styles.entry}>
              {(isSingle ? colors.slice(0, 1) : colors).map((one) => (
                <View key={one.colorRef}>{mark(one)}</View>
              ))}
              <Label size="small" colorRef="onSurfaceVariant" style={styles.name} {...singleLine}>
                {write(name, { count: 2 })}
              </Label>
            </View>
          ))}
        </View>
      ))}
    </View>
  );
};

const styles = StyleSheet.create({
  legend: { flexGrow: 1, minHeight: 20, width: '100%' },
  line: { flexDirection: 'row', gap: SPACING.s, height: 20, justifyContent: 'space-evenly', paddingRight: SPACING.s },
  entry: { alignItems: 'center', flexDirection: 'row', flexShrink: 1, gap: SPACING.xxs, justifyContent: 'center' },
  name: { flexShrink: 1 },
});
