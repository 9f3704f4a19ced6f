import { PriceAlertTypes } from '@/constants/market';
import { useGlobalCurrencies } from '@/hooks/useGlobalCurrencies';
import { usePriceForCurrencyValues } from '@/hooks/usePriceForCurrencyValues';
import type { PriceAlertRecord, PriceConditions } from '@/records/priceAlerts';
import { PriceAlertTag } from './PriceAlertTag';

const getShare = (condition: PriceConditions[keyof PriceConditions]) =>
  condition && 'pricePct' in condition ? condition.pricePct : undefined;

/** What an alert's conditions come to; nothing where it has none. */
const describe = ({ priceFilters, listingType }: PriceAlertRecord) => {
  const count = Object.keys(priceFilters).length;
  if (count > 1 || priceFilters.custom) return { dynamic: count > 1 };
  if (priceFilters.floor) {
    if (listingType === PriceAlertTypes.Offer) return { dynamic: true };
    return { threshold: getShare(priceFilters.floor) };
  }
  return priceFilters.last_avg && { threshold: getShare(priceFilters.last_avg) };
};

/** The price that an alert waits for at present: until a list has told it, one that was typed. */
export const PriceAlertTypeTag = ({ priceAlert }: { priceAlert: PriceAlertRecord }) => {
  const [mainCurrency] = useGlobalCurrencies();
  const { computedPrice, priceFilters, scarcity } = priceAlert;
  const told = usePriceForCurrencyValues(computedPrice);
  const kind = describe(priceAlert);
  if (!kind) return null;
  const { custom } = priceFilters;
  const typed = !kind.dynamic && custom && 'price' in custom ? custom : undefined;
  const { price, currency } = computedPrice ? { price: told, currency: mainCurrency } : (typed ?? {});
  return <PriceAlertTag {...kind} currency={currency ?? mainCurrency} price={price} scarcity={scarcity} />;
};
