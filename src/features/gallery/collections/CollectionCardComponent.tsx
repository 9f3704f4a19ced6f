import { StyleSheet, View } from 'react-native';
import { CardImage } from '@/components/players/CardImage';
import { Currencies } from '@/constants/currencies';
import { useConvertAndFormatPrice } from '@/hooks/useConvertAndFormatPrice';
import { useMinute } from '@/hooks/useMinute';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useTranslate } from '@/hooks/useTranslate';
import { useWrite } from '@/hooks/useWrite';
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
  CollectionEntryRecord,
  CollectionRecord,
} from '@/records/gallery';
import { useAppSelector } from '@/store/store';
import { selectVexaloSlug } from '@/store/user/selectors';
import { singleLineCropped } from '@/theme/fonts';
import { CARD_WIDTH_TO_HEIGHT_RATIO } from '@/theme/playerSizes';
import { MAIN_CONTAINER_PADDING, BORDER_RADIUS, SPACING } from '@/theme/sizes';
import { getCardPoints, getDaysBeforeBonus } from '@/utils/collections';
import { getSerialText } from '@/utils/scarcities';
import { upperFirst } from '@/utils/upperFirst';
import { COLLECTION_CARD_HEIGHT } from './collectionSizes';

interface CollectionCardComponentProps {
  collectionCard: CollectionEntryRecord;
  collection: CollectionRecord;
  /** The cheapest card of the player that is for sale; null for none, and nothing while nobody knows. */
  ongoingOffer?: { AmountReference?: number; Currency?: Currencies } | null;
}

const PICTURE_WIDTH = 116 / CARD_WIDTH_TO_HEIGHT_RATIO;

/** A player of a collection, by the manager's card of him; without one, it tells what one costs. */
export const CollectionCardComponent = ({
  collectionCard: { placeholderCard, cards },
  collection,
  ongoingOffer,
}: CollectionCardComponentProps) => {
  const write = useWrite();
  const push = useNavigationPush();
  const formatPrice = useConvertAndFormatPrice();
  const managerSlug = useAppSelector(selectVexaloSlug);
  const { team, teamId, totalScore, season, scarcity } = collection;
  const [own] = cards ?? [];
  const card = own?.card ?? placeholderCard;
  const { player } = placeholderCard;
  const name = player?.DisplayName ?? '';
  const words = [getPositionName(card.Position), getDisplayablePlayingStatus(player?.PlayingStatus)];
  const open = () =>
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
    <ThemedTouchableOpacity role="button" disabled={!own && ongoingOffer === null} onPress={open} style={styles.row}>
      <View style={!own && styles.missing}>
        <CardImage uri={card.PictureUrl} width={PICTURE_WIDTH} />
      </View>
      <View style={styles.texts}>
        <Label size="large" colorRef={own ? 'onSurface' : 'onSurfaceVariant'} {...singleLineCropped}>
          {name}
        </Label>
        <View style={styles.line}>
          <TeamImage source={team?.PictureUrl} length={16} />
          <Body size="small" colorRef="onSurfaceVariant" {...singleLineCropped}>
            {words.filter(Boolean).map(upperFirst).join(' · ')}
          </Body>
        </View>
        <Divider style={styles.rule} />
        {own ? (
          <Owned card={card} metadata={getCardPoints(own.cardCollectionMetadata)} />
        ) : (
          <>
            <Body size="small" colorRef="onSurfaceVariant">
              {write('gallery.collections.missingCard')}
              {ongoingOffer && ` · ${write('card.onSale')}`}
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
              ongoingOffer === null && <Body size="small">{write('gallery.collections.noSale')}</Body>
            )}
          </>
        )}
      </View>
    </ThemedTouchableOpacity>
  );
};

/** What the manager's card counts, and when it will count more. */
const Owned = ({ card, metadata }: { card: CollectionCard; metadata: CardCollectionMetadataRecord }) => {
  const translate = useTranslate();
  const days = getDaysBeforeBonus(metadata.heldSince, useMinute());
  return (
    <>
      <View style={styles.line}>
        <DefaultTag neutral label={String(Math.round(metadata.total))} rightIcon="ElectricBolt" />
        {days > 0 && (
          <Body size="small" colorRef="qualityScaleVeryGoodOnSurfaceContainer">
            {`+10 ${translate('utils.in')} ${days} ${translate('time.day', { count: days })}`}
          </Body>
        )}
      </View>
      <Body size="small" colorRef="onSurfaceVariant">
        {`${card.Season ?? ''} · ${getSerialText(card)}`}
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
