import { Currencies } from '@/constants/currencies';
import type { CardValuationRecord } from '@/records/gameweekRewards';

const FIELDS = {
  [Currencies.eth]: 'Valuation',
  [Currencies.eur]: 'Eur',
  [Currencies.gbp]: 'Gbp',
  [Currencies.usd]: 'Usd',
} as const;

/** What cards are worth together. Each valuation comes in every currency; -1 is none, and adds nothing. */
export const getCurrencyValuation = (
  currency: Currencies,
  ...valuations: readonly (CardValuationRecord | null | undefined)[]
): number => valuations.reduce((sum, valuation) => sum + Math.max(0, valuation?.[FIELDS[currency]] ?? 0), 0);
