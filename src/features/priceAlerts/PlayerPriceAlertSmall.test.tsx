import type { PriceAlertRecord } from '@/records/priceAlerts';
import { getTexts } from '@/testing/render';
import { renderScreen } from '@/testing/renderScreen';
import { PlayerPriceAlertSmall } from './PlayerPriceAlertSmall';

const FIXED_PRICE_CONDITION = { priceType: 'custom', currency: 'eth', price: 0.02 } as const;
const FLOOR_CONDITION = { priceType: 'floor', pricePct: 15 } as const;
const VALUATION_CONDITION = { priceType: 'last_avg', pricePct: 5 } as const;
const computedPrice = { eth: 0.05, eur: 100, gbp: 90, usd: 110 };

const getAlertTexts = (alert: Partial<PriceAlertRecord>) => {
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
  return getTexts();
};

test.each<[Partial<PriceAlertRecord>, string[]]>([
  [
    { listingType: 'auction', priceFilters: { floor: FLOOR_CONDITION } },
    ['Auctions · Below floor price', '-15%', 'Ξ\u00A00.0500'],
  ],
  [{ priceFilters: { floor: FLOOR_CONDITION } }, ['Live offers · Is the new floor', 'Ξ\u00A00.0500']],
  [
    { priceFilters: { floor: FLOOR_CONDITION, custom: FIXED_PRICE_CONDITION } },
    ['Live offers · Dynamic price', 'Ξ\u00A00.0500'],
  ],
  [
    { playerIds: ['p1', 'p2'], priceFilters: { custom: FIXED_PRICE_CONDITION } },
    ['Live offers · Below a fixed price', 'Ξ\u00A00.0500'],
  ],
  [
    { priceFilters: { last_avg: VALUATION_CONDITION }, computedPrice: { ...computedPrice, eth: 0 } },
    ['Live offers · Below latest valuation', '-5%', 'Ξ\u00A00'],
  ],
  [
    { priceFilters: { custom: FIXED_PRICE_CONDITION }, computedPrice: undefined },
    ['Live offers · Below a fixed price', 'Ξ\u00A00.0200'],
  ],
  [{ priceFilters: { floor: FLOOR_CONDITION }, computedPrice: undefined }, ['Live offers · Is the new floor', '---']],
  [{ listingType: 'auction', editions: null, seasons: ['IN_SEASON', '2025'] }, ['Auctions']],
])('shows the type, price and tags of the alert %j', (alert, expected) => {
  const cardTags = ['Limited', ...(alert.seasons ? ['In-season', '2025'] : [])];
  expect(getAlertTexts(alert).slice(0, -1)).toEqual([...expected, ...cardTags]);
});
