import { TransactionTypes } from '@/constants/market';
import { getSubTypeKey } from '@/features/gallery/transactions/getSubTypeKey';
import { TransactionCardHeader } from '@/features/gallery/transactions/TransactionCardHeader';
import { useTranslate } from '@/hooks/useTranslate';
import type { ScreenProps } from '@/navigation/routeParameters';
import type { DealerRecord, OfferedCardRecord, TransactionValuesRecord } from '@/records/cards';
import { useGetOfferDetailsQuery } from '@/store/cards/marketPageApi';
import { asList } from '@/utils/asList';
import { getTitleWords } from '@/utils/foldAccents';
import { Details } from './Details';
import { DifferenceCard } from './DifferenceCard';
import { ETHCard } from './ETHCard';
import { Exchange } from './Exchange';
import { PlayerCard } from './PlayerCard';
import { TransactionSheet } from './TransactionSheet';
import { ValuationCard } from './ValuationCard';

interface SideProps {
  manager?: DealerRecord;
  cards?: readonly OfferedCardRecord[];
  values?: TransactionValuesRecord;
  date?: string | null;
}

/** What one manager gave. */
const Side = ({ manager, cards, values, date }: SideProps) => (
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
  /** Of the gallery's manager: it tells which side is his. */
  userVexaloAddress: string;
}

export const TransactionOfferDetailsBody = ({ offerId, type, userVexaloAddress }: TransactionOfferDetailsBodyProps) => {
  const translate = useTranslate();
  const request = useGetOfferDetailsQuery({ offerId }, { skip: !offerId });
  const { data } = request;
  const date = data?.offer?.AcceptationDate;
  const sender = {
    manager: data?.manager_sending,
    cards: data && asList(data.players_sent),
    values: data?.sent_value,
  };
  const receiver = {
    manager: data?.manager_receiving,
    cards: data && asList(data.players_received),
    values: data?.received_value,
  };
  const isSender = !!userVexaloAddress && sender.manager?.VexaloAddress === userVexaloAddress;
  const [own, other] = isSender ? [sender, receiver] : [receiver, sender];

  const isTrade = type === TransactionTypes.Trade;
  const first = receiver.cards?.[0] ?? sender.cards?.[0];
  return (
    <>
      <TransactionCardHeader
        title={
          isTrade
            ? translate('gallery.transactions.multiTrade')
            : getTitleWords(first?.player?.DisplayName ?? '').toUpperCase()
        }
        date={date}
        card={isTrade ? undefined : first?.card}
        sport={first?.player?.Sport}
        type={type}
        subType={data ? translate(getSubTypeKey(TransactionTypes.Offer, data.offer?.PublicOffer)) : ''}
      />
      <Details request={request}>
        <DifferenceCard date={date} sentValues={own.values} receivedValues={other.values} />
        <Exchange sent={<Side {...own} date={date} />} received={<Side {...other} date={date} />} />
      </Details>
    </>
  );
};

/** A purchase, a sale or a trade between managers. */
export const TransactionOfferDetail = ({ route }: ScreenProps<'TransactionOfferDetail'>) => {
  const { offerId = '', type = TransactionTypes.Purchase, userVexaloAddress = '' } = route.params;
  return (
    <TransactionSheet route="TransactionOfferDetail">
      <TransactionOfferDetailsBody offerId={offerId} type={type} userVexaloAddress={userVexaloAddress} />
    </TransactionSheet>
  );
};
