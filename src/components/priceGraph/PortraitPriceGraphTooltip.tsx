import { StyleSheet, View } from 'react-native';
import { CardImage } from '@/components/players/CardImage';
import type { Sports } from '@/constants/sports';
import { fullDateLocalized } from '@/constants/time';
import { useGetLocalizedDate } from '@/hooks/useGetLocalizedDate';
import { useT } from '@/hooks/useT';
import { useTranslate } from '@/hooks/useTranslate';
import { Icon } from '@/kit/icons/Icon';
import { ClubImage } from '@/kit/images/ClubImage';
import { Body } from '@/kit/text/Body';
import { Label } from '@/kit/text/Label';
import { Divider } from '@/kit/themed/Divider';
import { ThemedView } from '@/kit/themed/ThemedView';
import type { PriceGraphPointRecord } from '@/records/priceGraph';
import { singleLine, singleLineCropped } from '@/theme/fonts';
import {
  CARD_WIDTH_FOR_PRICE_GRAPH_TOOLTIP_PORTRAIT,
  PORTRAIT_PRICE_GRAPH_TOOLTIP_ITEM_HEIGHT,
  PORTRAIT_PRICE_GRAPH_TOOLTIP_ITEM_WIDTH,
} from '@/theme/priceGraphSizes';
import { getScarcityColorRef } from '@/theme/scarcityColors';
import { SMALL_ICON_WIDTH, MAIN_CONTAINER_PADDING, BORDER_RADIUS, SPACING } from '@/theme/sizes';
import { capitalize } from '@/utils/texts';
import { getCardSupply, getTransactionName } from './transactionTexts';

export interface PriceGraphTooltipProps {
  item: PriceGraphPointRecord;
  sport: Sports;
  playerName?: string;
}

/** The seller name of new cards, which the platform sells itself. */
export const PLATFORM_NAME = 'Vexalo';

/** The details of a transaction, shown below the price graph. */
export const PortraitPriceGraphTooltip = ({ item: { tooltipData }, sport, playerName }: PriceGraphTooltipProps) => {
  const translate = useTranslate();
  const t = useT();
  const formatDate = useGetLocalizedDate();
  const { was_new_season: isInSeason = false, sellerName, scarcity, cardSerialNumber } = tooltipData;
  const supply = getCardSupply(tooltipData, sport);
  return (
    <ThemedView collapsable={false} style={styles.card}>
      <View style={styles.buyer}>
        <ClubImage uri={tooltipData.buyerPictureUrl} />
        <Body size="small" colorRef="onSurfaceVariant" style={styles.grow} {...singleLineCropped}>
          {tooltipData.buyerName}
        </Body>
        <Label size="large">{`${translate('playerPage.for')} ${tooltipData.currencySymbol}${tooltipData.price}`}</Label>
      </View>
      <Divider />
      <View style={styles.sale}>
        <View style={styles.picture}>
          <CardImage uri={tooltipData.cardPictureUrl} width={CARD_WIDTH_FOR_PRICE_GRAPH_TOOLTIP_PORTRAIT} />
        </View>
        <View style={styles.details}>
          <ThemedView backgroundColorRef="surfaceContainerLow" style={styles.box}>
            <Label {...singleLineCropped}>{playerName}</Label>
            <View style={styles.row}>
              <Body size="small" colorRef={isInSeason ? getScarcityColorRef(scarcity) : 'onSurface'}>
                {t(`card.seasonTypeSingular.${isInSeason ? 'inSeason' : 'classic'}`)}
              </Body>
              <Divider height={SPACING.m} />
              <Body size="small">{`${cardSerialNumber ?? ''}${supply ? `/${supply}` : ''}`}</Body>
            </View>
            <Divider />
            <View style={styles.ends}>
              <Body size="small" colorRef="onSurfaceVariant" style={styles.shrink} {...singleLine}>
                {capitalize(getTransactionName(tooltipData.type))}
              </Body>
              <Body size="small" colorRef="onSurfaceVariant" style={styles.shrink} {...singleLine}>
                {formatDate(tooltipData.date, fullDateLocalized)}
              </Body>
            </View>
          </ThemedView>
          <View style={styles.row}>
            {!!tooltipData.sellerPictureUrl && <ClubImage uri={tooltipData.sellerPictureUrl} />}
            {!!sellerName && (
              <Body size="small" colorRef="onSurfaceVariant" style={styles.shrink}>
                {`${t('playerPage.from')} ${sellerName}`}
              </Body>
            )}
            {sellerName === PLATFORM_NAME && <Icon name="Verified" colorRef="vexaloBrand" width={SMALL_ICON_WIDTH} />}
          </View>
        </View>
      </View>
    </ThemedView>
  );
};

const styles = StyleSheet.create({
  card: {
    borderRadius: BORDER_RADIUS.large,
    height: PORTRAIT_PRICE_GRAPH_TOOLTIP_ITEM_HEIGHT,
    width: PORTRAIT_PRICE_GRAPH_TOOLTIP_ITEM_WIDTH,
  },
  buyer: { alignItems: 'center', flexDirection: 'row', gap: SPACING.s, padding: SPACING.m },
  grow: { flex: 1 },
  sale: { flex: 1, flexDirection: 'row', paddingVertical: SPACING.m },
  picture: {
    alignItems: 'center',
    minWidth: CARD_WIDTH_FOR_PRICE_GRAPH_TOOLTIP_PORTRAIT + 2 * MAIN_CONTAINER_PADDING,
    paddingVertical: SPACING.xxxs,
  },
  details: { flex: 1, justifyContent: 'space-between', paddingRight: MAIN_CONTAINER_PADDING },
  box: { borderRadius: BORDER_RADIUS.medium, gap: SPACING.s, paddingHorizontal: SPACING.m, paddingVertical: SPACING.s },
  row: { alignItems: 'center', flexDirection: 'row', gap: SPACING.s },
  ends: { flexDirection: 'row', gap: SPACING.xxs, justifyContent: 'space-between' },
  shrink: { flexShrink: 1 },
});
