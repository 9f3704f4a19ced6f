import { TransactionTypes } from '@/constants/market';
import { getTransactionSubTypeKey } from '@/features/gallery/transactions/getTransactionSubTypeKey';
import { TransactionCardHeader } from '@/features/gallery/transactions/TransactionCardHeader';
import { useTranslate } from '@/hooks/useTranslate';
import type { ScreenProps } from '@/navigation/routeParameters';
import type { PlayerRecord } from '@/records/players';
import { useRewardDetails } from '@/store/gallery/galleryApi';
import { useAppSelector } from '@/store/store';
import { selectUserNickname } from '@/store/user/selectors';
import { getOfferDetailFromReward } from '@/utils/transactionValues';
import { Details } from './Details';
import { ETHCard } from './ETHCard';
import { SentAndReceived } from './SentAndReceived';
import { TransactionSheet } from './TransactionSheet';
import { VexaloSide } from './VexaloSide';

interface TransactionRewardDetailsBodyProps {
  date?: string;
  player?: PlayerRecord;
  /** Id of the reward card. */
  transactionId: string;
}

export const TransactionRewardDetailsBody = ({ date, player, transactionId }: TransactionRewardDetailsBodyProps) => {
  const translate = useTranslate();
  const nickname = useAppSelector(selectUserNickname);
  const request = useRewardDetails(transactionId);
  const { card, values } = request.data ? getOfferDetailFromReward(request.data) : {};
  return (
    <>
      <TransactionCardHeader
        title={player?.DisplayName ?? ''}
        date={date}
        card={card}
        sport={player?.Sport}
        type={TransactionTypes.Reward}
        subType={translate(getTransactionSubTypeKey(TransactionTypes.Reward))}
      />
      <Details request={request}>
        <SentAndReceived
          sent={<ETHCard name={nickname} />}
          received={<VexaloSide card={card} player={player} values={values} date={date} />}
        />
      </Details>
    </>
  );
};

/** Bottom sheet with the details of a card that the manager has won with a lineup. */
export const TransactionRewardDetail = ({ route }: ScreenProps<'TransactionRewardDetail'>) => {
  const { offerId = '', player, date } = route.params;
  return (
    <TransactionSheet route="TransactionRewardDetail">
      <TransactionRewardDetailsBody date={date} player={player} transactionId={offerId} />
    </TransactionSheet>
  );
};
