import { TransactionTypes } from '@/constants/market';
import { getTransactionSubTypeKey } from '@/features/gallery/transactions/getTransactionSubTypeKey';
import { TransactionCardHeader } from '@/features/gallery/transactions/TransactionCardHeader';
import { useTranslate } from '@/hooks/useTranslate';
import type { ScreenProps } from '@/navigation/routeParameters';
import type { TraderRecord, OfferedCardRecord, TransactionValuesRecord } from '@/records/cards';
import { useGetOfferDetailsQuery } from '@/store/cards/marketPageApi';
import { normalizeTitle } from '@/utils/foldAccents';
import { toArray } from '@/utils/toArray';
import { Details } from './Details';
import { DifferenceCard } from './DifferenceCard';
import { ETHCard } from './ETHCard';
import { PlayerCard } from './PlayerCard';
import { SentAndReceived } from './SentAndReceived';
import { TransactionSheet } from './TransactionSheet';
import { ValuationCard } from './ValuationCard';

interface ManagerSideProps {
  manager?: TraderRecord;
  cards?: readonly OfferedCardRecord[];
  values?: TransactionValuesRecord;
  date?: string | null;
}

/** Cards and money that one manager gave, with their value. */
const ManagerSide = ({ manager, cards, values, date }: ManagerSideProps) => (
  <>
    {cards?.map(({ card, player }) => (
      <PlayerCard key={card.TokenId} card={card} player={player} />
    ))}
    <ETHCard name={manager?.Nickname} offersValues={values} />
    {cards && <ValuationCard values={values} date={date} />}
  </>
);

interface TransactionOfferDetailsBodyProps {
  offerId: string;
  type: TransactionTypes;
  /** Vexalo address of the gallery's manager, used to tell which side of the offer is theirs. */
  userVexaloAddress: string;
}

export const TransactionOfferDetailsBody = ({ offerId, type, userVexaloAddress }: TransactionOfferDetailsBodyProps) => {
  const translate = useTranslate();
  const request = useGetOfferDetailsQuery({ offerId }, { skip: !offerId });
  const { data } = request;
  const date = data?.offer?.AcceptationDate;
  const sender = {
    manager: data?.manager_sending,
    cards: data && toArray(data.players_sent),
    values: data?.sent_value,
  };
  const receiver = {
    manager: data?.manager_receiving,
    cards: data && toArray(data.players_received),
    values: data?.received_value,
  };
  const isSender = !!userVexaloAddress && sender.manager?.VexaloAddress === userVexaloAddress;
  const [ownSide, otherSide] = isSender ? [sender, receiver] : [receiver, sender];

  const isTrade = type === TransactionTypes.Trade;
  const firstCard = receiver.cards?.[0] ?? sender.cards?.[0];
  return (
    <>
      <TransactionCardHeader
        title={
          isTrade
            ? translate('gallery.transactions.multiTrade')
            : normalizeTitle(firstCard?.player?.DisplayName ?? '').toUpperCase()
        }
        date={date}
        card={isTrade ? undefined : firstCard?.card}
        sport={firstCard?.player?.Sport}
        type={type}
        subType={data ? translate(getTransactionSubTypeKey(TransactionTypes.Offer, data.offer?.PublicOffer)) : ''}
      />
      <Details request={request}>
        <DifferenceCard date={date} sentValues={ownSide.values} receivedValues={otherSide.values} />
        <SentAndReceived
          sent={<ManagerSide {...ownSide} date={date} />}
          received={<ManagerSide {...otherSide} date={date} />}
        />
      </Details>
    </>
  );
};

/** Bottom sheet with the details of a purchase, sale or trade between managers. */
export const TransactionOfferDetail = ({ route }: ScreenProps<'TransactionOfferDetail'>) => {
  const { offerId = '', type = TransactionTypes.Purchase, userVexaloAddress = '' } = route.params;
  return (
    <TransactionSheet route="TransactionOfferDetail">
      <TransactionOfferDetailsBody offerId={offerId} type={type} userVexaloAddress={userVexaloAddress} />
    </TransactionSheet>
  );
};
