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

/** The price that an alert waits for at present. */
export const PriceAlertTypeTag = ({ priceAlert }: { priceAlert: PriceAlertRecord }) => {
  const [currency] = useGlobalCurrencies();
  const { computedPrice, scarcity } = priceAlert;
  const price = usePriceForCurrencyValues(computedPrice);
  const kind = describe(priceAlert);
  return kind && <PriceAlertTag {...kind} currency={currency} price={computedPrice && price} scarcity={scarcity} />;
};
