import { Currencies } from '@/constants/currencies';
import type { CardValuationRecord } from '@/records/gameweekRewards';

const VALUATION_FIELDS = {
  [Currencies.eth]: 'Valuation',
  [Currencies.eur]: 'Eur',
  [Currencies.gbp]: 'Gbp',
  [Currencies.usd]: 'Usd',
} as const;

/** Returns the total value of cards in a currency. Missing valuations, which may also be sent as -1, count as 0. */
export const getCurrencyValuation = (
  currency: Currencies,
  ...valuations: readonly (CardValuationRecord | null | undefined)[]
): number => valuations.reduce((sum, valuation) => sum + Math.max(0, valuation?.[VALUATION_FIELDS[currency]] ?? 0), 0);
