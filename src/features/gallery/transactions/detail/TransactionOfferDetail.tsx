import { TransactionTypes } from '@/constants/market';
import { useTranslate } from '@/hooks/useTranslate';
import type { ScreenProps } from '@/navigation/routeParameters';
import type { DealerRecord, OfferedCardRecord, OfferValueRecord } from '@/records/cards';
import { useGetOfferDetailsQuery } from '@/store/cards/marketPageApi';
import { getSearchWords } from '@/utils/foldAccents';
import { getSubTypeKey } from '../getSubTypeKey';
import { TransactionCardHeader } from '../TransactionCardHeader';
import { DifferenceCard } from './DifferenceCard';
import { ETHCard } from './ETHCard';
import { Exchange } from './Exchange';
import { PlayerCard } from './PlayerCard';
import { TransactionSheet } from './TransactionSheet';
import { ValuationCard } from './ValuationCard';

interface SideProps {
  manager?: DealerRecord;
  cards?: OfferedCardRecord[];
  values?: OfferValueRecord;
  date?: string | null;
}

/** What one manager gave. */
const Side = ({ manager, cards, values, date }: SideProps) => (
  <>
    {cards?.map(({ card, player }) => (
      <PlayerCard key={card.TokenId} card={card} player={player} />
    ))}
    <ETHCard name={manager?.Nickname} values={values} />
    {cards && <ValuationCard values={values} date={date} />}
  </>
);

/** A purchase, a sale or a trade between managers. */
export const TransactionOfferDetail = ({ route }: ScreenProps<'TransactionOfferDetail'>) => {
  const { offerId = '', type = TransactionTypes.Purchase, userVexaloAddress } = route.params;
  const translate = useTranslate();
  const request = useGetOfferDetailsQuery({ offerId }, { skip: !offerId });
  const { data } = request;
  const date = data?.offer.AcceptationDate;
  const sender = {
    manager: data?.manager_sending,
    cards: data?.players_sent,
    values: data?.sent_value,
  };
  const receiver = {
    manager: data?.manager_receiving,
    cards: data?.players_received,
    values: data?.received_value,
  };
  const isSender = !!data && sender.manager?.VexaloAddress === userVexaloAddress;
  const [own, other] = isSender ? [sender, receiver] : [receiver, sender];

  const isTrade = type === TransactionTypes.Trade;
  const first = receiver.cards?.[0] ?? sender.cards?.[0];
  return (
    <TransactionSheet route="TransactionOfferDetail" request={request}>
      <TransactionCardHeader
        title={
          isTrade
            ? translate('gallery.transactions.multiTrade')
            : getSearchWords(first?.player?.DisplayName ?? '').toUpperCase()
        }
        date={date}
        card={isTrade ? undefined : first?.card}
        sport={first?.player?.Sport}
        type={type}
        subType={translate(getSubTypeKey(TransactionTypes.Offer, data?.offer.PublicOffer))}
      />
      <DifferenceCard date={date} sent={own.values} received={other.values} />
      <Exchange sent={<Side {...own} date={date} />} received={<Side {...other} date={date} />} />
    </TransactionSheet>
  );
};
