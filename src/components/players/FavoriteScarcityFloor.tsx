import { StyleSheet } from 'react-native';
import { CardSeasonTypes } from '@/constants/cards';
import { TradableUppercaseScarcities } from '@/constants/scarcities';
import { useFormatPrice } from '@/hooks/useFormatPrice';
import { useTranslate } from '@/hooks/useTranslate';
import { useWrite } from '@/hooks/useWrite';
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
const FIELDS: Partial<Record<TradableUppercaseScarcities, 'bmp_rare' | 'bmp_sr' | 'bmp_u'>> = {
  [Rare]: 'bmp_rare',
  [SuperRare]: 'bmp_sr',
  [Unique]: 'bmp_u',
};

/**
 * What a player's cards cost at least: those in season, if that is known. They are of the scarcity that was asked for; where he
 * has no price in it, of the favourite one.
 */
export const FavoriteScarcityFloor = ({ result }: { result: PlayerFinderResultRecord }) => {
  const translate = useTranslate();
  const write = useWrite();
  const formatPrice = useFormatPrice();
  const currency = useAppSelector(selectMainCurrency);
  const favorite = useAppSelector(selectFavoriteScarcity);
  const asked = getInSeasonPrice(result.floorPrice, currency);
  const floor = result.floorPrice?.[asked.season];
  const scarcity = floor?.Scarcity || favorite;
  const price = floor ? asked.price : getMarketPrice(result[FIELDS[favorite] ?? 'bmp_limited'], currency);
  const inSeason = asked.season === CardSeasonTypes.InSeason && ` ${translate('card.seasonTypeSingular.inSeason')}`;
  return (
    <ThemedView accessible backgroundColorRef="transparentSurfaceContainerHigh" style={styles.band}>
      <VexaloCardIcon small scarcity={scarcity} />
      <Label colorRef="onSurfaceVariant" style={styles.label} {...singleLine}>
        {`${write('market.floor')}${inSeason || ''}, ${translate(`scarcities.${scarcity}`)}`}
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
