import { StyleSheet, View } from 'react-native';
import { CardAccessibilityTarget } from '@/components/cards/CardAccessibilityTarget';
import { PlayerCardSeason } from '@/components/cards/PlayerCardSeason';
import { TransactionPlayerId } from '@/components/cards/TransactionPlayerId';
import { CardImage } from '@/components/players/CardImage';
import { PlayerCardClassicPrices } from '@/components/players/PlayerCardClassicPrices';
import { CardSeasonTypes } from '@/constants/cards';
import { TransactionTypes } from '@/constants/market';
import { useFormatPrice } from '@/hooks/useFormatPrice';
import { useGetDisplayableBonus } from '@/hooks/useGetDisplayableBonus';
import { useGlobalEthToCurrencyFormatter } from '@/hooks/useGlobalEthToCurrencyFormatter';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useT } from '@/hooks/useT';
import { useTimeLeft } from '@/hooks/useTimeLeft';
import { useTranslate } from '@/hooks/useTranslate';
import { displayPriceOrDashes } from '@/i18n/displayValues';
import { getScarcityNameKey } from '@/i18n/scarcityNames';
import { isTextKey } from '@/i18n/translate';
import { DefaultTag } from '@/kit/buttons/DefaultTag';
import { Icon } from '@/kit/icons/Icon';
import { Label } from '@/kit/text/Label';
import { Divider } from '@/kit/themed/Divider';
import { ThemedTouchableOpacity } from '@/kit/themed/ThemedTouchableOpacity';
import type { LiveMarketTransactionRecord } from '@/records/playerPage';
import type { PlayerInfoRecord } from '@/records/players';
import { selectPlayerStatsSport, selectSafeMarketCurrencies } from '@/store/playerPage/selectors';
import { useAppSelector } from '@/store/store';
import { singleLine, singleLineCropped } from '@/theme/fonts';
import { LIVE_TRANSACTION_CARD_SECOND_LINE_HEIGHT } from '@/theme/marketSizes';
import { getScarcityColorRef } from '@/theme/scarcityColors';
import { SMALL_ICON_WIDTH, MAIN_CONTAINER_PADDING, BORDER_RADIUS, SPACING } from '@/theme/sizes';
import { getTransactionPrice } from '@/utils/playerPage';
import { getSerialNumberText } from '@/utils/scarcities';
import { upperFirst } from '@/utils/upperFirst';

const CARD_WIDTH = 90;

interface TransactionCardProps {
  transaction: LiveMarketTransactionRecord;
  playerInfo?: PlayerInfoRecord;
  /** Key of the player page's route. Prices are shown in that page's currency. */
  routeId: string;
}

/** The type of sale, with the seller's name for direct offers. */
const SaleTypeLabel = ({ item_type, sender }: LiveMarketTransactionRecord) => {
  const t = useT();
  const isOffer = item_type === TransactionTypes.Offer;
  const saleType = isOffer ? 'directOffer' : item_type === TransactionTypes.Auction ? 'auction' : 'instantBuy';
  const text = t(`playerPage.liveMarketTab.${saleType}`);
  return (
    <View style={styles.seller}>
      <Label size="small" colorRef="onSurfaceVariant" style={styles.sellerName} {...singleLineCropped}>
        {isOffer ? `${text} ${sender?.Nickname ?? ''}` : text}
      </Label>
      {!isOffer && <Icon name="Verified" colorRef="vexaloBrand" width={SMALL_ICON_WIDTH} />}
    </View>
  );
};

/** The card's bonus, serial number and special edition. */
const Details = ({ transaction, routeId }: Pick<TransactionCardProps, 'transaction' | 'routeId'>) => {
  const translate = useTranslate();
  const getBonus = useGetDisplayableBonus();
  const sport = useAppSelector((state) => selectPlayerStatsSport(state, routeId));
  const { card, adjustedPowerAfterBuy } = transaction;
  const edition = card.CardEdition === 'classic' ? '' : (card.CardEdition ?? '');
  const editionKey = `card.edition.${edition}`;
  const editionName = isTextKey(editionKey) ? translate(editionKey) : edition;
  const renderColumn = (title: string, value: string, hasStar = false) => (
    <View collapsable={false} style={styles.column}>
      <View style={styles.title}>
        {hasStar && <Icon name="Star" width={14} colorRef="onSurfaceVariant" />}
        <Label size="small" colorRef="onSurfaceVariant" {...singleLineCropped}>
          {upperFirst(title)}
        </Label>
      </View>
      <Label {...singleLine}>{value}</Label>
    </View>
  );
  return (
    <View style={styles.details}>
      {renderColumn(translate('card.expShort'), getBonus(String(adjustedPowerAfterBuy?.Power ?? '')))}
      <Divider height="50%" />
      {renderColumn(translate('card.serialNumber'), getSerialNumberText(card, sport))}
      <Divider height="50%" />
      {renderColumn(translate('card.special'), upperFirst(editionName) || '-', !!edition)}
    </View>
  );
};

