import { Currencies } from '@/constants/currencies';
import { TransactionTypes } from '@/constants/market';
import type { TransactionValuesRecord } from '@/records/cards';
import type { CardAndPlayer, TransactionRecord } from '@/records/gallery';
import { getTransactionSides } from './transactions';
import { getGains } from './transactionValues';

const [one, other] = ['one', 'other'].map((TokenId) => ({ card: { TokenId }, player: {} }) as CardAndPlayer);
const [marie, paul] = [
  { Nickname: 'Marie', VexaloAddress: '0x1' },
  { Nickname: 'Paul', VexaloAddress: '0x2' },
];
const offer = (changes: Partial<TransactionRecord>): TransactionRecord => ({
  id: '1',
  kind: TransactionTypes.Offer,
  date: '',
  received: [],
  sent: [],
  isPriceReceived: true,
  isPublicOffer: false,
  ...changes,
});
const seenByMarie = (changes: Partial<TransactionRecord>) => getTransactionSides(offer(changes), '0x1', 'Marie');

describe('the sides of a trade', () => {
  const trade = { sent: [one!], received: [other!] };

  it('are turned round for whoever received the offer', () => {
    expect(seenByMarie({ ...trade, sender: marie, receiver: paul })).toEqual({
      gives: [one],
      gets: [other],
      partner: 'Paul',
      payer: 'partner',
    });
    expect(seenByMarie({ ...trade, sender: paul, receiver: marie })).toEqual({
      gives: [other],
      gets: [one],
      partner: 'Paul',
      payer: 'manager',
    });
  });
});

it('shows the card of a purchase as received, whichever list it is in', () => {
  const purchase = { sent: [one!], sender: paul, receiver: marie, isPublicOffer: true, takerId: '0x1' };
  expect(seenByMarie(purchase)).toEqual({ gives: [], gets: [one], partner: 'Paul', payer: 'manager' });
});

describe('what a deal has gained', () => {
  const worth = (eth: number) => {
    const side = (rate: number) => ({ eth: 0, valuation_history: eth * rate, cards: 2 * eth * rate, floor: 0 });
    return { value_eth: side(1), value_eur: side(1000), value_gbp: side(900), value_usd: side(1100) };
  };

  it('is told in the main currency between managers, and in ETH for an auction', () => {
    const deal = { receivedValues: worth(3), sentValues: worth(2) };
    expect(getGains(deal, Currencies.eur)).toEqual({ onDay: 1000, today: 2000, currency: 'eur' });
    expect(getGains({ receivedValues: worth(3), price: 2 }, Currencies.eur)).toEqual({
      onDay: 1,
      today: 4,
      currency: 'eth',
    });
  });

  it('is nothing without a price, and unknown without a value', () => {
    expect(getGains({ receivedValues: worth(3), price: 0 }, Currencies.eur)).toMatchObject({ onDay: 0, today: 0 });
    const unknown = { value_eur: {} } as TransactionValuesRecord;
    expect(getGains({ receivedValues: worth(3), sentValues: unknown }, Currencies.eur).onDay).toBeNaN();
    const unpriced = { value_eth: { eth: 0, valuation_history: -1, cards: 3, floor: -1 } } as TransactionValuesRecord;
    expect(getGains({ receivedValues: unpriced, price: 2 }, Currencies.eth)).toMatchObject({ onDay: NaN, today: 1 });
  });
});
