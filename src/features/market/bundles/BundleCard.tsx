import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { CardImage } from '@/components/players/CardImage';
import { TransactionCardRemainingTime } from '@/features/market/TransactionCardRemainingTime';
import { useGlobalEthToCurrencyFormatter } from '@/hooks/useGlobalEthToCurrencyFormatter';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useT } from '@/hooks/useT';
import { useTimeLeft } from '@/hooks/useTimeLeft';
import { useTranslate } from '@/hooks/useTranslate';
import { displayPriceOrDashes } from '@/i18n/displayValues';
import { isTextKey, type TextKey } from '@/i18n/translate';
import { TeamImage } from '@/kit/images/TeamImage';
import { XSEmptyState } from '@/kit/lists/XSEmptyState';
import { Label } from '@/kit/text/Label';
import { Title } from '@/kit/text/Title';
import { Divider } from '@/kit/themed/Divider';
import { ThemedTouchableOpacity } from '@/kit/themed/ThemedTouchableOpacity';
import { ThemedView } from '@/kit/themed/ThemedView';
import type { BundleCardRecord, BundleRecord } from '@/records/market';
import { singleLine, singleLineCropped } from '@/theme/fonts';
import { CARD_WIDTH_FOR_BUNDLE } from '@/theme/playerSizes';
import { WIDTH_WITH_PADDING, BORDER_RADIUS, SPACING } from '@/theme/sizes';
import { getTotalBundleValue } from '@/utils/bundles';

interface BundleCardDetailsProps {
  // Formatted prices
  price: string;
  floor: string;
  average: string;
  endingAt: string;
}

const BundleCardDetails = ({ price, floor, average, endingAt }: BundleCardDetailsProps) => {
  const t = useT();
  const renderStat = (title: TextKey, value: ReactNode) => (
    <>
      <Label size="small" colorRef="onSurfaceVariant" {...singleLineCropped}>
        {t(title)}
      </Label>
      {value}
    </>
  );
  return (
    <View style={styles.figures}>
      <ThemedView backgroundColorRef="surfaceContainerHigh" style={styles.price}>
        <Label size="large">{price}</Label>
      </ThemedView>
      <View style={styles.floor}>{renderStat('market.cumulativeFloor', <Label size="large">{floor}</Label>)}</View>
      <View style={styles.average}>
        {renderStat('market.cumulativeRecentAverage', <Label size="large">{average}</Label>)}
      </View>
      <View style={styles.time}>
        {renderStat(
          'market.timeLeft',
          <TransactionCardRemainingTime size="large" endingDate={endingAt} style={styles.countdown} />,
        )}
      </View>
    </View>
  );
};

const BundlePlayerCard = ({ item, width }: { item: BundleCardRecord; width: number }) => {
  const t = useT();
  const formatEth = useGlobalEthToCurrencyFormatter();
  const { card, rolling_average_30: averagePrice, valuation_origin: origin } = item;
  const originKey = `market.valuationsOrigin.${origin}`;
  return (
    <View style={[styles.card, { width }]}>
      <CardImage uri={card.PictureUrl} width={width} />
      <Label size="small" colorRef="onSurfaceVariant" {...singleLine}>
        {isTextKey(originKey) ? t(originKey) : '---'}
      </Label>
      <Label size="small" {...singleLine}>
        {displayPriceOrDashes(formatEth(averagePrice))}
      </Label>
    </View>
  );
};

const CARD_ROW_WIDTH = WIDTH_WITH_PADDING - 2 * SPACING.s;
/** Rows with at least this many cards are spread from edge to edge. */
const MIN_CARDS_IN_FULL_ROW = 5;

/** A bundle for sale, which consists of several cards. */
export const BundleCard = ({ bundle: { auction, cards, team } }: { bundle: BundleRecord }) => {
  const push = useNavigationPush();
  const translate = useTranslate();
  const t = useT();
  const formatEth = useGlobalEthToCurrencyFormatter();
  const formatTotalPrice = (values: number[]) => {
    const total = getTotalBundleValue(values);
    return total > 0 ? formatEth(total) : '---';
  };
  const price = displayPriceOrDashes(formatEth(auction.CurrentPrice));
  const floorPrice = formatTotalPrice(cards.map((card) => card.market_price));
  const labelParts = [
    team?.DisplayName,
    price,
    useTimeLeft(auction.EndingAt),
    `${translate('market.cumulativeFloor')} ${floorPrice}`,
  ];
  // More than five cards need smaller images.
  const cardWidth = Math.min(CARD_WIDTH_FOR_BUNDLE, CARD_ROW_WIDTH / cards.length - SPACING.xxxs);
  const isPictureMissing = cards.some(({ card }) => card.PictureUrl === '');
  return (
    <ThemedTouchableOpacity
      role="button"
      aria-label={labelParts.filter(Boolean).join(', ')}
      onPress={() => push('BundleDetails', { bundleId: auction.AuctionId })}
      style={styles.tile}
    >
      <View style={styles.team}>
        <TeamImage source={team?.PictureUrl} />
        <Title size="small" {...singleLineCropped} style={styles.name}>
          {team?.DisplayName}
        </Title>
      </View>
      <BundleCardDetails
        price={price}
        floor={floorPrice}
        average={formatTotalPrice(cards.map((card) => card.rolling_average_30))}
        endingAt={auction.EndingAt}
      />
      <Divider />
      {isPictureMissing ? (
        <View style={styles.noCards}>
          <XSEmptyState text={t('market.cantLoadBundles')} />
        </View>
      ) : (
        <View style={[styles.cards, cards.length >= MIN_CARDS_IN_FULL_ROW && styles.fullRow]}>
          {cards.map((item) => (
            <BundlePlayerCard key={item.card.TokenId} item={item} width={cardWidth} />
          ))}
        </View>
      )}
    </ThemedTouchableOpacity>
  );
};

const styles = StyleSheet.create({
  tile: {
    alignSelf: 'center',
    borderRadius: BORDER_RADIUS.large,
    gap: SPACING.s,
    padding: SPACING.s,
    width: WIDTH_WITH_PADDING,
  },
  team: { alignItems: 'center', flexDirection: 'row', gap: SPACING.s },
  name: { flex: 1 },
  figures: { alignItems: 'center', flexDirection: 'row', gap: SPACING.s, height: SPACING.xxxl },
  price: { borderRadius: BORDER_RADIUS.small, padding: SPACING.xs },
  floor: { flexShrink: 1 },
  average: { flex: 1 },
  time: { alignItems: 'flex-end' },
  countdown: { textAlign: 'right' },
  noCards: { height: 100, justifyContent: 'center' },
  cards: { flexDirection: 'row', justifyContent: 'space-evenly' },
  fullRow: { justifyContent: 'space-between' },
  card: { alignItems: 'center', gap: SPACING.xxxs, justifyContent: 'space-between' },
});
