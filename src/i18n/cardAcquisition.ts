import { CardStatuses } from '@/constants/cards';
import { Currencies } from '@/constants/currencies';
import type { Locales } from '@/constants/locales';
import type { GalleryCardRecord } from '@/records/gallery';
import { formatPrice } from '@/utils/formatPrice';
import { isTextKey, translate } from './translate';

const PURCHASE_STATUSES: readonly string[] = [CardStatuses.Sold, CardStatuses.InstantBuy, 'Auction'];

/**
 * Returns how the manager acquired a card. For most purchases, `value` is the price. The title is empty if the status
 * is unknown.
 */
export const getCardAcquisition = (
  { card, card_last_move: move }: Pick<GalleryCardRecord, 'card' | 'card_last_move'>,
  currency: Currencies,
  locale: Locales,
): { title: string; value?: string } => {
  const status = card.LastStatus ?? '';
  const price = move?.details?.[currency === Currencies.eth ? 'price' : currency];
  if (status === CardStatuses.Reward) return { title: translate('card.reward', {}, locale), value: '🏆' };
  // Cards bought through a direct offer have a price but no status.
  if (PURCHASE_STATUSES.includes(status) || (!status && price)) {
    return {
      title: translate('card.acq', {}, locale),
      value: price === undefined ? undefined : formatPrice(price, currency, locale),
    };
  }
  const key = `card.${status.toLowerCase()}`;
  return { title: status && isTextKey(key) ? translate(key, {}, locale) : '' };
};
