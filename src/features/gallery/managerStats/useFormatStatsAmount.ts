import { Currencies } from '@/constants/currencies';
import { useFormatPrice } from '@/hooks/useFormatPrice';
import { displayPriceOrDashes } from '@/i18n/displayValues';
import type { StatsAmountRecord } from '@/records/managerStats';

/** Returns a function that formats an amount in its own currency. */
export const useFormatStatsAmount = () => {
  const formatPrice = useFormatPrice();
  return (amount: StatsAmountRecord['primary']) =>
    displayPriceOrDashes(formatPrice(amount?.price ?? 0, amount?.currency ?? Currencies.eth));
};
