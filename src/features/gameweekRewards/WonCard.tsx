import { StyleSheet, View } from 'react-native';
import { PlayerAvatar } from '@/components/players/PlayerAvatar';
import { Sports } from '@/constants/sports';
import { useFormatPrice } from '@/hooks/useFormatPrice';
import { useTranslate } from '@/hooks/useTranslate';
import { hasText } from '@/i18n/translate';
import { DefaultTag } from '@/kit/buttons/DefaultTag';
import { TeamImage } from '@/kit/images/TeamImage';
import { Label } from '@/kit/text/Label';
import type { CardOfPlayerRecord, CardValuationRecord } from '@/records/gameweekRewards';
import { useAppSelector } from '@/store/store';
import { selectMainCurrency } from '@/store/user/selectors';
import { singleLineCropped } from '@/theme/fonts';
import { getScarcityContainerDimColorRef, getScarcityOnDimContainerColorRef } from '@/theme/scarcityColors';
import { SPACING } from '@/theme/sizes';
import { getScarcityCardIcon, getSerialText } from '@/utils/scarcities';
import { getCurrencyValuation } from './valuations';

interface WonCardProps {
  won: CardOfPlayerRecord;
  valuation?: CardValuationRecord;
  /** 0 is the star tier. */
  tier?: number;
}

export const WonCard = ({ won: { card, player, cardTeamLogoURL }, valuation, tier = 0 }: WonCardProps) => {
  const translate = useTranslate();
  const formatPrice = useFormatPrice();
  const currency = useAppSelector(selectMainCurrency);
  const position = `playerPositionsShort.${card.Position?.toLowerCase()}`;
  const facts = [getSerialText(card), card.Season, hasText(position) && translate(position).toUpperCase()];
  const colors = {
    graphicBackgroundColorRef: getScarcityContainerDimColorRef(card.Scarcity),
    graphicColorRef: getScarcityOnDimContainerColorRef(card.Scarcity),
  };
  return (
    <View style={styles.row}>
      <PlayerAvatar small avatar={player.Avatar} sport={Sports.VexaloFootball} />
      <View style={styles.player}>
        <View style={styles.name}>
          <Label size="large" colorRef="onSurfaceVariant" style={styles.shrinking} {...singleLineCropped}>
            {player.DisplayName}
          </Label>
          <TeamImage source={cardTeamLogoURL} length={16} />
        </View>
        <DefaultTag {...colors} label={facts.filter(Boolean).join(' · ')} />
      </View>
      <View style={styles.value}>
        <Label colorRef="onSurfaceVariant">{formatPrice(getCurrencyValuation(currency, valuation), currency)}</Label>
        <DefaultTag {...colors} icon={getScarcityCardIcon(card.Scarcity)} label={tier ? `T${tier}` : 'Star'} />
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
