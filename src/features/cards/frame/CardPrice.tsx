import { StyleSheet } from 'react-native';
import type { UppercaseScarcities } from '@/constants/scarcities';
import { useMainCurrencyPrice } from '@/hooks/useMainCurrencyPrice';
import { useT } from '@/hooks/useT';
import { displayPriceOrDashes } from '@/i18n/displayValues';
import { RequestResult, type RequestState } from '@/kit/lists/RequestResult';
import { TextSkeleton } from '@/kit/lists/TextSkeleton';
import { Label } from '@/kit/text/Label';
import { ThemedView } from '@/kit/themed/ThemedView';
import { selectPlayerPricesById } from '@/store/players/selectors';
import { useAppSelector } from '@/store/store';
import { selectMainCurrency } from '@/store/user/selectors';
import { singleLine } from '@/theme/fonts';
import { getScarcityColorRef } from '@/theme/scarcityColors';
import { BORDER_RADIUS, SPACING } from '@/theme/sizes';
import { getSeasonType } from '@/utils/cards';
import { getPriceForSeasonAndScarcity } from '@/utils/priceRecords';

interface CardPriceProps {
  playerId: string;
  inSeason: boolean;
  scarcity: UppercaseScarcities;
  /** Request for the player's prices. */
  priceRequest: RequestState<unknown>;
}

/** Floor price of a player's cards with the given scarcity and season type. */
export const CardPrice = ({ playerId, inSeason, scarcity, priceRequest }: CardPriceProps) => {
  const t = useT();
  const prices = useAppSelector((state) => selectPlayerPricesById(state, playerId));
  const { price } = getPriceForSeasonAndScarcity(
    prices?.floor,
    getSeasonType(inSeason),
    scarcity,
    useAppSelector(selectMainCurrency),
  );
  const formattedPrice = useMainCurrencyPrice(price);
  return (
    <ThemedView backgroundColorRef="transparentSurfaceContainerHigh" style={styles.box}>
      <Label colorRef="onSurfaceVariant" {...singleLine} style={styles.label}>
        {t('market.floor')}
      </Label>
      <RequestResult
        small
        request={priceRequest}
        hasData={!!prices}
        loading={<TextSkeleton height={12} maxWidth={30} />}
      >
        <Label size="large" colorRef={getScarcityColorRef(scarcity)}>
          {displayPriceOrDashes(formattedPrice)}
        </Label>
      </RequestResult>
    </ThemedView>
  );
};

const styles = StyleSheet.create({
  box: {
    alignItems: 'center',
    borderRadius: BORDER_RADIUS.small,
    flexDirection: 'row',
    gap: SPACING.xs,
    height: 33,
    justifyContent: 'space-between',
    paddingHorizontal: SPACING.m,
  },
  label: { flexShrink: 1 },
});
