import { Currencies } from '@/constants/currencies';
import { TransactionTypes } from '@/constants/market';
import type { TransactionValuesRecord } from '@/records/cards';
import type { CardAndPlayer, TransactionRecord } from '@/records/gallery';
import { getTransactionSides } from './transactions';
import { getDealGains } from './transactionValues';

const [card, otherCard] = ['one', 'other'].map((TokenId) => ({ card: { TokenId }, player: {} }) as CardAndPlayer);
const [marie, paul] = [
  { Nickname: 'Marie', VexaloAddress: '0x1' },
  { Nickname: 'Paul', VexaloAddress: '0x2' },
];
const createOffer = (changes: Partial<TransactionRecord>): TransactionRecord => ({
  id: '1',
  kind: TransactionTypes.Offer,
  date: '',
  received: [],
  sent: [],
  isPriceReceived: true,
  isPublicOffer: false,
  ...changes,
});
const getSidesForMarie = (changes: Partial<TransactionRecord>) =>
  getTransactionSides(createOffer(changes), '0x1', 'Marie');

describe('the sides of a trade', () => {
  const trade = { sent: [card!], received: [otherCard!] };

  it('are reversed for the manager who received the offer', () => {
    expect(getSidesForMarie({ ...trade, sender: marie, receiver: paul })).toEqual({
      sentCards: [card],
      receivedCards: [otherCard],
      partner: 'Paul',
      payer: 'partner',
    });
    expect(getSidesForMarie({ ...trade, sender: paul, receiver: marie })).toEqual({
      sentCards: [otherCard],
      receivedCards: [card],
      partner: 'Paul',
      payer: 'manager',
    });
  });
});

it('shows a purchased card as received, even if the offer lists it as sent', () => {
  const purchase = { sent: [card!], sender: paul, receiver: marie, isPublicOffer: true, takerId: '0x1' };
  expect(getSidesForMarie(purchase)).toEqual({
    sentCards: [],
    receivedCards: [card],
    partner: 'Paul',
    payer: 'manager',
  });
});

describe('the gain of a deal', () => {
  const createValues = (eth: number) => {
    const createSide = (rate: number) => ({ eth: 0, valuation_history: eth * rate, cards: 2 * eth * rate, floor: 0 });
    return {
      value_eth: createSide(1),
      value_eur: createSide(1000),
      value_gbp: createSide(900),
      value_usd: createSide(1100),
    };
  };

  it('is in the main currency for trades between managers, and in ETH for auctions', () => {
    const deal = { receivedValues: createValues(3), sentValues: createValues(2) };
    expect(getDealGains(deal, Currencies.eur)).toEqual({ onDay: 1000, today: 2000, currency: 'eur' });
    expect(getDealGains({ receivedValues: createValues(3), price: 2 }, Currencies.eur)).toEqual({
      onDay: 1,
      today: 4,
      currency: 'eth',
    });
  });

  it('is 0 without a price and NaN if a value is unknown', () => {
    expect(getDealGains({ receivedValues: createValues(3), price: 0 }, Currencies.eur)).toMatchObject({
      onDay: 0,
      today: 0,
    });
    const emptyValues = { value_eur: {} } as TransactionValuesRecord;
    expect(getDealGains({ receivedValues: createValues(3), sentValues: emptyValues }, Currencies.eur).onDay).toBeNaN();
    const valuesWithoutHistory = {
      value_eth: { eth: 0, valuation_history: -1, cards: 3, floor: -1 },
    } as TransactionValuesRecord;
    expect(getDealGains({ receivedValues: valuesWithoutHistory, price: 2 }, Currencies.eth)).toMatchObject({
      onDay: NaN,
      today: 1,
    });
  });
});
