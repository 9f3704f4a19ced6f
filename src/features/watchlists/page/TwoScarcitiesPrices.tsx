import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { Currencies } from '@/constants/currencies';
import { TradableUppercaseScarcities } from '@/constants/scarcities';
import { useFormatPrice } from '@/hooks/useFormatPrice';
import { useT } from '@/hooks/useT';
import { useThemeColor } from '@/hooks/useThemeColor';
import { useTranslate } from '@/hooks/useTranslate';
import { displayPriceOrNone } from '@/i18n/displayValues';
import { Label } from '@/kit/text/Label';
import { ThemedTouchableOpacity } from '@/kit/themed/ThemedTouchableOpacity';
import { ThemedView } from '@/kit/themed/ThemedView';
import type { TradingAverageRecord } from '@/records/prices';
import type { WatchlistPlayerRecord } from '@/records/watchlists';
import { useAppSelector } from '@/store/store';
import { selectFavoriteScarcity, selectMainCurrency } from '@/store/user/selectors';
import { singleLine } from '@/theme/fonts';
import {
  getScarcityContainerDimColorRef,
  getScarcityOnDimContainerColorRef,
  getScarcityColorRef,
} from '@/theme/scarcityColors';
import { ACTIVE_OPACITIES, BORDER_RADIUS, getHitSlop, SPACING } from '@/theme/sizes';
import { getMarketPrice, getTradingAverages } from '@/utils/priceRecords';
import { FloorPrice, ValuationIcon } from './ValuationIcon';

interface ScarcityPairIconProps {
  scarcities: readonly [string, string];
}

/** Card icon that is split diagonally into the colors of two scarcities. */
const ScarcityPairIcon = ({ scarcities: [upper, lower] }: ScarcityPairIconProps) => (
  <Svg width={13} height={20} viewBox="0 0 13 20">
    <Path
      d="M1 0h11a1 1 0 0 1 .84.46L.3 19.7A1 1 0 0 1 0 19V1a1 1 0 0 1 1-1z"
      fill={useThemeColor(getScarcityColorRef(upper))}
    />
    <Path
      d="M12.84.46A1 1 0 0 1 13 1v18a1 1 0 0 1-1 1H1a1 1 0 0 1-.7-.3z"
      fill={useThemeColor(getScarcityColorRef(lower))}
    />
    <Path d="M6.5 5.5 10 10l-3.5 4.5L3 10z" fill="white" fillOpacity={0.25} />
  </Svg>
);

const SCARCITY_SWITCH_WIDTH = 30;

const { Limited, Rare, SuperRare, Unique } = TradableUppercaseScarcities;
/** Scarcities whose prices are shown together. */
const SCARCITY_PAIRS = [
  [Limited, Rare],
  [SuperRare, Unique],
] as const;
const PRICE_FIELDS = {
  [Limited]: ['real_time_limited', 'bmp_limited'],
  [Rare]: ['real_time_rare', 'bmp_rare'],
  [SuperRare]: ['real_time_super_rare', 'bmp_sr'],
  [Unique]: ['real_time_unique', 'bmp_u'],
} as const;

const getValuationOriginForCurrency = (currency: Currencies, average?: TradingAverageRecord) =>
  (currency !== Currencies.eth && average?.ValuationOriginFiat) || average?.ValuationOrigin;

interface PricesLineProps {
  row: WatchlistPlayerRecord;
  scarcity: keyof typeof PRICE_FIELDS;
}

/** Shows the latest average price and the floor price for one scarcity. */
const PricesLine = ({ row, scarcity }: PricesLineProps) => {
  const t = useT();
  const formatPrice = useFormatPrice();
  const currency = useAppSelector(selectMainCurrency);
  const [average, floor] = PRICE_FIELDS[scarcity];
  const colorRef = getScarcityOnDimContainerColorRef(scarcity);
  const prices = [
    {
      title: t('notifications.priceAlerts.latestAverage'),
      price: getTradingAverages(row[average], currency)[0],
      badge: <ValuationIcon origin={getValuationOriginForCurrency(currency, row[average])} colorRef={colorRef} />,
    },
    {
      title: t('market.floor'),
      price: getMarketPrice(row[floor], currency),
      badge: <FloorPrice colorRef={colorRef} />,
    },
  ].map((item) => ({ ...item, text: displayPriceOrNone(formatPrice(item.price, currency)) }));
  return (
    <View
      accessible
      role="img"
      aria-label={[t(`scarcities.${scarcity}`), ...prices.map(({ title, text }) => `${title} ${text}`)].join(', ')}
      style={styles.line}
    >
      {prices.map(({ title, price, text, badge }) => (
        <ThemedView key={title} backgroundColorRef={getScarcityContainerDimColorRef(scarcity)} style={styles.pill}>
          {price !== -1 && badge}
          <Label size="small" colorRef={colorRef} style={styles.price} {...singleLine}>
            {text}
          </Label>
        </ThemedView>
      ))}
    </View>
  );
};

/**
 * Shows a player's card prices for two scarcities at a time, starting with the pair that includes the user's favorite
 * scarcity.
 */
export const TwoScarcitiesPrices = ({ row }: { row: WatchlistPlayerRecord }) => {
  const translate = useTranslate();
  const favoriteScarcity = useAppSelector(selectFavoriteScarcity);
  const [displayedPairIndex, setDisplayedPairIndex] = useState(
    favoriteScarcity === SuperRare || favoriteScarcity === Unique ? 1 : 0,
  );
  const otherScarcities = SCARCITY_PAIRS[1 - displayedPairIndex]!.map((scarcity) =>
    translate(`scarcities.${scarcity}`),
  );
  return (
    <View style={styles.row}>
      <ThemedTouchableOpacity
        role="button"
        aria-label={otherScarcities.join(', ')}
        onPress={() => setDisplayedPairIndex(1 - displayedPairIndex)}
        activeOpacity={ACTIVE_OPACITIES.light}
        backgroundColorRef="surfaceContainerHighest"
        hitSlop={getHitSlop(SCARCITY_SWITCH_WIDTH, ['left'])}
        style={styles.switch}
      >
        {SCARCITY_PAIRS.map((pair, index) => (
          <View key={pair[0]} style={index !== displayedPairIndex && styles.notShown}>
            <ScarcityPairIcon scarcities={pair} />
          </View>
        ))}
      </ThemedTouchableOpacity>
      <View style={styles.lines}>
        {SCARCITY_PAIRS[displayedPairIndex]!.map((scarcity) => (
          <PricesLine key={scarcity} row={row} scarcity={scarcity} />
        ))}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: SPACING.s, flex: 1, height: 64 },
  switch: {
    alignItems: 'center',
    borderRadius: BORDER_RADIUS['extra-small'],
    height: '100%',
    justifyContent: 'space-evenly',
    width: SCARCITY_SWITCH_WIDTH,
  },
  notShown: { opacity: 0.3 },
  lines: { flex: 1, justifyContent: 'space-between' },
  line: { flexDirection: 'row', gap: SPACING.xxs, height: 28 },
  pill: {
    alignItems: 'center',
    borderRadius: BORDER_RADIUS.halfCircle,
    flex: 1,
    flexDirection: 'row',
    gap: SPACING.xxxs,
    paddingHorizontal: SPACING.xxs,
  },
  price: { flex: 1, textAlign: 'center' },
});
