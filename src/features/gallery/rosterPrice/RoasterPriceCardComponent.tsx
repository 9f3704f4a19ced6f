import { StyleSheet, View } from 'react-native';
import { Currencies } from '@/constants/currencies';
import { MediumCardLayout } from '@/features/gallery/cards/MediumCardLayout';
import { MediumCardPlayerId } from '@/features/gallery/cards/MediumCardPlayerId';
import { PlayerCardRecentPrices } from '@/features/gallery/cards/PlayerCardRecentPrices';
import { useGetMarketPrice, useGetTradingAverage } from '@/hooks/useCardPrices';
import { useGetBonus } from '@/hooks/useGetBonus';
import { useLocale } from '@/hooks/useLocale';
import { useTranslate } from '@/hooks/useTranslate';
import { getCardAcquisition } from '@/i18n/cardAcquisition';
import { Label } from '@/kit/text/Label';
import { Title } from '@/kit/text/Title';
import { Divider } from '@/kit/themed/Divider';
import type { RosterPriceRecord } from '@/records/gallery';
import { singleLine } from '@/theme/fonts';
import { getVariationColorRef, getVariationString } from './variations';

const VARIATIONS_HEIGHT = 64;

/** Change in the card's value over a period. */
const Variation = ({ title, variation }: { title: string; variation: number | undefined }) => {
  const locale = useLocale();
  return (
    <View style={styles.variation}>
      <Label colorRef="onSurfaceVariant">{title}</Label>
      <Title colorRef={getVariationColorRef(variation)} {...singleLine}>
        {getVariationString(variation, locale)}
      </Title>
    </View>
  );
};

interface RoasterPriceCardComponentProps {
  data: RosterPriceRecord;
  currentCurrency: Currencies;
}

/** One of the manager's cards, with its value. */
export const RoasterPriceCardComponent = ({ data, currentCurrency }: RoasterPriceCardComponentProps) => {
  const translate = useTranslate();
  const locale = useLocale();
  const getBonus = useGetBonus();
  const getMarketPrice = useGetMarketPrice();
  const getTradingAverage = useGetTradingAverage();
  const { card, player_name: playerName = '' } = data;
  const { title, value } = getCardAcquisition(data, currentCurrency, locale);
  const isEth = currentCurrency === Currencies.eth;
  return (
    <MediumCardLayout
      card={card}
      playerId={card.PlayerId ?? ''}
      playerName={playerName}
      additionalTitle={title}
      additionalValue={value}
      id={
        <MediumCardPlayerId
          name={playerName}
          bonus={getBonus(String(card.Power ?? 0))}
          playerAvailability={data.player_status}
          position={card.Position}
        />
      }
    >
      <View style={styles.variations}>
        {/* The title says three days, but the server sends the change since yesterday. */}
        <Variation
          title={translate('gallery.roasterPrice.threeDays')}
          variation={isEth ? data.yesterday_variation : data.yesterday_variation_fiat}
        />
        <Divider height="60%" />
        <Variation
          title={translate('gallery.roasterPrice.oneWeek')}
          variation={isEth ? data.last_week_variation : data.last_week_variation_fiat}
        />
      </View>
      <PlayerCardRecentPrices
        average={getTradingAverage(data.real_time_valuation, currentCurrency)}
        floorPrice={getMarketPrice(data.floor_price, currentCurrency)}
      />
    </MediumCardLayout>
  );
};

const styles = StyleSheet.create({
  variations: { alignItems: 'center', flexDirection: 'row', height: VARIATIONS_HEIGHT },
  variation: { alignItems: 'center', flex: 1 },
});
