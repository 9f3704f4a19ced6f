import { StyleSheet, View } from 'react-native';
import { CardImage } from '@/components/players/CardImage';
import { Currencies } from '@/constants/currencies';
import { useConvertAndFormatPrice } from '@/hooks/useConvertAndFormatPrice';
import { useCurrentMinute } from '@/hooks/useCurrentMinute';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useT } from '@/hooks/useT';
import { useTranslate } from '@/hooks/useTranslate';
import { getDisplayablePlayingStatus } from '@/i18n/playingStatusOptions';
import { getPositionName } from '@/i18n/positionNames';
import { DefaultTag } from '@/kit/buttons/DefaultTag';
import { TeamImage } from '@/kit/images/TeamImage';
import { Body } from '@/kit/text/Body';
import { Label } from '@/kit/text/Label';
import { Divider } from '@/kit/themed/Divider';
import { ThemedTouchableOpacity } from '@/kit/themed/ThemedTouchableOpacity';
import type {
  CardCollectionMetadataRecord,
  CollectionCard,
  CollectionPlayerRecord,
  CollectionRecord,
} from '@/records/gallery';
import { useAppSelector } from '@/store/store';
import { selectVexaloSlug } from '@/store/user/selectors';
import { singleLineCropped } from '@/theme/fonts';
import { CARD_WIDTH_TO_HEIGHT_RATIO } from '@/theme/playerSizes';
import { MAIN_CONTAINER_PADDING, BORDER_RADIUS, SPACING } from '@/theme/sizes';
import { getCardCollectionPoints, getDaysUntilBonus } from '@/utils/collections';
import { getSerialNumberText } from '@/utils/scarcities';
import { upperFirst } from '@/utils/upperFirst';
import { COLLECTION_CARD_HEIGHT } from './collectionSizes';

interface CollectionCardComponentProps {
  collectionCard: CollectionPlayerRecord;
  collection: CollectionRecord;
  /** The player's cheapest card for sale. `null` if there is none, `undefined` until the offers have loaded. */
  ongoingOffer?: { AmountReference?: number; Currency?: Currencies } | null;
}

const PICTURE_WIDTH = 116 / CARD_WIDTH_TO_HEIGHT_RATIO;

/** A player of a collection, with the user's card or the price of the cheapest card for sale. */
export const CollectionCardComponent = ({
  collectionCard: { placeholderCard, cards },
  collection,
  ongoingOffer,
}: CollectionCardComponentProps) => {
  const t = useT();
  const push = useNavigationPush();
  const formatPrice = useConvertAndFormatPrice();
  const managerSlug = useAppSelector(selectVexaloSlug);
  const { team, teamId, totalScore, season, scarcity } = collection;
  const [ownedCard] = cards ?? [];
  const card = ownedCard?.card ?? placeholderCard;
  const { player } = placeholderCard;
  const name = player?.DisplayName ?? '';
  const details = [getPositionName(card.Position), getDisplayablePlayingStatus(player?.PlayingStatus)];
  const openPlayerCards = () =>
    push('PlayerCollectionCardsModal', {
      collectionScore: totalScore,
      managerSlug,
      playerId: card.PlayerId,
      playerName: name,
      scarcity,
      season: String(season),
      teamId,
      teamName: team?.DisplayName,
    });
  return (
    <ThemedTouchableOpacity
      role="button"
      disabled={!ownedCard && ongoingOffer === null}
      onPress={openPlayerCards}
      style={styles.row}
    >
      <View style={!ownedCard && styles.missing}>
        <CardImage uri={card.PictureUrl} width={PICTURE_WIDTH} />
      </View>
      <View style={styles.texts}>
        <Label size="large" colorRef={ownedCard ? 'onSurface' : 'onSurfaceVariant'} {...singleLineCropped}>
          {name}
        </Label>
        <View style={styles.line}>
          <TeamImage source={team?.PictureUrl} length={16} />
          <Body size="small" colorRef="onSurfaceVariant" {...singleLineCropped}>
            {details.filter(Boolean).map(upperFirst).join(' · ')}
          </Body>
        </View>
        <Divider style={styles.rule} />
        {ownedCard ? (
          <Owned card={card} metadata={getCardCollectionPoints(ownedCard.cardCollectionMetadata)} />
        ) : (
          <>
            <Body size="small" colorRef="onSurfaceVariant">
              {t('gallery.collections.missingCard')}
              {ongoingOffer && ` · ${t('card.onSale')}`}
            </Body>
            {ongoingOffer ? (
              <View style={styles.line}>
                <DefaultTag
                  graphicBackgroundColorRef="vexaloBrand"
                  graphicColorRef="surfaceContainer"
                  label={formatPrice(ongoingOffer.AmountReference ?? 0, ongoingOffer.Currency ?? Currencies.eth)}
                />
              </View>
            ) : (
              ongoingOffer === null && <Body size="small">{t('gallery.collections.noSale')}</Body>
            )}
          </>
        )}
      </View>
    </ThemedTouchableOpacity>
  );
};

/** Points that the user's card adds to the collection, and the number of days until its holding bonus. */
const Owned = ({ card, metadata }: { card: CollectionCard; metadata: CardCollectionMetadataRecord }) => {
  const translate = useTranslate();
  const daysUntilBonus = getDaysUntilBonus(metadata.heldSince, useCurrentMinute());
  return (
    <>
      <View style={styles.line}>
        <DefaultTag
          neutral
          label={String(Math.round(metadata.total))}
          rightIcon="ElectricBolt"
          rightIconColorRef="qualityScaleAverageBadQualityContainerBrightFixed"
        />
        {daysUntilBonus > 0 && (
          <Body size="small" colorRef="qualityScaleVeryGoodOnSurfaceContainer">
            {`+10 ${translate('utils.in')} ${daysUntilBonus} ${translate('time.day', { count: daysUntilBonus })}`}
          </Body>
        )}
      </View>
      <Body size="small" colorRef="onSurfaceVariant">
        {`${card.Season ?? ''} · ${getSerialNumberText(card)}`}
      </Body>
    </>
  );
};

const styles = StyleSheet.create({
  row: {
    alignItems: 'center',
    borderRadius: BORDER_RADIUS.medium,
    flexDirection: 'row',
    gap: SPACING.m,
    height: COLLECTION_CARD_HEIGHT,
    marginHorizontal: MAIN_CONTAINER_PADDING,
    padding: SPACING.m,
  },
  missing: { opacity: 0.6 },
  texts: { flex: 1, gap: SPACING.xs },
  line: { alignItems: 'center', flexDirection: 'row', gap: SPACING.xs },
  rule: { width: 168 },
});
