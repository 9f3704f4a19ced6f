import { StyleSheet, View } from 'react-native';
import { OddsCircularProgress } from '@/components/games/OddsCircularProgress';
import { CardImage } from '@/components/players/CardImage';
import { useFormatPrice } from '@/hooks/useFormatPrice';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useTranslate } from '@/hooks/useTranslate';
import { displayPriceOrDashes } from '@/i18n/displayValues';
import { Label } from '@/kit/text/Label';
import { Divider } from '@/kit/themed/Divider';
import { ThemedTouchableOpacity } from '@/kit/themed/ThemedTouchableOpacity';
import type { GamingUtilityRecord } from '@/records/gallery';
import { useAppSelector } from '@/store/store';
import { selectMainCurrency } from '@/store/user/selectors';
import { singleLine, singleLineCropped } from '@/theme/fonts';
import { getScarcityColorRef } from '@/theme/scarcityColors';
import { MAIN_CONTAINER_PADDING, BORDER_RADIUS, SPACING } from '@/theme/sizes';
import type { ColorRef } from '@/theme/themeColors';
import { getMatchName } from '@/utils/playerNames';
import { safelyFixNumber } from '@/utils/prices';
import { getSerialNumberText } from '@/utils/scarcities';

export const GAMING_UTILITY_CARD_HEIGHT = 165;

/** One of the manager's cards, with its winnings and how often it was picked for a lineup. */
export const UtilityCard = ({ data }: { data: GamingUtilityRecord }) => {
  const translate = useTranslate();
  const push = useNavigationPush();
  const formatPrice = useFormatPrice();
  const currency = useAppSelector(selectMainCurrency);
  const { card, player } = data;
  const playerName = getMatchName(player);
  const winningsTexts = [
    `${translate('gallery.utility.cardsWon')} : ${data.won_cards ?? 0}`,
    `${translate('gallery.utility.ethRewardsWon')} : ${data.won_eth ?? 0}`,
    `${translate('gallery.utility.totalEthWon')} : ${displayPriceOrDashes(formatPrice(data.total_won?.[currency], currency))}`,
  ];
  return (
    <ThemedTouchableOpacity role="button" onPress={() => push('Card', { cardId: card.TokenId })} style={styles.card}>
      <View style={styles.top}>
        <CardImage uri={card.PictureUrl} width={35} />
        <View style={styles.name}>
          <Label size="large" {...singleLine}>
            {playerName}
          </Label>
          <Label size="large" colorRef={getScarcityColorRef(card.Scarcity)} {...singleLine}>
            {getSerialNumberText(card, player.Sport || undefined)}
          </Label>
        </View>
        <View style={styles.won}>
          {winningsTexts.map((line) => (
            <Label key={line} size="small" colorRef="onSurfaceVariant" {...singleLineCropped}>
              {line}
            </Label>
          ))}
        </View>
      </View>
      <Divider />
      <View style={styles.circles}>
        <PercentageCircleContainer
          percent={safelyFixNumber(data.ratio ?? 0)}
          title={translate('gallery.utility.pick')}
          value={data.picked}
          total={data.eligible}
        />
        <PercentageCircleContainer
          percent={safelyFixNumber(data.picked_played_ratio ?? 0)}
          title={translate('gallery.utility.pickWhenPlay')}
          value={data.picked_played}
          total={data.played}
        />
        <PercentageCircleContainer
          percent={safelyFixNumber(data.picked_started_ratio ?? 0)}
          title={translate('gallery.utility.pickWhenStart')}
          value={data.picked_started}
          total={data.started}
        />
      </View>
    </ThemedTouchableOpacity>
  );
};

interface PercentageCircleContainerProps {
  percent: number;
  title: string;
  // The counts that the percentage is calculated from.
  value?: number;
  total?: number;
}

const PERCENTAGE_COLOR_REFS: [below: number, colorRef: ColorRef][] = [
  [20, 'qualityScaleTerribleOnSurfaceContainer'],
  [40, 'qualityScaleVeryBadOnSurfaceContainer'],
  [60, 'qualityScaleBadOnSurfaceContainer'],
  [80, 'qualityScaleGoodOnSurfaceContainer'],
];

/** Returns the color for a percentage. The best color is reserved for values above 100%. */
const getCirclePercentageColorRef = (percent: number): ColorRef => {
  const [, colorRef] = PERCENTAGE_COLOR_REFS.find(([below]) => percent < below) ?? [];
  if (colorRef) return colorRef;
  return percent > 100 ? 'qualityScaleExcellentOnSurfaceContainer' : 'qualityScaleVeryGoodOnSurfaceContainer';
};

/** A percentage in a ring, with its counts below, such as "12/30". */
const PercentageCircleContainer = ({ percent, title, value, total }: PercentageCircleContainerProps) => {
  const colorRef = getCirclePercentageColorRef(percent);
  return (
    <View style={styles.column}>
      <Label size="small" colorRef="onSurfaceVariant" {...singleLine}>{`%${title}`}</Label>
      <OddsCircularProgress size={36} circleColorRef={colorRef} textColorRef={colorRef} probability={percent} />
      <Label size="small" colorRef="onSurfaceVariant" {...singleLine}>{`${value ?? 0}/${total ?? 0}`}</Label>
    </View>
  );
};

const styles = StyleSheet.create({
  card: {
    borderRadius: BORDER_RADIUS.small,
    height: GAMING_UTILITY_CARD_HEIGHT,
    marginHorizontal: MAIN_CONTAINER_PADDING,
  },
  top: { alignItems: 'center', flexDirection: 'row', gap: SPACING.s, height: 74, paddingHorizontal: SPACING.m },
  name: { flex: 1, gap: SPACING.xxs },
  won: { alignItems: 'flex-end', flexShrink: 1, gap: SPACING.xxs },
  circles: { alignItems: 'center', flexDirection: 'row', gap: SPACING.s, height: 90, paddingHorizontal: SPACING.s },
  column: { alignItems: 'center', flex: 1, gap: SPACING.xxs },
});
