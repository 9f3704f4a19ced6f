import { View } from 'react-native';
import { BidCard } from '@/components/cards/BidCard';
import { Sports } from '@/constants/sports';
import { CardPowerDetails } from '@/features/cards/card/CardPowerDetails';
import { useHasEnded } from '@/hooks/useCountdown';
import { useGlobalEthToCurrencyFormatter } from '@/hooks/useGlobalEthToCurrencyFormatter';
import { useT } from '@/hooks/useT';
import { ScreenSectionTitle } from '@/kit/text/ScreenSectionTitle';
import type { AuctionDetailsRecord, AuctionBidRecord } from '@/records/cards';
import { getCardPowerFromAdjustedPowerAfterBuy, hasSeasonBonus } from '@/utils/cards';
import { withFields } from '@/utils/withFields';
import { AskingPrice } from './AskingPrice';
import { CurrentCardValuation } from './CurrentCardValuation';

export const CardModalBodyAuction = ({ auction: auctionDetails }: { auction: AuctionDetailsRecord }) => {
  const { auction, bids, card: auctionedCard, next_bid: nextBid } = auctionDetails;
  const t = useT();
  const formatEthPrice = useGlobalEthToCurrencyFormatter();
  const hasEnded = useHasEnded(auction.EndingAt);
  const cardPower = getCardPowerFromAdjustedPowerAfterBuy(auctionDetails.adjustedPowerAfterBuy);
  return (
    <>
      <ScreenSectionTitle label={t('market.auctionBids')} />
      {!!nextBid && !hasEnded && (
        <AskingPrice label={t('market.nextBid')} end={auction.EndingAt} price={formatEthPrice(nextBid)} />
      )}
      <AuctionsBids bids={withFields(bids, 'bid')} />
      <CurrentCardValuation
        inSeason={hasSeasonBonus(cardPower)}
        playerId={auctionedCard?.player?.PlayerId ?? ''}
        scarcity={auctionedCard?.card.Scarcity}
      />
      {auctionedCard?.player?.Sport === Sports.VexaloFootball && <CardPowerDetails cardPower={cardPower} />}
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
