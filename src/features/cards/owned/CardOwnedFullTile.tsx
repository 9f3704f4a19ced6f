import { StyleSheet, View } from 'react-native';
import { CardAccessibilityTarget } from '@/components/cards/CardAccessibilityTarget';
import { NextGameWithPickScore } from '@/components/cards/NextGameWithPickScore';
import { PlayerCardSeason } from '@/components/cards/PlayerCardSeason';
import { TransactionPlayerId } from '@/components/cards/TransactionPlayerId';
import { CardImage } from '@/components/players/CardImage';
import { PlayerScoreAverages } from '@/components/players/PlayerScoreAverages';
import { Sports } from '@/constants/sports';
import { useConvertAndFormatPrice } from '@/hooks/useConvertAndFormatPrice';
import { useDisplayableBonus } from '@/hooks/useDisplayableBonus';
import { useTimeLeft } from '@/hooks/useTimeLeft';
import { useTranslate } from '@/hooks/useTranslate';
import { displayPriceOrDashes } from '@/i18n/displayValues';
import { getScarcityNameKey } from '@/i18n/scarcityNames';
import { Body } from '@/kit/text/Body';
import { Label } from '@/kit/text/Label';
import { ThemedTouchableOpacity } from '@/kit/themed/ThemedTouchableOpacity';
import { ThemedView } from '@/kit/themed/ThemedView';
import type { OwnedCardRecord } from '@/records/cards';
import type { PlayerInfoRecord } from '@/records/players';
import { singleLine } from '@/theme/fonts';
import {
  LIVE_TRANSACTION_CARD_FOOTER_HEIGHT,
  LIVE_TRANSACTION_CARD_LEFT_COLUMN_WIDTH,
  LIVE_TRANSACTION_CARD_SECOND_LINE_HEIGHT,
  LIVE_TRANSACTION_CARD_THIRD_LINE_HEIGHT,
  LIVE_TRANSACTION_PADDING,
} from '@/theme/marketSizes';
import { getScarcityColorRef } from '@/theme/scarcityColors';
import { ACTIVE_OPACITIES, BORDER_RADIUS, SPACING } from '@/theme/sizes';
import { getCardIsInSeason, getCardSeasonType } from '@/utils/cards';
import { getPlayerAverages } from '@/utils/playerAverages';
import { CardMarketTag } from './CardMarketTag';
import { CardUsedTag } from './CardUsedTag';
import { OnSaleTag } from './OnSaleTag';
import { PlayerCardPricesBySeason } from './PlayerCardPricesBySeason';

interface CardOwnedFullTileProps {
  cardOwned: OwnedCardRecord;
  playerInfo: PlayerInfoRecord;
  onPress?: () => void;
}

/** One of the user's cards, with its prices and sale status. */
export const CardOwnedFullTile = ({ cardOwned, playerInfo, onPress }: CardOwnedFullTileProps) => {
  const { card, cardTag, inVX5Use, offer } = cardOwned;
  const { player, team, availabilityStatus } = playerInfo;
  const translate = useTranslate();
  const formatPrice = useConvertAndFormatPrice();
  const bonus = useDisplayableBonus(String(card.Power ?? 0));
  const timeLeft = useTimeLeft(offer?.EndingAt);
  const isInSeason = getCardIsInSeason(card);
  const sport = player.Sport || Sports.VexaloFootball;
  const priceProps = { playerId: player.PlayerId, seasonType: getCardSeasonType(card), scarcity: card.Scarcity };
  const price = offer && displayPriceOrDashes(formatPrice(offer.AmountReference, offer.Currency));
  const seasonTypeName = translate(`card.seasonTypeSingular.${isInSeason ? 'inSeason' : 'classic'}`);
  const label = [
    player.DisplayName,
    translate(getScarcityNameKey(card.Scarcity)),
    seasonTypeName,
    card.Season,
    price,
    timeLeft,
  ]
    .filter(Boolean)
    .join(', ');
  return (
    <ThemedTouchableOpacity
      accessible={false}
      disabled={!onPress}
      onPress={onPress}
      activeOpacity={ACTIVE_OPACITIES.light}
      style={styles.tile}
    >
      <View style={styles.body}>
        <CardAccessibilityTarget label={label} onPress={onPress} style={styles.picture}>
          <CardImage uri={card.PictureUrl} width={LIVE_TRANSACTION_CARD_LEFT_COLUMN_WIDTH} />
          <Label colorRef={isInSeason ? getScarcityColorRef(card.Scarcity) : 'onSurfaceVariant'} {...singleLine}>
            {price ?? '-'}
          </Label>
        </CardAccessibilityTarget>
        <View style={styles.lines}>
          <TransactionPlayerId
            playerId={player.PlayerId}
            name={player.DisplayName ?? ''}
            bonus={bonus}
            playerAvailability={availabilityStatus}
            playingStatus={player.PlayingStatus}
            position={player.Position}
            teamImageUrl={team?.PictureUrl}
          />
          <View style={styles.prices}>
            <View style={styles.first}>
              <PlayerCardSeason
                isInSeason={isInSeason}
                scarcity={card.Scarcity}
                seasonOrPrice={String(card.Season ?? '')}
              />
            </View>
            <PlayerCardPricesBySeason {...priceProps} />
          </View>
          <View style={styles.form}>
            <View style={styles.first}>
              <PlayerScoreAverages
                averages={getPlayerAverages(playerInfo)}
                sport={sport}
                displayPercentage={false}
                include40={false}
              />
            </View>
            <NextGameWithPickScore
              playerId={player.PlayerId}
              teamId={player.TeamId}
              nationalTeam={player.NationalTeam}
              sport={sport}
            />
          </View>
        </View>
      </View>
      <ThemedView backgroundColorRef="transparent" borderColorRef="outlineVariant" style={styles.footer}>
        <View style={styles.tags}>
          {offer ? <OnSaleTag /> : <CardMarketTag cardTag={cardTag} {...priceProps} />}
          {inVX5Use && <CardUsedTag />}
        </View>
        {!!offer && <Body size="small">{timeLeft}</Body>}
      </ThemedView>
    </ThemedTouchableOpacity>
  );
};

const styles = StyleSheet.create({
  tile: { borderRadius: BORDER_RADIUS.large },
  body: { flexDirection: 'row', gap: SPACING.s, padding: LIVE_TRANSACTION_PADDING },
  picture: { alignItems: 'center', gap: SPACING.xxs, width: LIVE_TRANSACTION_CARD_LEFT_COLUMN_WIDTH },
  lines: { flex: 1, justifyContent: 'space-between' },
  prices: { flexDirection: 'row', height: LIVE_TRANSACTION_CARD_SECOND_LINE_HEIGHT },
  form: { alignItems: 'flex-start', flexDirection: 'row', height: LIVE_TRANSACTION_CARD_THIRD_LINE_HEIGHT },
  first: { alignItems: 'flex-start', width: LIVE_TRANSACTION_CARD_LEFT_COLUMN_WIDTH },
  footer: {
    alignItems: 'center',
    borderTopWidth: 1,
    flexDirection: 'row',
    height: LIVE_TRANSACTION_CARD_FOOTER_HEIGHT,
    justifyContent: 'space-between',
    paddingHorizontal: LIVE_TRANSACTION_PADDING,
  },
  tags: { flexDirection: 'row', gap: SPACING.xs },
});
