import { TransactionTypes } from '@/constants/market';
import { useTranslate } from '@/hooks/useTranslate';
import type { ScreenProps } from '@/navigation/routeParameters';
import { useGetRewardDetailsQuery } from '@/store/gallery/galleryApi';
import { useAppSelector } from '@/store/store';
import { selectUserNickname } from '@/store/user/selectors';
import { getRewardValues } from '@/utils/transactionValues';
import { getSubTypeKey } from '../getSubTypeKey';
import { TransactionCardHeader } from '../TransactionCardHeader';
import { ETHCard } from './ETHCard';
import { Exchange } from './Exchange';
import { PlayerCard } from './PlayerCard';
import { TransactionSheet } from './TransactionSheet';
import { ValuationCard } from './ValuationCard';

/** A card that the manager has won with a lineup. */
export const TransactionRewardDetail = ({ route }: ScreenProps<'TransactionRewardDetail'>) => {
  const { offerId: cardId = '', player, date } = route.params;
  const translate = useTranslate();
  const nickname = useAppSelector(selectUserNickname);
  const request = useGetRewardDetailsQuery({ cardId }, { skip: !cardId });
  const { data } = request;
  return (
    <TransactionSheet route="TransactionRewardDetail" request={request}>
      <TransactionCardHeader
        title={player?.DisplayName ?? ''}
        date={date}
        card={data?.card}
        sport={player?.Sport}
        type={TransactionTypes.Reward}
        subType={translate(getSubTypeKey(TransactionTypes.Reward))}
      />
      <Exchange
        sent={<ETHCard name={nickname} />}
        received={
          <>
            <PlayerCard card={data?.card} player={player} />
            <ETHCard name="VEXALO" />
            <ValuationCard values={data && getRewardValues(data)} date={date} />
          </>
        }
      />
    </TransactionSheet>
  );
};
