import type { PriceAlertRecord } from '@/records/priceAlerts';
import { shownTexts } from '@/testing/render';
import { renderScreen } from '@/testing/renderScreen';
import { PlayerPriceAlertSmall } from './PlayerPriceAlertSmall';

const FIXED = { priceType: 'custom', currency: 'eth', price: 0.02 } as const;
const FLOOR = { priceType: 'floor', pricePct: 15 } as const;
const VALUATION = { priceType: 'last_avg', pricePct: 5 } as const;
const computedPrice = { eth: 0.05, eur: 100, gbp: 90, usd: 110 };

const textsOf = (alert: Partial<PriceAlertRecord>) => {
  const priceAlert: PriceAlertRecord = {
    alertConfigId: 'a1',
    playerIds: ['p1'],
    listingType: 'offer',
    priceFilters: {},
    scarcity: 'LIMITED',
    computedPrice,
    ...alert,
  };
  renderScreen('PriceAlertsForPlayer', () => <PlayerPriceAlertSmall priceAlert={priceAlert} />, { params: {} });
  return shownTexts();
};

test.each<[Partial<PriceAlertRecord>, string[]]>([
  [
    { listingType: 'auction', priceFilters: { floor: FLOOR } },
    ['Auctions · Below floor price', '-15%', 'Ξ\u00A00.0500'],
  ],
  [{ priceFilters: { floor: FLOOR } }, ['Live offers · Is the new floor', 'Ξ\u00A00.0500']],
  [{ priceFilters: { floor: FLOOR, custom: FIXED } }, ['Live offers · Dynamic price', 'Ξ\u00A00.0500']],
  [
    { playerIds: ['p1', 'p2'], priceFilters: { custom: FIXED } },
    ['Live offers · Below a fixed price', 'Ξ\u00A00.0500'],
  ],
  [
    { priceFilters: { last_avg: VALUATION }, computedPrice: { ...computedPrice, eth: 0 } },
    ['Live offers · Below latest valuation', '-5%', 'Ξ\u00A00'],
  ],
  [
    { priceFilters: { custom: FIXED }, computedPrice: undefined },
    ['Live offers · Below a fixed price', 'Ξ\u00A00.0200'],
  ],
  [{ priceFilters: { floor: FLOOR }, computedPrice: undefined }, ['Live offers · Is the new floor', '---']],
  [{ listingType: 'auction', editions: null, seasons: ['IN_SEASON', '2025'] }, ['Auctions']],
])('what %j waits for', (alert, expected) => {
  const tags = ['Limited', ...(alert.seasons ? ['In-season', '2025'] : [])];
  expect(textsOf(alert).slice(0, -1)).toEqual([...expected, ...tags]);
});
