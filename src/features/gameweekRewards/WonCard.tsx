import { StyleSheet, View } from 'react-native';
import { PlayerAvatar } from '@/components/players/PlayerAvatar';
import { Sports } from '@/constants/sports';
import { useFormatPrice } from '@/hooks/useFormatPrice';
import { useTranslate } from '@/hooks/useTranslate';
import { isTextKey } from '@/i18n/translate';
import { DefaultTag } from '@/kit/buttons/DefaultTag';
import { TeamImage } from '@/kit/images/TeamImage';
import { Label } from '@/kit/text/Label';
import type { CardWithPlayerRecord, CardValuationRecord } from '@/records/gameweekRewards';
import { useAppSelector } from '@/store/store';
import { selectMainCurrency } from '@/store/user/selectors';
import { singleLineCropped } from '@/theme/fonts';
import { getScarcityContainerDimColorRef, getScarcityOnDimContainerColorRef } from '@/theme/scarcityColors';
import { SPACING } from '@/theme/sizes';
import { getScarcityCardIcon, getSerialNumberText } from '@/utils/scarcities';
import { getCurrencyValuation } from './valuations';

interface WonCardProps {
  wonCard: CardWithPlayerRecord;
  valuation?: CardValuationRecord;
  /** 0 is the star tier. */
  tier?: number;
}

export const WonCard = ({ wonCard: { card, player, cardTeamLogoURL }, valuation, tier = 0 }: WonCardProps) => {
  const translate = useTranslate();
  const formatPrice = useFormatPrice();
  const currency = useAppSelector(selectMainCurrency);
  const positionKey = `playerPositionsShort.${card.Position?.toLowerCase()}`;
  const cardDetails = [
    getSerialNumberText(card),
    card.Season,
    isTextKey(positionKey) && translate(positionKey).toUpperCase(),
  ];
  const tagColorRefs = {
    graphicBackgroundColorRef: getScarcityContainerDimColorRef(card.Scarcity),
    graphicColorRef: getScarcityOnDimContainerColorRef(card.Scarcity),
  };
  return (
    <View style={styles.row}>
      <PlayerAvatar avatar={player.Avatar} sport={Sports.VexaloFootball} />
      <View style={styles.player}>
        <View style={styles.name}>
          <Label size="large" colorRef="onSurfaceVariant" style={styles.shrinking} {...singleLineCropped}>
            {player.DisplayName}
          </Label>
          <TeamImage source={cardTeamLogoURL} length={16} />
        </View>
        <DefaultTag {...tagColorRefs} label={cardDetails.filter(Boolean).join(' · ')} />
      </View>
      <View style={styles.value}>
        <Label colorRef="onSurfaceVariant">{formatPrice(getCurrencyValuation(currency, valuation), currency)}</Label>
        <DefaultTag {...tagColorRefs} icon={getScarcityCardIcon(card.Scarcity)} label={tier ? `T${tier}` : 'Star'} />
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  row: { alignItems: 'center', flexDirection: 'row', gap: SPACING.s, height: 40 },
  player: { alignItems: 'flex-start', flex: 1 },
  name: { alignItems: 'center', flexDirection: 'row', gap: SPACING.xs, maxWidth: '100%' },
  shrinking: { flexShrink: 1 },
  value: { alignItems: 'flex-end' },
});
