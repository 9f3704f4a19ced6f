import { Currencies } from '@/constants/currencies';
import { Locales } from '@/constants/locales';
import type { GalleryCardRecord } from '@/records/gallery';
import { getCardAcquisition } from './cardAcquisition';

test.each([
  ['Reward', undefined, { title: 'reward', value: '🏆' }],
  ['Auction', { price: 0.05, eur: 125, gbp: 1, usd: 1 }, { title: 'acq.', value: '€125' }],
  [undefined, { price: 0.05, eur: 125, gbp: 1, usd: 1 }, { title: 'acq.', value: '€125' }],
  ['Sold', undefined, { title: 'acq.' }],
  ['Trade', undefined, { title: 'trade' }],
  ['Found on the street', undefined, { title: '' }],
  [undefined, undefined, { title: '' }],
])('describes how a card with status "%s" and price %j was acquired', (LastStatus, details, expected) => {
  const galleryCard = { card: { LastStatus }, card_last_move: { details } } as GalleryCardRecord;
  expect(getCardAcquisition(galleryCard, Currencies.eur, Locales.enGb)).toEqual(expected);
});