/** One of the player's cards on sale, with its price and the time left. */
export const TransactionCard = ({ transaction, playerInfo, routeId }: TransactionCardProps) => {
  const t = useT();
  const push = useNavigationPush();
  const formatPrice = useFormatPrice();
  const formatEth = useGlobalEthToCurrencyFormatter();
  const getBonus = useGetDisplayableBonus();
  const [currency] = useAppSelector((state) => selectSafeMarketCurrencies(state, routeId));
  const { card, item_id, item_type, ending_date, currenciesAccepted } = transaction;
  const timeLeft = useTimeLeft(ending_date);
  const recentAverage = transaction.real_time_player_average_split;
  const { player, team, availabilityStatus } = playerInfo ?? {};
  const playerName = player?.DisplayName ?? '';

  const amount = getTransactionPrice(transaction, currency);
  const isTrade = !amount && item_type !== TransactionTypes.Auction;
  const price = isTrade ? t('market.trade') : displayPriceOrDashes(formatPrice(amount, currency));
  const openCard = () => {
    const id = String(item_id);
    if (item_type === TransactionTypes.Auction) push('Card', { auctionId: id });
    if (item_type === TransactionTypes.Offer) push('Card', { offerId: id });
    if (item_type === TransactionTypes.InstantBuy) push('Card', { instantBuyId: id });
  };
  return (
    <ThemedTouchableOpacity accessible={false} onPress={openCard} style={styles.card}>
      <View style={styles.top}>
        <CardAccessibilityTarget
          label={[playerName, t(getScarcityNameKey(card.Scarcity)), price, timeLeft].filter(Boolean).join(', ')}
          onPress={openCard}
          style={styles.picture}
        >
          <CardImage uri={card.PictureUrl} width={CARD_WIDTH} />
          <Label size="large" colorRef={getScarcityColorRef(card.Scarcity)} {...singleLine}>
            {price}
          </Label>
        </CardAccessibilityTarget>
        <View style={styles.lines}>
          <TransactionPlayerId
            playerId={card.PlayerId ?? ''}
            name={playerName}
            bonus={getBonus(String(card.Power ?? ''))}
            playerAvailability={availabilityStatus}
            playingStatus={player?.PlayingStatus}
            position={card.Position}
            teamImageUrl={team?.PictureUrl}
            auctionId={String(item_id)} // shows the price alert button for every type of sale
          />
          <View style={styles.prices}>
            <View style={styles.season}>
              <PlayerCardSeason
                isInSeason={recentAverage?.Split === CardSeasonTypes.InSeason}
                scarcity={card.Scarcity}
                seasonOrPrice={String(card.Season ?? '')}
              />
            </View>
            <PlayerCardClassicPrices
              average={formatEth(recentAverage?.Average, currency)}
              floorPrice={formatEth(transaction.best_market_price_split?.Price, currency)}
              valuationOrigin={recentAverage?.ValuationOrigin}
            />
          </View>
          <Details transaction={transaction} routeId={routeId} />
        </View>
      </View>
      <Divider />
      <View style={styles.footer}>
        {item_type === TransactionTypes.Offer && !!currenciesAccepted && (
          <DefaultTag icon="Wallet" label={currenciesAccepted} />
        )}
        <SaleTypeLabel {...transaction} />
        <Label size="small">{timeLeft}</Label>
      </View>
    </ThemedTouchableOpacity>
  );
};

const styles = StyleSheet.create({
  card: {
    borderRadius: BORDER_RADIUS.large,
    gap: SPACING.s,
    marginHorizontal: MAIN_CONTAINER_PADDING,
    padding: SPACING.m,
  },
  top: { flexDirection: 'row', gap: SPACING.s },
  picture: { alignItems: 'center', gap: SPACING.xxs, width: CARD_WIDTH },
  lines: { flex: 1, justifyContent: 'space-between' },
  prices: { flexDirection: 'row', height: LIVE_TRANSACTION_CARD_SECOND_LINE_HEIGHT },
  season: { width: CARD_WIDTH },
  details: { alignItems: 'center', flexDirection: 'row', height: 65 },
  column: { alignItems: 'center', flex: 1, gap: SPACING.xs, paddingHorizontal: SPACING.xxxs },
  title: { alignItems: 'center', flexDirection: 'row', gap: SPACING.xxxs },
  footer: { alignItems: 'center', flexDirection: 'row', gap: SPACING.xs },
  seller: { alignItems: 'center', flex: 1, flexDirection: 'row', gap: SPACING.xxs },
  sellerName: { flexShrink: 1 },
});
