import { screen } from '@testing-library/react-native';
import { AuctionStatus } from '@/constants/market';
import type { AuctionBidRecord } from '@/records/cards';
import { render } from '@/testing/render';
import { BundleInfo } from './BundleInfo';

const SOON = new Date(Date.now() + 3_600_000).toISOString();
const PAST = '2026-01-05T12:00:00Z';
const bid = (manager?: object) => ({ bid: { CreationDate: PAST, Price: '1' }, manager }) as AuctionBidRecord;

test.each([
  ['that runs', SOON, AuctionStatus.ONGOING, [], /Next bid.*Auction created on/],
  [
    'that is over, though the server has not said so',
    PAST,
    AuctionStatus.ONGOING,
    [],
    /^(?!.*Next bid).*Auction created on/,
  ],
  ['that nobody wanted', PAST, AuctionStatus.ENDED, null, /Auction ended on .*without buyer/],
  [
    'won by nobody known',
    PAST,
    AuctionStatus.ENDED,
    [bid({ Nickname: '' })],
    /Auction won by an unknown manager \(-\)/i,
  ],
  ['won by somebody who came as null', PAST, AuctionStatus.ENDED, [bid()], /won by an unknown manager \(-\)/i],
  ['won by a long name', PAST, AuctionStatus.ENDED, [bid({ Nickname: 'n'.repeat(30) })], /won by n{24}\.\.\. \(-\)/],
])('a bundle %s', (_, EndingAt, Status, bids, expected) => {
  const auction = { AuctionId: '4', CurrentPrice: 1, CreationDate: PAST, EndingAt, Status };
  render(<BundleInfo bundleDetails={{ auction, next_bid: 2, cards: [], bids }} />);
  const textOf = (node: unknown): string => {
    if (Array.isArray(node)) return node.map(textOf).join('');
    if (node && typeof node === 'object') return textOf((node as { children?: unknown }).children);
    return typeof node === 'string' ? node : '';
  };
  expect(textOf(screen.toJSON()).replace(/\s/g, ' ')).toMatch(expected);
});
