import { StyleSheet, View } from 'react-native';
import { useFormatPrice } from '@/hooks/useFormatPrice';
import { useT } from '@/hooks/useT';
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
  /** Vexalo address of the gallery's manager. */
  address: string;
}

/** The cards that changed hands, and the amount that each party paid. */
export const TransactionCardBody = ({ transaction, address }: TransactionCardBodyProps) => {
  const t = useT();
  const formatPrice = useFormatPrice();
  const currency = useAppSelector(selectMainCurrency);
  const nickname = useAppSelector(selectUserNickname);
  const { sentCards, receivedCards, partner, payer } = getTransactionSides(transaction, address, nickname);
  const price = transaction.price?.[currency];
  const renderCards = (direction: 'sent' | 'received', cards: readonly CardAndPlayer[]) => (
    <View style={styles.side}>
      <Body size="small" colorRef="onSurfaceVariant">
        {t(`gallery.transactions.${direction}`)}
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
        {renderCards('sent', sentCards)}
        <Icon name="SwapHoriz" width={30} />
        {renderCards('received', receivedCards)}
      </View>
      <View style={styles.parties}>
        {renderParty(nickname, payer === 'manager')}
        {renderParty(partner ?? '', payer === 'partner')}
      </View>
    </View>
  );
};

const MAX_PICTURE_COUNT = 3;
const [PICTURE_WIDTH, PICTURE_HEIGHT] = [35, 60];

/**
 * Pictures of the first cards that one side gave, or an Ethereum picture if it gave no cards. If there are more cards
 * than fit, the last picture shows the number of remaining cards, including its own.
 */
const TransactionCardPlayer = ({ cards }: { cards: readonly CardAndPlayer[] }) => {
  if (!cards.length) return <EthPicture width={34} height={59} />;
  return (
    <View style={styles.row}>
      {cards.slice(0, MAX_PICTURE_COUNT).map(({ card }, index) => (
        <View key={card.TokenId}>
          <Image source={card.PictureUrl} recyclingKey={card.TokenId} contentFit="contain" style={styles.picture} />
          {index === MAX_PICTURE_COUNT - 1 && cards.length > MAX_PICTURE_COUNT && (
            <View style={styles.cover}>
              <Label style={styles.more}>{`+${cards.length - MAX_PICTURE_COUNT + 1}`}</Label>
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
  row: { flexDirection: 'row', gap: SPACING.s, height: PICTURE_HEIGHT },
  picture: { height: PICTURE_HEIGHT, width: PICTURE_WIDTH },
  cover: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.7)',
    justifyContent: 'center',
  },
  more: { color: colors.white },
});
