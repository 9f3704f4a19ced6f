import { StyleSheet, View } from 'react-native';
import { useFormatPrice } from '@/hooks/useFormatPrice';
import { useWrite } from '@/hooks/useWrite';
import { Icon } from '@/kit/icons/Icon';
import { Body } from '@/kit/text/Body';
import { Label } from '@/kit/text/Label';
import { ThemedView } from '@/kit/themed/ThemedView';
import { Image } from '@/platform/image';
import type { CardAndPlayer, TransactionRecord } from '@/records/gallery';
import { useAppSelector } from '@/store/store';
import { selectMainCurrency, selectUserNickname } from '@/store/user/selectors';
import { colors } from '@/theme/colors';
import { singleLine, singleLineCropped } from '@/theme/fonts';
import { BORDER_RADIUS, SPACING } from '@/theme/sizes';
import { getTransactionSides } from '@/utils/transactions';
import { upperFirst } from '@/utils/upperFirst';
import { EthPicture } from './EthPicture';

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

const MOST = 3;
const [WIDTH, HEIGHT] = [35, 60];

/** What one side gave: its first cards, or money. The last picture says how many more there are, itself among them. */
const TransactionCardPlayer = ({ cards }: { cards: readonly CardAndPlayer[] }) => {
  if (!cards.length) return <EthPicture width={34} height={59} />;
  return (
    <View style={styles.row}>
      {cards.slice(0, MOST).map(({ card }, index) => (
        <View key={card.TokenId}>
          <Image source={card.PictureUrl} recyclingKey={card.TokenId} contentFit="contain" style={styles.picture} />
          {index === MOST - 1 && cards.length > MOST && (
            <View style={styles.cover}>
              <Label style={styles.more}>{`+${cards.length - MOST + 1}`}</Label>
            </View>
          )}
        </View>
      ))}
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
  row: { flexDirection: 'row', gap: SPACING.s, height: HEIGHT },
  picture: { height: HEIGHT, width: WIDTH },
  cover: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.7)',
    justifyContent: 'center',
  },
  more: { color: colors.white },
});
