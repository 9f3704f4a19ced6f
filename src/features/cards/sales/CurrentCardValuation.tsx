import { StyleSheet, View } from 'react-native';
import { VexaloCardIcon } from '@/components/players/VexaloCardIcon';
import type { UppercaseScarcities } from '@/constants/scarcities';
import { useFormatMainCurrencyPrice } from '@/hooks/useFormatMainCurrencyPrice';
import { useT } from '@/hooks/useT';
import { useTranslate } from '@/hooks/useTranslate';
import { displayPriceOrDashes } from '@/i18n/displayValues';
import { getTradingAverageLegend } from '@/i18n/getTradingAverageLegend';
import { RequestResult } from '@/kit/lists/RequestResult';
import { SkeletonBox } from '@/kit/lists/SkeletonBox';
import { Body } from '@/kit/text/Body';
import { Label } from '@/kit/text/Label';
import { ScreenSectionTitle } from '@/kit/text/ScreenSectionTitle';
import { ThemedView } from '@/kit/themed/ThemedView';
import { type PricesBySeasonAndScarcity } from '@/records/prices';
import { useGetPlayerInfoQuery } from '@/store/players/playersApi';
import { selectPlayerPricesById } from '@/store/players/selectors';
import { useAppSelector } from '@/store/store';
import { selectMainCurrency } from '@/store/user/selectors';
import { getScarcityColorRef } from '@/theme/scarcityColors';
import { BORDER_RADIUS, SPACING } from '@/theme/sizes';
import { getSeasonType } from '@/utils/cards';
import { getPriceForSeasonAndScarcity } from '@/utils/priceRecords';
import { upperFirst } from '@/utils/upperFirst';

interface CurrentCardValuationProps {
  inSeason: boolean;
  playerId: string;
  scarcity?: UppercaseScarcities;
}

/** Current floor price and average sale price of a player's cards with the given scarcity and season type. */
export const CurrentCardValuation = ({ inSeason, playerId, scarcity }: CurrentCardValuationProps) => {
  const translate = useTranslate();
  const t = useT();
  const formatPrice = useFormatMainCurrencyPrice();
  const currency = useAppSelector(selectMainCurrency);
  const prices = useAppSelector((state) => selectPlayerPricesById(state, playerId));
  const request = useGetPlayerInfoQuery({ playerId }, { skip: !playerId });
  if (!scarcity || !playerId) {
    console.error('[TransactionDetailsMarketPrice] missing data');
    return null;
  }
  const getPrice = (table?: PricesBySeasonAndScarcity) =>
    getPriceForSeasonAndScarcity(table, getSeasonType(inSeason), scarcity, currency);
  const floor = getPrice(prices?.floor);
  const average = getPrice(prices?.last_avg);
  const seasonTypeName = translate(`card.seasonTypeSingular.${inSeason ? 'inSeason' : 'classic'}`);
  return (
    <>
      <ScreenSectionTitle label={t('market.currentValuation')} />
      <ThemedView style={styles.tile}>
        <View style={styles.kind}>
          <VexaloCardIcon small scarcity={scarcity} />
          <Label size="large">{`${t(`scarcities.${scarcity}`)} · ${upperFirst(seasonTypeName)}`}</Label>
        </View>
        <RequestResult request={request} hasData={!!prices} loading={<SkeletonBox shape={styles.waiting} />}>
          <View style={styles.prices}>
            <ThemedView backgroundColorRef="surfaceContainerLow" style={styles.price}>
              <Label size="small" colorRef="onSurfaceVariant">
                {t('market.seasonSplit.floorPrice')}
              </Label>
              <Label size="large" colorRef={getScarcityColorRef(scarcity)}>
                {displayPriceOrDashes(formatPrice(floor.price))}
              </Label>
            </ThemedView>
            <ThemedView backgroundColorRef="surfaceContainerLow" style={styles.price}>
              <Label size="small" colorRef="onSurfaceVariant">
                {t('market.seasonSplit.lastSalesAverageShort')}
              </Label>
              <Label size="large">
                {displayPriceOrDashes(formatPrice(average.price))}
                {!!average.price && average.price > 0 && (
                  <Body size="small" colorRef="onSurfaceVariant">
                    {` (${getTradingAverageLegend(average.valuationOrigin)})`}
                  </Body>
                )}
              </Label>
            </ThemedView>
          </View>
        </RequestResult>
      </ThemedView>
    </>
  );
};

const styles = StyleSheet.create({
  tile: { borderRadius: BORDER_RADIUS.medium, gap: SPACING.m, padding: SPACING.m },
  kind: { alignItems: 'center', flexDirection: 'row', gap: SPACING.xxs },
  prices: { flexDirection: 'row', gap: SPACING.m },
  waiting: { borderRadius: BORDER_RADIUS.small, height: 60, width: '100%' },
  price: { borderRadius: BORDER_RADIUS.small, flex: 1, gap: SPACING.xxs, padding: SPACING.m },
});
