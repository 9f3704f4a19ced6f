import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Line, Rect } from 'react-native-svg';
import { CardSeasonTypes } from '@/constants/cards';
import { useT } from '@/hooks/useT';
import { useThemeColor } from '@/hooks/useThemeColor';
import type { TextKey } from '@/i18n/translate';
import { Label } from '@/kit/text/Label';
import * as select from '@/store/priceGraph/selectors';
import { useAppSelector } from '@/store/store';
import { CLASSIC_COLOR_REFS } from '@/theme/chartColors';
import { singleLine } from '@/theme/fonts';
import { getScarcityColorRefsForChart } from '@/theme/scarcityColors';
import { SPACING } from '@/theme/sizes';
import type { ColorRef } from '@/theme/themeColors';
import { Markers } from './Markers';
import type { MarkerName } from './markerShapes';
import { OwnTransactionMarker } from './OwnTransactionMarker';

interface MarkerColors {
  colorRef: ColorRef;
  transparentColorRef: ColorRef;
}

const ORIGIN = [{ x: 0, y: 0 }];
/** An SVG with its origin in the center. */
const CenteredSvg = ({ size, children }: { size: number; children: ReactNode }) => (
  <Svg width={size} height={size} viewBox={`${-size / 2} ${-size / 2} ${size} ${size}`}>
    {children}
  </Svg>
);
const Marker = ({ name, colors }: { name: MarkerName; colors: MarkerColors }) => (
  <CenteredSvg size={name === 'expired' ? 12 : 9}>
    <Markers name={name} centers={ORIGIN} colorRef={colors.colorRef} faintColorRef={colors.transparentColorRef} />
  </CenteredSvg>
);
const FloorMarker = ({ colorRef }: MarkerColors) => (
  <Svg width={20} height={2}>
    <Line x1={0} x2={20} y1={1} y2={1} stroke={useThemeColor(colorRef)} strokeWidth={2} strokeDasharray="4 4" />
  </Svg>
);
const AreaMarker = ({ transparentColorRef }: MarkerColors) => (
  <Svg width={24} height={8}>
    <Rect width={24} height={8} fill={useThemeColor(transparentColorRef)} />
  </Svg>
);

interface LegendEntry {
  name: TextKey;
  /** Renders the marker. Called once for each season, or only once if `isSingle` is set. */
  renderMark: (colors: MarkerColors) => ReactNode;
  isSingle?: boolean;
  isShown?: boolean;
}

interface PriceGraphLegendProps {
  routeId: string;
  scarcity: string;
  /** Arranges the markers in two lines, for a wide space with little height. */
  horizontal?: boolean;
}

/** Explains the markers of a price graph. */
export const PriceGraphLegend = ({ routeId, scarcity, horizontal = false }: PriceGraphLegendProps) => {
  const t = useT();
  const hasPoints = useAppSelector((state) => select.selectPriceGraphFilteredData(state, routeId).length > 0);
  const isLoading = useAppSelector((state) => select.selectPriceGraphLoading(state, routeId));
  const seasonType = useAppSelector((state) => select.selectPriceGraphCardSeasonType(state, routeId));
  const showDirectOffers = useAppSelector((state) => select.selectPriceGraphShowDirectOffers(state, routeId));
  const showExpiredListings = useAppSelector((state) => select.selectPriceGraphShowExpiredListings(state, routeId));
  const hasInstantBuy = useAppSelector((state) => select.selectPriceGraphHasInstantBuy(state, routeId));
  const hasPurchases = useAppSelector((state) => select.selectPriceGraphHasPurchases(state, routeId));
  const hasSales = useAppSelector((state) => select.selectPriceGraphHasSales(state, routeId));
  if (!hasPoints) return isLoading ? <View style={styles.legend} /> : null;

  const inSeason: MarkerColors = getScarcityColorRefsForChart(scarcity);
  const hasBothSeasons = seasonType === CardSeasonTypes.All;
  const colors = hasBothSeasons
    ? [inSeason, CLASSIC_COLOR_REFS]
    : [seasonType === CardSeasonTypes.Classic ? CLASSIC_COLOR_REFS : inSeason];
  const renderMarker = (name: MarkerName) => (markerColors: MarkerColors) => (
    <Marker name={name} colors={markerColors} />
  );
  const auctions: LegendEntry = { name: 'market.auctions', renderMark: renderMarker('triangle') };
  const instantBuy: LegendEntry = {
    name: 'market.instantBuy',
    renderMark: renderMarker('point'),
    isShown: hasInstantBuy,
  };
  const publicOffers: LegendEntry = { name: 'market.publicOffers', renderMark: renderMarker('square') };
  const directOffers: LegendEntry = {
    name: 'market.directOffers',
    renderMark: renderMarker('lozenge'),
    isShown: showDirectOffers,
  };
  const expiredListings: LegendEntry = {
    name: 'market.expiredListings',
    renderMark: renderMarker('expired'),
    isShown: showExpiredListings,
  };
  const floorPrice: LegendEntry = {
    name: 'market.currentFloorPrice',
    renderMark: (markerColors) => <FloorMarker {...markerColors} />,
    isSingle: true,
  };
  const valuationHistory: LegendEntry = {
    name: 'market.valuationHistory',
    renderMark: (markerColors) => <AreaMarker {...markerColors} />,
  };
  const renderOwnMarker = ({ colorRef }: MarkerColors, isSale: boolean) => (
    <CenteredSvg size={16}>
      <OwnTransactionMarker isSale={isSale} colorRef={colorRef} size={16} />
    </CenteredSvg>
  );
  const purchases: LegendEntry = {
    name: 'market.yourPurchases',
    renderMark: (markerColors) => renderOwnMarker(markerColors, false),
    isShown: hasPurchases,
  };
  const sales: LegendEntry = {
    name: 'market.yourSales',
    renderMark: (markerColors) => renderOwnMarker(markerColors, true),
    isShown: hasSales,
  };

  const lines = hasBothSeasons
    ? [
        [auctions, instantBuy],
        [publicOffers, directOffers, expiredListings],
        [floorPrice, valuationHistory],
        [purchases, sales],
      ]
    : [
        [auctions, instantBuy, publicOffers, directOffers],
        [expiredListings, floorPrice, valuationHistory],
        [purchases, sales],
      ];
  const [firstLine = [], secondLine = [], ...otherLines] = lines;
  const arrangedLines = horizontal ? [[...firstLine, ...secondLine], otherLines.flat()] : lines;
  const visibleLines = arrangedLines
    .map((line) => line.filter(({ isShown = true }) => isShown))
    .filter(({ length }) => length);
  return (
    <View style={styles.legend}>
      {visibleLines.map((line, index) => (
        <View key={index} style={styles.line}>
          {hasBothSeasons && index === 0 && (
            <View style={styles.entry}>
              <Label size="small" colorRef={inSeason.colorRef} style={styles.name} {...singleLine}>
                {t('card.seasonType.inSeason')}
              </Label>
              <Label size="small" colorRef="onSurfaceVariant" style={styles.name} {...singleLine}>
                {`/ ${t('card.seasonType.classic')}`}
              </Label>
            </View>
          )}
          {line.map(({ name, renderMark, isSingle = false }) => (
            <View key={name} style={styles.entry}>
              {(isSingle ? colors.slice(0, 1) : colors).map((markerColors) => (
                <View key={markerColors.colorRef}>{renderMark(markerColors)}</View>
              ))}
              <Label size="small" colorRef="onSurfaceVariant" style={styles.name} {...singleLine}>
                {t(name, { count: 2 })}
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
