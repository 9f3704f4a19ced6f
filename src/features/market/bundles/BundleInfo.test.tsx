import { screen } from '@testing-library/react-native';
import { AuctionStatus } from '@/constants/market';
import type { AuctionBidRecord } from '@/records/cards';
import { render } from '@/testing/render';
import { BundleInfo } from './BundleInfo';

const FUTURE_DATE = new Date(Date.now() + 3_600_000).toISOString();
const PAST_DATE = '2026-01-05T12:00:00Z';
const createBid = (manager?: object) => ({ bid: { CreationDate: PAST_DATE, Price: '1' }, manager }) as AuctionBidRecord;

test.each([
  ['whose auction is ongoing', FUTURE_DATE, AuctionStatus.ONGOING, [], /Next bid.*Auction created on/],
  [
    'whose end date has passed while its status is still ongoing',
    PAST_DATE,
    AuctionStatus.ONGOING,
    [],
    /^(?!.*Next bid).*Auction created on/,
  ],
  ['that ended without bids', PAST_DATE, AuctionStatus.ENDED, null, /Auction ended on .*without buyer/],
  [
    'won by a manager without a name',
    PAST_DATE,
    AuctionStatus.ENDED,
    [createBid({ Nickname: '' })],
    /Auction won by an unknown manager \(-\)/i,
  ],
  [
    'won by a manager returned as null',
    PAST_DATE,
    AuctionStatus.ENDED,
    [createBid()],
    /won by an unknown manager \(-\)/i,
  ],
  [
    'won by a manager with a long name',
    PAST_DATE,
    AuctionStatus.ENDED,
    [createBid({ Nickname: 'n'.repeat(30) })],
    /won by n{24}\.\.\. \(-\)/,
  ],
])('describes a bundle %s', (_, EndingAt, Status, bids, expectedText) => {
  const auction = { AuctionId: '4', CurrentPrice: 1, CreationDate: PAST_DATE, EndingAt, Status };
  render(<BundleInfo bundleDetails={{ auction, next_bid: 2, cards: [], bids }} />);
  const getText = (node: unknown): string => {
    if (Array.isArray(node)) return node.map(getText).join('');
    if (node && typeof node === 'object') return getText((node as { children?: unknown }).children);
    return typeof node === 'string' ? node : '';
  };
  expect(getText(screen.toJSON()).replace(/\s/g, ' ')).toMatch(expectedText);
});
