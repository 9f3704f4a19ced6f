import { StyleSheet } from 'react-native';
import type { UppercaseScarcities } from '@/constants/scarcities';
import { useMainCurrencyPrice } from '@/hooks/useMainCurrencyPrice';
import { useWrite } from '@/hooks/useWrite';
import { displayPriceOrDashes } from '@/i18n/displayValues';
import { Answer, type Asked } from '@/kit/lists/Answer';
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
  /** What brings his prices. */
  priceRequest: Asked<unknown>;
}

/** The floor price of a player's cards of one kind. */
export const CardPrice = ({ playerId, inSeason, scarcity, priceRequest }: CardPriceProps) => {
  const write = useWrite();
  const prices = useAppSelector((state) => selectPlayerPricesById(state, playerId));
  const { price } = getPriceForSeasonAndScarcity(
    prices?.floor,
    getSeasonType(inSeason),
    scarcity,
    useAppSelector(selectMainCurrency),
  );
  const text = useMainCurrencyPrice(price);
  return (
    <ThemedView backgroundColorRef="transparentSurfaceContainerHigh" style={styles.box}>
      <Label colorRef="onSurfaceVariant" {...singleLine} style={styles.label}>
        {write('market.floor')}
      </Label>
      <Answer small to={priceRequest} isThere={!!prices} waiting={<TextSkeleton height={12} maxWidth={30} />}>
        <Label size="large" colorRef={getScarcityColorRef(scarcity)}>
          {displayPriceOrDashes(text)}
        </Label>
      </Answer>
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
