import { TransactionTypes } from '@/constants/market';
import { useTranslate } from '@/hooks/useTranslate';
import type { ScreenProps } from '@/navigation/routeParameters';
import { useGetAuctionDetailsQuery } from '@/store/cards/marketPageApi';
import { useAppSelector } from '@/store/store';
import { selectUserNickname } from '@/store/user/selectors';
import { getSearchWords } from '@/utils/foldAccents';
import { getAuctionValues } from '@/utils/transactionValues';
import { getSubTypeKey } from '../getSubTypeKey';
import { TransactionCardHeader } from '../TransactionCardHeader';
import { DifferenceCard } from './DifferenceCard';
import { ETHCard } from './ETHCard';
import { Exchange } from './Exchange';
import { PlayerCard } from './PlayerCard';
import { TransactionSheet } from './TransactionSheet';
import { ValuationCard } from './ValuationCard';

/** An auction that the manager has won. */
export const TransactionAuctionDetail = ({ route }: ScreenProps<'TransactionAuctionDetail'>) => {
  const { offerId: auctionId = '' } = route.params;
  const translate = useTranslate();
  const nickname = useAppSelector(selectUserNickname);
  const request = useGetAuctionDetailsQuery({ auctionId }, { skip: !auctionId });
  const { data } = request;
  const { card, player } = data?.card ?? {};
  const { EndingDate: date, EndingPrice: price, CurrentPrice: paid } = data?.auction ?? {};
  const values = data && getAuctionValues(data);
  return (
    <TransactionSheet route="TransactionAuctionDetail" request={request}>
      <TransactionCardHeader
        title={getSearchWords(player?.DisplayName ?? '').toUpperCase()}
        date={date}
        card={card}
        sport={player?.Sport}
        type={TransactionTypes.Auction}
        subType={translate(getSubTypeKey(TransactionTypes.Auction))}
      />
      <DifferenceCard date={date} received={values} price={price} />
      <Exchange
        sent={<ETHCard name={nickname} price={paid} />}
        received={
          <>
            <PlayerCard card={card} player={player} />
            <ETHCard name="VEXALO" />
            <ValuationCard values={values} date={date} />
          </>
        }
      />
    </TransactionSheet>
  );
};
