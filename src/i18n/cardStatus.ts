import { CardStatuses } from '@/constants/cards';
import { Currencies } from '@/constants/currencies';
import type { Locales } from '@/constants/locales';
import type { GalleryCardRecord } from '@/records/gallery';
import { formatPrice } from '@/utils/formatPrice';
import { hasText, translate } from './translate';

const BOUGHT: readonly string[] = [CardStatuses.Sold, CardStatuses.InstantBuy, 'Auction'];

/** How a card came to its manager, and what it cost. Where nobody knows, the title is empty. */
export const getCardStatus = (
  { card, card_last_move: move }: Pick<GalleryCardRecord, 'card' | 'card_last_move'>,
  currency: Currencies,
  locale: Locales,
): { title: string; value?: string } => {
  const status = card.LastStatus ?? '';
  const price = move?.details?.[currency === Currencies.eth ? 'price' : currency];
  if (status === CardStatuses.Reward) return { title: translate('card.reward', {}, locale), value: '🏆' };
  // What was bought by a direct offer has a price alone.
  if (BOUGHT.includes(status) || (!status && price)) {
    return {
      title: translate('card.acq', {}, locale),
      value: price === undefined ? undefined : formatPrice(price, currency, locale),
    };
  }
  const key = `card.${status.toLowerCase()}`;
  return { title: status && hasText(key) ? translate(key, {}, locale) : '' };
};
