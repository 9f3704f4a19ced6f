import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { Currencies } from '@/constants/currencies';
import { TradableUppercaseScarcities } from '@/constants/scarcities';
import { useFormatPrice } from '@/hooks/useFormatPrice';
import { useThemeColor } from '@/hooks/useThemeColor';
import { useTranslate } from '@/hooks/useTranslate';
import { useWrite } from '@/hooks/useWrite';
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

interface MiniCardProps {
  scarcities: readonly [string, string];
}

/** A small card in the colours of two scarcities, one on each side of its diagonal. */
const MiniCard = ({ scarcities: [upper, lower] }: MiniCardProps) => (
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

const SWITCH_WIDTH = 30;

const { Limited, Rare, SuperRare, Unique } = TradableUppercaseScarcities;
/** The scarcities that are shown together. */
const PAIRS = [
  [Limited, Rare],
  [SuperRare, Unique],
] as const;
const FIELDS = {
  [Limited]: ['real_time_limited', 'bmp_limited'],
  [Rare]: ['real_time_rare', 'bmp_rare'],
  [SuperRare]: ['real_time_super_rare', 'bmp_sr'],
  [Unique]: ['real_time_unique', 'bmp_u'],
} as const;

const getValuationOriginForCurrency = (currency: Currencies, average?: TradingAverageRecord) =>
  (currency !== Currencies.eth && average?.ValuationOriginFiat) || average?.ValuationOrigin;

interface PricesLineProps {
  row: WatchlistPlayerRecord;
  scarcity: keyof typeof FIELDS;
}

/** The average of the last sales beside the floor price. */
const PricesLine = ({ row, scarcity }: PricesLineProps) => {
  const write = useWrite();
  const formatPrice = useFormatPrice();
  const currency = useAppSelector(selectMainCurrency);
  const [average, floor] = FIELDS[scarcity];
  const colorRef = getScarcityOnDimContainerColorRef(scarcity);
  const prices = [
    {
      title: write('notifications.priceAlerts.latestAverage'),
      price: getTradingAverages(row[average], currency)[0],
      badge: <ValuationIcon origin={getValuationOriginForCurrency(currency, row[average])} colorRef={colorRef} />,
    },
    {
      title: write('market.floor'),
      price: getMarketPrice(row[floor], currency),
      badge: <FloorPrice colorRef={colorRef} />,
    },
  ].map((one) => ({ ...one, text: displayPriceOrNone(formatPrice(one.price, currency)) }));
  return (
    <View
      accessible
      role="img"
      aria-label={[write(`scarcities.${scarcity}`), ...prices.map(({ title, text }) => `${title} ${text}`)].join(', ')}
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

/** What a player's cards cost, in two scarcities at a time: at first those with the manager's favourite. */
export const TwoScarcitiesPrices = ({ row }: { row: WatchlistPlayerRecord }) => {
  const translate = useTranslate();
  const favorite = useAppSelector(selectFavoriteScarcity);
  const [shown, setShown] = useState(favorite === SuperRare || favorite === Unique ? 1 : 0);
  const other = PAIRS[1 - shown]!.map((scarcity) => translate(`scarcities.${scarcity}`));
  return (
    <View style={styles.row}>
      <ThemedTouchableOpacity
        role="button"
        aria-label={other.join(', ')}
        onPress={() => setShown(1 - shown)}
        activeOpacity={ACTIVE_OPACITIES.light}
        backgroundColorRef="surfaceContainerHighest"
        hitSlop={getHitSlop(SWITCH_WIDTH, ['left'])}
        style={styles.switch}
      >
        {PAIRS.map((pair, i) => (
          <View key={pair[0]} style={i !== shown && styles.notShown}>
            <MiniCard scarcities={pair} />
          </View>
        ))}
      </ThemedTouchableOpacity>
      <View style={styles.lines}>
        {PAIRS[shown]!.map((scarcity) => (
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
    width: SWITCH_WIDTH,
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
