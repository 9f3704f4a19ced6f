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
import { CLASSIC_CARD_COLOR_REFS } from '@/theme/chartColors';
import { singleLine } from '@/theme/fonts';
import { getScarcityColorRefsForChart } from '@/theme/scarcityColors';
import { SPACING } from '@/theme/sizes';
import type { ColorRef } from '@/theme/themeColors';
import { Markers } from './Markers';
import type { MarkerName } from './markerShapes';
import { OwnTransactionMarker } from './OwnTransactionMarker';

interface MarkerColorRefs {
  colorRef: ColorRef;
  transparentColorRef: ColorRef;
}

const MARKER_CENTERS = [{ x: 0, y: 0 }];
/** An SVG with its origin in the center. */
const CenteredSvg = ({ size, children }: { size: number; children: ReactNode }) => (
  <Svg width={size} height={size} viewBox={`${-size / 2} ${-size / 2} ${size} ${size}`}>
    {children}
  </Svg>
);
const LegendMarker = ({ name, colors }: { name: MarkerName; colors: MarkerColorRefs }) => (
  <CenteredSvg size={name === 'expired' ? 12 : 9}>
    <Markers
      name={name}
      centers={MARKER_CENTERS}
      colorRef={colors.colorRef}
      faintColorRef={colors.transparentColorRef}
    />
  </CenteredSvg>
);
const FloorPriceMarker = ({ colorRef }: MarkerColorRefs) => (
  <Svg width={20} height={2}>
    <Line x1={0} x2={20} y1={1} y2={1} stroke={useThemeColor(colorRef)} strokeWidth={2} strokeDasharray="4 4" />
  </Svg>
);
const ValuationHistoryMarker = ({ transparentColorRef }: MarkerColorRefs) => (
  <Svg width={24} height={8}>
    <Rect width={24} height={8} fill={useThemeColor(transparentColorRef)} />
  </Svg>
);

interface LegendEntry {
  name: TextKey;
  /** Renders the marker. Called once for each displayed season type, or only once if `hasSingleMarker` is set. */
  renderMarker: (colors: MarkerColorRefs) => ReactNode;
  hasSingleMarker?: boolean;
  isShown?: boolean;
}

interface PriceGraphLegendProps {
  routeId: string;
  scarcity: string;
  /** Arranges the markers in two lines, to fit a wide space with little height. */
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

  const inSeason: MarkerColorRefs = getScarcityColorRefsForChart(scarcity);
  const hasBothSeasons = seasonType === CardSeasonTypes.All;
  const colors = hasBothSeasons
    ? [inSeason, CLASSIC_CARD_COLOR_REFS]
    : [seasonType === CardSeasonTypes.Classic ? CLASSIC_CARD_COLOR_REFS : inSeason];
  const createMarkerRenderer = (name: MarkerName) => (markerColorRefs: MarkerColorRefs) => (
    <LegendMarker name={name} colors={markerColorRefs} />
  );
  const auctions: LegendEntry = { name: 'market.auctions', renderMarker: createMarkerRenderer('triangle') };
  const instantBuy: LegendEntry = {
    name: 'market.instantBuy',
    renderMarker: createMarkerRenderer('point'),
    isShown: hasInstantBuy,
  };
  const publicOffers: LegendEntry = { name: 'market.publicOffers', renderMarker: createMarkerRenderer('square') };
  const directOffers: LegendEntry = {
    name: 'market.directOffers',
    renderMarker: createMarkerRenderer('lozenge'),
    isShown: showDirectOffers,
  };
  const expiredListings: LegendEntry = {
    name: 'market.expiredListings',
    renderMarker: createMarkerRenderer('expired'),
    isShown: showExpiredListings,
  };
  const floorPrice: LegendEntry = {
    name: 'market.currentFloorPrice',
    renderMarker: (markerColorRefs) => <FloorPriceMarker {...markerColorRefs} />,
    hasSingleMarker: true,
  };
  const valuationHistory: LegendEntry = {
    name: 'market.valuationHistory',
    renderMarker: (markerColorRefs) => <ValuationHistoryMarker {...markerColorRefs} />,
  };
  const renderOwnMarker = ({ colorRef }: MarkerColorRefs, isSale: boolean) => (
    <CenteredSvg size={16}>
      <OwnTransactionMarker isSale={isSale} colorRef={colorRef} size={16} />
    </CenteredSvg>
  );
  const purchases: LegendEntry = {
    name: 'market.yourPurchases',
    renderMarker: (markerColorRefs) => renderOwnMarker(markerColorRefs, false),
    isShown: hasPurchases,
  };
  const sales: LegendEntry = {
    name: 'market.yourSales',
    renderMarker: (markerColorRefs) => renderOwnMarker(markerColorRefs, true),
    isShown: hasSales,
  };

  // In portrait, the entries need more lines if they have two markers each.
  const lines =
    hasBothSeasons && !horizontal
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
  const [firstLine = [], ...otherLines] = lines;
  const arrangedLines = horizontal ? [firstLine, otherLines.flat()] : lines;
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
          {line.map(({ name, renderMarker, hasSingleMarker = false }) => (
            <View key={name} style={styles.entry}>
              {(hasSingleMarker ? colors.slice(0, 1) : colors).map((markerColorRefs) => (
                <View key={markerColorRefs.colorRef}>{renderMarker(markerColorRefs)}</View>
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
  line: {
    flexDirection: 'row',
    gap: SPACING.s,
    height: 20,
    justifyContent: 'space-evenly',
    paddingHorizontal: SPACING.s,
  },
  entry: { alignItems: 'center', flexDirection: 'row', flexShrink: 1, gap: SPACING.xxs, justifyContent: 'center' },
  name: { flexShrink: 1 },
});
