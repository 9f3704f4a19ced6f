import { TransactionTypes } from '@/constants/market';
import { getTransactionSubTypeKey } from '@/features/gallery/transactions/getTransactionSubTypeKey';
import { TransactionCardHeader } from '@/features/gallery/transactions/TransactionCardHeader';
import { useTranslate } from '@/hooks/useTranslate';
import type { ScreenProps } from '@/navigation/routeParameters';
import { useGetAuctionDetailsQuery } from '@/store/cards/marketPageApi';
import { useAppSelector } from '@/store/store';
import { selectUserNickname } from '@/store/user/selectors';
import { normalizeTitle } from '@/utils/foldAccents';
import { getOfferDetailFromAuction } from '@/utils/transactionValues';
import { Details } from './Details';
import { DifferenceCard } from './DifferenceCard';
import { ETHCard } from './ETHCard';
import { SentAndReceived } from './SentAndReceived';
import { TransactionSheet } from './TransactionSheet';
import { VexaloSide } from './VexaloSide';

export const TransactionAuctionDetailsBody = ({ auctionId }: { auctionId: string }) => {
  const translate = useTranslate();
  const nickname = useAppSelector(selectUserNickname);
  const request = useGetAuctionDetailsQuery({ auctionId }, { skip: !auctionId });
  const { data } = request;
  const { auction, card: soldCard, values } = data ? getOfferDetailFromAuction(data) : {};
  const { card, player } = soldCard ?? {};
  const { EndingDate: date, EndingPrice: endingPrice, CurrentPrice: currentPrice } = auction ?? {};
  return (
    <>
      <TransactionCardHeader
        title={normalizeTitle(player?.DisplayName ?? '').toUpperCase()}
        date={date}
        card={card}
        sport={player?.Sport}
        type={TransactionTypes.Auction}
        subType={translate(getTransactionSubTypeKey(TransactionTypes.Auction))}
      />
      <Details request={request}>
        <DifferenceCard date={date} receivedValues={values} price={endingPrice} />
        <SentAndReceived
          sent={<ETHCard name={nickname} price={currentPrice} />}
          received={<VexaloSide card={card} player={player} values={values} date={date} />}
        />
      </Details>
    </>
  );
};

/** Bottom sheet with the details of an auction that the manager has won. */
export const TransactionAuctionDetail = ({ route }: ScreenProps<'TransactionAuctionDetail'>) => (
  <TransactionSheet route="TransactionAuctionDetail">
    <TransactionAuctionDetailsBody auctionId={route.params.offerId ?? ''} />
  </TransactionSheet>
);
