import { StyleSheet, View } from 'react-native';
import { useFormatPrice } from '@/hooks/useFormatPrice';
import { useWrite } from '@/hooks/useWrite';
import { Icon } from '@/kit/icons/Icon';
import { Body } from '@/kit/text/Body';
import { Label } from '@/kit/text/Label';
import { ThemedView } from '@/kit/themed/ThemedView';
import type { CardAndPlayer, TransactionRecord } from '@/records/gallery';
import { useAppSelector } from '@/store/store';
import { selectMainCurrency, selectUserNickname } from '@/store/user/selectors';
import { singleLine, singleLineCropped } from '@/theme/fonts';
import { BORDER_RADIUS, SPACING } from '@/theme/scales';
import { getTransactionSides } from '@/utils/transactions';
import { upperFirst } from '@/utils/upperFirst';
import { TransactionCardPlayer } from './TransactionCardPlayer';

interface TransactionCardBodyProps {
  transaction: TransactionRecord;
  /** Of the gallery's manager. */
  address: string;
}

/** What went each way, and what either party paid. */
export const TransactionCardBody = ({ transaction, address }: TransactionCardBodyProps) => {
  const write = useWrite();
  const formatPrice = useFormatPrice();
  const currency = useAppSelector(selectMainCurrency);
  const nickname = useAppSelector(selectUserNickname);
  const { gives, gets, partner, payer } = getTransactionSides(transaction, address, nickname);
  const price = transaction.price?.[currency];
  const renderCards = (title: 'sent' | 'received', cards: readonly CardAndPlayer[]) => (
    <View style={styles.side}>
      <Body size="small" colorRef="onSurfaceVariant">
        {write(`gallery.transactions.${title}`)}
      </Body>
      <TransactionCardPlayer cards={cards} />
    </View>
  );
  const renderParty = (name: string, hasPaid: boolean) => (
    <ThemedView backgroundColorRef="surfaceContainerLow" style={styles.party}>
      <Body size="small" colorRef="onSurfaceVariant" {...singleLineCropped}>
        {upperFirst(name)}
      </Body>
      <Label size="large" {...singleLine}>
        {formatPrice(hasPaid ? (price ?? 0) : 0, currency)}
      </Label>
    </ThemedView>
  );
  return (
    <View style={styles.body}>
      <View style={styles.cards}>
        {renderCards('sent', gives)}
        <Icon name="SwapHoriz" width={30} />
        {renderCards('received', gets)}
      </View>
      <View style={styles.parties}>
        {renderParty(nickname, payer === 'manager')}
        {renderParty(partner ?? '', payer === 'partner')}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  body: { height: 150, justifyContent: 'space-between', paddingBottom: SPACING.xs, width: '100%' },
  cards: { alignItems: 'center', flexDirection: 'row', height: 95 },
  side: { alignItems: 'center', flex: 1, gap: SPACING.xxs, marginHorizontal: -9 },
  parties: { flexDirection: 'row', gap: SPACING.s, height: 45 },
  party: {
    alignItems: 'center',
    borderRadius: BORDER_RADIUS.small,
    flex: 1,
    justifyContent: 'center',
    paddingHorizontal: SPACING.xs,
  },
});
