import { StyleSheet } from 'react-native';
import { useTranslate } from '@/hooks/useTranslate';
import { getCurrencySymbol } from '@/i18n/currencyOptions';
import { Label } from '@/kit/text/Label';
import { selectPriceGraphCurrency, selectPriceGraphScarcity } from '@/store/priceGraph/selectors';
import { useAppSelector } from '@/store/store';
import { MAIN_CONTAINER_PADDING } from '@/theme/sizes';
import { capitalize, nonBreakableSpace } from '@/utils/texts';

interface PriceGraphTitleProps {
  playerName?: string;
  routeId: string;
}

/** Returns a title such as "Limited cards of Riku Fujokabe in Ξ". */
export const usePriceGraphTitle = ({ playerName = '', routeId }: PriceGraphTitleProps): string => {
  const translate = useTranslate();
  const scarcity = capitalize(useAppSelector((state) => selectPriceGraphScarcity(state, routeId)));
  const currencySymbol = getCurrencySymbol(useAppSelector((state) => selectPriceGraphCurrency(state, routeId))) ?? '';
  return translate('market.cardsOf', { scarcity, player: playerName, currencySymbol });
};

export const PriceGraphTitle = ({ playerName = '', routeId }: PriceGraphTitleProps) => (
  <Label numberOfLines={2} style={styles.title}>
    {usePriceGraphTitle({ playerName: nonBreakableSpace(playerName), routeId })}
  </Label>
);

const styles = StyleSheet.create({ title: { paddingHorizontal: MAIN_CONTAINER_PADDING, textAlign: 'center' } });
