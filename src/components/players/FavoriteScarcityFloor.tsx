import { StyleSheet } from 'react-native';
import { CardSeasonTypes } from '@/constants/cards';
import { TradableUppercaseScarcities } from '@/constants/scarcities';
import { useFormatPrice } from '@/hooks/useFormatPrice';
import { useT } from '@/hooks/useT';
import { useTranslate } from '@/hooks/useTranslate';
import { displayPriceOrDashes } from '@/i18n/displayValues';
import { Label } from '@/kit/text/Label';
import { ThemedView } from '@/kit/themed/ThemedView';
import type { PlayerFinderResultRecord } from '@/records/scouting';
import { useAppSelector } from '@/store/store';
import { selectFavoriteScarcity, selectMainCurrency } from '@/store/user/selectors';
import { singleLine } from '@/theme/fonts';
import { getScarcityColorRef } from '@/theme/scarcityColors';
import { BORDER_RADIUS, SPACING } from '@/theme/sizes';
import { getInSeasonPrice, getMarketPrice } from '@/utils/priceRecords';
import { VexaloCardIcon } from './VexaloCardIcon';

const { Rare, SuperRare, Unique } = TradableUppercaseScarcities;
const FLOOR_PRICE_FIELDS: Partial<Record<TradableUppercaseScarcities, 'bmp_rare' | 'bmp_sr' | 'bmp_u'>> = {
  [Rare]: 'bmp_rare',
  [SuperRare]: 'bmp_sr',
  [Unique]: 'bmp_u',
};

/**
 * The floor price of a player's in-season cards, or of all their cards if there is none. If the response has no floor
 * price at all, the price for the user's favorite scarcity is shown instead.
 */
export const FavoriteScarcityFloor = ({ result }: { result: PlayerFinderResultRecord }) => {
  const translate = useTranslate();
  const t = useT();
  const formatPrice = useFormatPrice();
  const currency = useAppSelector(selectMainCurrency);
  const favoriteScarcity = useAppSelector(selectFavoriteScarcity);
  const seasonPrice = getInSeasonPrice(result.floorPrice, currency);
  const floorPrice = result.floorPrice?.[seasonPrice.season];
  const scarcity = floorPrice?.Scarcity || favoriteScarcity;
  const price = floorPrice
    ? seasonPrice.price
    : getMarketPrice(result[FLOOR_PRICE_FIELDS[favoriteScarcity] ?? 'bmp_limited'], currency);
  const inSeason =
    seasonPrice.season === CardSeasonTypes.InSeason && ` ${translate('card.seasonTypeSingular.inSeason')}`;
  return (
    <ThemedView accessible backgroundColorRef="transparentSurfaceContainerHigh" style={styles.band}>
      <VexaloCardIcon small scarcity={scarcity} />
      <Label colorRef="onSurfaceVariant" style={styles.label} {...singleLine}>
        {`${t('market.floor')}${inSeason || ''}, ${translate(`scarcities.${scarcity}`)}`}
      </Label>
      <Label size="large" colorRef={getScarcityColorRef(scarcity)}>
        {displayPriceOrDashes(formatPrice(price, currency))}
      </Label>
    </ThemedView>
  );
};

const styles = StyleSheet.create({
  band: {
    alignItems: 'center',
    borderRadius: BORDER_RADIUS.medium,
    flexDirection: 'row',
    gap: SPACING.s,
    paddingHorizontal: SPACING.m,
    paddingVertical: SPACING.s,
  },
  label: { flex: 1 },
});
