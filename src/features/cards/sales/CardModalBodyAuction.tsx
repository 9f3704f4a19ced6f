import { View } from 'react-native';
import { BidCard } from '@/components/cards/BidCard';
import { Sports } from '@/constants/sports';
import { CardPowerDetails } from '@/features/cards/card/CardPowerDetails';
import { useHasEnded } from '@/hooks/useCountdown';
import { useGlobalEthToCurrencyFormatter } from '@/hooks/useGlobalEthToCurrencyFormatter';
import { useWrite } from '@/hooks/useWrite';
import { ScreenSectionTitle } from '@/kit/text/ScreenSectionTitle';
import type { AuctionDetailsRecord, AuctionBidRecord } from '@/records/cards';
import { getCardPowerFromAdjustedPowerAfterBuy, getPowerIsInSeason } from '@/utils/cards';
import { entriesWith } from '@/utils/entriesWith';
import { AskedPrice } from './AskedPrice';
import { CurrentCardValuation } from './CurrentCardValuation';

export const CardModalBodyAuction = ({ auction: details }: { auction: AuctionDetailsRecord }) => {
  const { auction, bids, card: entry, next_bid: nextBid } = details;
  const write = useWrite();
  const formatEthPrice = useGlobalEthToCurrencyFormatter();
  const hasEnded = useHasEnded(auction.EndingAt);
  const cardPower = getCardPowerFromAdjustedPowerAfterBuy(details.adjustedPowerAfterBuy);
  return (
    <>
      <ScreenSectionTitle label={write('market.auctionBids')} />
      {!!nextBid && !hasEnded && (
        <AskedPrice label={write('market.nextBid')} end={auction.EndingAt} price={formatEthPrice(nextBid)} />
      )}
      <AuctionsBids bids={entriesWith(bids, 'bid')} />
      <CurrentCardValuation
        inSeason={getPowerIsInSeason(cardPower)}
        playerId={entry?.player?.PlayerId ?? ''}
        scarcity={entry?.card.Scarcity}
      />
      {entry?.player?.Sport === Sports.VexaloFootball && <CardPowerDetails cardPower={cardPower} />}
    </>
  );
};

const AuctionsBids = ({ bids }: { bids: readonly AuctionBidRecord[] }) =>
  bids.length ? (
    <View>
      {bids.map((bid, index) => (
        <BidCard key={index} auctionBid={bid} isFirst={index === 0} isLast={index === bids.length - 1} />
      ))}
    </View>
  ) : null;
