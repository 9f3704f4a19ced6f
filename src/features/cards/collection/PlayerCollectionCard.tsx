import { StyleSheet, View } from 'react-native';
import { CardImage } from '@/components/players/CardImage';
import { NoPriceSetTag } from '@/features/cards/owned/NoPriceSetTag';
import { OnSaleTag } from '@/features/cards/owned/OnSaleTag';
import { useGlobalEthToCurrencyFormatter } from '@/hooks/useGlobalEthToCurrencyFormatter';
import { useTimeLeft } from '@/hooks/useTimeLeft';
import { useTranslate } from '@/hooks/useTranslate';
import { displayPriceOrSingleDash } from '@/i18n/displayValues';
import { Icon } from '@/kit/icons/Icon';
import { Body } from '@/kit/text/Body';
import { Label } from '@/kit/text/Label';
import { Divider } from '@/kit/themed/Divider';
import { ThemedTouchableOpacity } from '@/kit/themed/ThemedTouchableOpacity';
import { ThemedView } from '@/kit/themed/ThemedView';
import type { PlayerCollectionCardRecord } from '@/records/gallery';
import {
  resetCardModal,
  setCardModalCardId,
  setCardModalOfferId,
  setCardModalParentModal,
} from '@/store/cards/cardModalSlice';
import { useAppDispatch } from '@/store/store';
import { singleLineCropped } from '@/theme/fonts';
import { CARD_WIDTH_TO_HEIGHT_RATIO } from '@/theme/playerSizes';
import { getScarcityColorRef } from '@/theme/scarcityColors';
import { MAIN_CONTAINER_PADDING, BORDER_RADIUS, SPACING } from '@/theme/sizes';
import { getCardCollectionPoints } from '@/utils/collections';
import { getSerialNumberText } from '@/utils/scarcities';
import { upperFirst } from '@/utils/upperFirst';
import { PlayerCollectionCardScore } from './PlayerCollectionCardScore';
import { PlayerCollectionCardStats } from './PlayerCollectionCardStats';

interface PlayerCollectionCardProps {
  entry: PlayerCollectionCardRecord;
  isOwned: boolean;
  collectionScore: number;
  highestOwnedScore: number;
  playerName: string;
  openCard: () => void;
}

const PICTURE_WIDTH = Math.round(200 / CARD_WIDTH_TO_HEIGHT_RATIO);

/** One of a player's cards, with its points in the collection and its price. */
export const PlayerCollectionCard = ({
  entry: { card, offer, sender, cardCollectionMetadata },
  isOwned,
  collectionScore,
  highestOwnedScore,
  playerName,
  openCard,
}: PlayerCollectionCardProps) => {
  const cardPoints = getCardCollectionPoints(cardCollectionMetadata);
  const translate = useTranslate();
  const dispatch = useAppDispatch();
  const formatEth = useGlobalEthToCurrencyFormatter();
  const timeLeft = useTimeLeft(offer?.EndingAt);
  const colorRef = getScarcityColorRef(card.Scarcity);
  const isOnSale = !!offer?.OfferId;
  const selectCard = () => {
    dispatch(resetCardModal()); // Prevents an offer that was just closed from being shown instead of this card
    dispatch(isOnSale ? setCardModalOfferId(offer.OfferId) : setCardModalCardId(card.TokenId));
    dispatch(setCardModalParentModal('PlayerCollectionCardsModal'));
    openCard();
  };
  const offerTypeLabel = translate(
    `gallery.transactions.subTypes.${offer?.PublicOffer ? 'publicOffer' : 'directOffer'}`,
  );
  return (
    <ThemedTouchableOpacity role="button" onPress={selectCard} style={styles.tile}>
      <View style={styles.row}>
        <Label size="large" {...singleLineCropped} style={styles.name}>
          {playerName}
        </Label>
        <Divider height={SPACING.m} />
        <Body size="small" colorRef={colorRef} style={styles.serialNumber}>
          {`${card.Season ?? ''} · ${getSerialNumberText(card)}`}
        </Body>
        <Icon name="ChevronRight" colorRef="onSurfaceVariant" />
      </View>
      <View style={[styles.row, styles.body]}>
        <ThemedView backgroundColorRef="surfaceContainerLow" borderColorRef="outlineVariant" style={styles.picture}>
          <CardImage uri={card.PictureUrl} width={PICTURE_WIDTH} />
          <Label size="large" colorRef={isOnSale ? colorRef : 'onSurfaceVariant'}>
            {displayPriceOrSingleDash(formatEth(isOnSale ? offer.ReceiveAmountInWei : undefined))}
          </Label>
        </ThemedView>
        <View style={styles.column}>
          <PlayerCollectionCardStats metadata={cardPoints} />
          <PlayerCollectionCardScore
            metadata={cardPoints}
            isOwned={isOwned}
            collectionScore={collectionScore}
            highestOwnedScore={highestOwnedScore}
          />
        </View>
      </View>
      <Divider />
      <View style={styles.row}>
        {isOnSale ? (
          <>
            <OnSaleTag />
            <Body size="small" colorRef="onSurfaceVariant" {...singleLineCropped} style={styles.fill}>
              {[upperFirst(offerTypeLabel), translate('time.by'), sender?.Nickname].join(' ')}
            </Body>
            <Label>{timeLeft}</Label>
          </>
        ) : (
          <NoPriceSetTag />
        )}
      </View>
    </ThemedTouchableOpacity>
  );
};

const styles = StyleSheet.create({
  tile: {
    borderRadius: BORDER_RADIUS.large,
    gap: SPACING.s,
    marginBottom: SPACING.m,
    marginHorizontal: MAIN_CONTAINER_PADDING,
    padding: SPACING.m,
  },
  row: { alignItems: 'center', flexDirection: 'row', gap: SPACING.s },
  name: { flexShrink: 1 },
  serialNumber: { flexGrow: 1 },
  fill: { flex: 1 },
  body: { alignItems: 'stretch', height: 254 },
  picture: {
    alignItems: 'center',
    borderBottomWidth: 1,
    borderRadius: BORDER_RADIUS.small,
    gap: SPACING.m,
    padding: SPACING.xs,
  },
  column: { flex: 1, gap: SPACING.s },
});
