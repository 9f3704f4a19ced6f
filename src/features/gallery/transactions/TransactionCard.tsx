import { StyleSheet } from 'react-native';
import { TransactionTypes } from '@/constants/market';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useTranslate } from '@/hooks/useTranslate';
import { Divider } from '@/kit/themed/Divider';
import { ThemedTouchableOpacity } from '@/kit/themed/ThemedTouchableOpacity';
import type { TransactionRecord } from '@/records/gallery';
import { MAIN_CONTAINER_PADDING, BORDER_RADIUS, SPACING } from '@/theme/sizes';
import { getTransactionType } from '@/utils/transactions';
import { getTransactionSubTypeKey } from './getTransactionSubTypeKey';
import { TransactionCardBody } from './TransactionCardBody';
import { TransactionCardHeader } from './TransactionCardHeader';

export const TRANSACTION_CARD_HEIGHT = 210;

interface TransactionCardProps {
  transaction: TransactionRecord;
  /** Vexalo address of the gallery's manager. */
  address: string;
}

/** A transaction in the list. Tapping it opens its details. */
export const TransactionCard = ({ transaction, address }: TransactionCardProps) => {
  const { id, kind, date, received, sent, isPublicOffer } = transaction;
  const translate = useTranslate();
  const push = useNavigationPush();
  const type = getTransactionType(transaction, address);
  const firstCard = type === TransactionTypes.Trade ? undefined : (received[0] ?? sent[0]);
  const title = firstCard ? (firstCard.player?.DisplayName ?? '') : translate('gallery.transactions.multiTrade');
  const openDetails = () => {
    if (kind === TransactionTypes.Auction) return push('TransactionAuctionDetail', { offerId: id });
    return kind === TransactionTypes.Reward
      ? push('TransactionRewardDetail', { offerId: id, player: firstCard?.player, date })
      : push('TransactionOfferDetail', { offerId: id, type, userVexaloAddress: address });
  };
  return (
    <ThemedTouchableOpacity role="button" onPress={openDetails} style={styles.card}>
      <TransactionCardHeader
        title={title}
        date={date}
        card={firstCard?.card}
        sport={firstCard?.player?.Sport}
        type={type}
        subType={translate(getTransactionSubTypeKey(kind, isPublicOffer))}
      />
      <Divider />
      <TransactionCardBody transaction={transaction} address={address} />
    </ThemedTouchableOpacity>
  );
};

const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    borderRadius: BORDER_RADIUS.medium,
    height: TRANSACTION_CARD_HEIGHT,
    justifyContent: 'space-evenly',
    marginHorizontal: MAIN_CONTAINER_PADDING,
    paddingHorizontal: SPACING.s,
  },
});
