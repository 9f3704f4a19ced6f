import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { CardImage } from '@/components/players/CardImage';
import { Currencies } from '@/constants/currencies';
import { RestrictedTransactionTypes } from '@/constants/market';
import { fullDateLocalized } from '@/constants/time';
import { useFormatPrice } from '@/hooks/useFormatPrice';
import { useGetLocalizedDate } from '@/hooks/useGetLocalizedDate';
import { useT } from '@/hooks/useT';
import { DefaultTag } from '@/kit/buttons/DefaultTag';
import { Icon } from '@/kit/icons/Icon';
import { Body } from '@/kit/text/Body';
import { Label } from '@/kit/text/Label';
import { Title } from '@/kit/text/Title';
import { singleLine } from '@/theme/fonts';
import {
  CARD_WIDTH_FOR_PRICE_GRAPH_TOOLTIP_LANDSCAPE,
  LANDSCAPE_PRICE_GRAPH_TOOLTIP_HEIGHT,
  LANDSCAPE_PRICE_GRAPH_TOOLTIP_ITEM_WIDTH,
} from '@/theme/priceGraphSizes';
import { SMALL_ICON_WIDTH, isSmallDevice, isVerySmallDevice, SPACING } from '@/theme/sizes';
import { capitalize, ellipsizeAt } from '@/utils/texts';
import { PLATFORM_NAME, type PriceGraphTooltipProps } from './PortraitPriceGraphTooltip';
import { getCurrencyFromSymbol, getCardSupply, getTransactionName } from './transactionTexts';

const ELLIPSIZE_NAME_LIMIT = isSmallDevice ? 14 : 16;

const Manager = ({ role, children }: { role: 'buyer' | 'seller'; children: ReactNode }) => {
  const t = useT();
  return (
    <View style={styles.manager}>
      <View style={styles.role}>
        <DefaultTag neutral label={t(`market.${role}`)} />
      </View>
      {children}
    </View>
  );
};
const ManagerName = ({ name }: { name: string }) => (
  <Body size="small" colorRef="onSurfaceVariant" style={styles.name} {...singleLine}>
    {ellipsizeAt(name, ELLIPSIZE_NAME_LIMIT)}
  </Body>
);

/** The details of a transaction, shown next to the price graph in landscape mode. */
export const LandscapePriceGraphTooltip = ({ item: { tooltipData }, sport }: PriceGraphTooltipProps) => {
  const formatPrice = useFormatPrice();
  const formatDate = useGetLocalizedDate();
  const { buyerName, sellerName, currencySymbol, price, type } = tooltipData;
  const supply = getCardSupply(tooltipData, sport);
  return (
    <View collapsable={false} style={styles.card}>
      <View style={styles.picture}>
        <CardImage uri={tooltipData.cardPictureUrl} width={CARD_WIDTH_FOR_PRICE_GRAPH_TOOLTIP_LANDSCAPE} />
      </View>
      <View style={styles.serial}>
        <Label>{`n°${tooltipData.cardSerialNumber ?? ''}`}</Label>
        {supply > 0 && <Label size="small" colorRef="onSurfaceVariant">{` /${supply}`}</Label>}
      </View>
      <Title size="small">{capitalize(getTransactionName(type))}</Title>
      <Label colorRef="onSurfaceVariant">{formatDate(tooltipData.date, fullDateLocalized)}</Label>
      <View style={styles.price}>
        <Title {...singleLine}>{formatPrice(price, getCurrencyFromSymbol(currencySymbol) ?? Currencies.eur)}</Title>
      </View>
      <View style={styles.managers}>
        {!!buyerName && (
          <Manager role="buyer">
            <ManagerName name={buyerName} />
          </Manager>
        )}
        {type === RestrictedTransactionTypes.Auction ? (
          <Manager role="seller">
            <ManagerName name={PLATFORM_NAME} />
            <Icon name="Verified" colorRef="vexaloBrand" width={SMALL_ICON_WIDTH} />
          </Manager>
        ) : (
          !!sellerName && (
            <Manager role="seller">
              <ManagerName name={sellerName} />
            </Manager>
          )
        )}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    height: LANDSCAPE_PRICE_GRAPH_TOOLTIP_HEIGHT,
    justifyContent: 'space-evenly',
    paddingHorizontal: SPACING.xxs,
    width: LANDSCAPE_PRICE_GRAPH_TOOLTIP_ITEM_WIDTH,
  },
  picture: { paddingVertical: SPACING.xxxs },
  serial: { alignItems: 'flex-end', flexDirection: 'row' },
  price: {
    alignItems: 'center',
    height: 38,
    justifyContent: 'center',
    paddingHorizontal: SPACING.xxs,
    width: isVerySmallDevice ? 78 : 90,
  },
  managers: { gap: SPACING.s, width: '100%' },
  manager: { alignItems: 'center', flexDirection: 'row', gap: SPACING.xxxs },
  role: { marginRight: SPACING.xs, width: 76 },
  name: { flexShrink: 1 },
});
