import { PriceAlertTypes } from '@/constants/market';
import { useGlobalCurrencies } from '@/hooks/useGlobalCurrencies';
import { usePriceForCurrencyValues } from '@/hooks/usePriceForCurrencyValues';
import type { PriceAlertRecord, PriceConditions } from '@/records/priceAlerts';
import { PriceAlertTag } from './PriceAlertTag';

const getPercentage = (condition: PriceConditions[keyof PriceConditions]) =>
  condition && 'pricePct' in condition ? condition.pricePct : undefined;

/** Returns tag props that describe the alert's conditions, or `undefined` if the alert has no conditions. */
const getPriceAlertTagProps = ({ priceFilters, listingType }: PriceAlertRecord) => {
  const conditionCount = Object.keys(priceFilters).length;
  if (conditionCount > 1 || priceFilters.custom) return { dynamic: conditionCount > 1 };
  if (priceFilters.floor) {
    if (listingType === PriceAlertTypes.Offer) return { dynamic: true };
    return { threshold: getPercentage(priceFilters.floor) };
  }
  return priceFilters.last_avg && { threshold: getPercentage(priceFilters.last_avg) };
};

/**
 * The price that currently triggers an alert. Until the server returns it, a fixed price is shown as the user entered
 * it.
 */
export const PriceAlertTypeTag = ({ priceAlert }: { priceAlert: PriceAlertRecord }) => {
  const [mainCurrency] = useGlobalCurrencies();
  const { computedPrice, priceFilters, scarcity } = priceAlert;
  const currentPrice = usePriceForCurrencyValues(computedPrice);
  const tagProps = getPriceAlertTagProps(priceAlert);
  if (!tagProps) return null;
  const { custom } = priceFilters;
  const fixedPrice = !tagProps.dynamic && custom && 'price' in custom ? custom : undefined;
  const { price, currency } = computedPrice ? { price: currentPrice, currency: mainCurrency } : (fixedPrice ?? {});
  return <PriceAlertTag {...tagProps} currency={currency ?? mainCurrency} price={price} scarcity={scarcity} />;
};
