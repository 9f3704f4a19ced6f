import { View } from 'react-native';
import { BidCard } from '@/components/cards/BidCard';
import type { AuctionBidRecord } from '@/records/cards';

export const AuctionsBids = ({ bids }: { bids?: readonly AuctionBidRecord[] | null }) =>
  bids?.length ? (
    <View>
      {bids.map((bid, index) => (
        <BidCard key={index} auctionBid={bid} isFirst={index === 0} isLast={index === bids.length - 1} />
      ))}
    </View>
  ) : null;
