import { StyleSheet, View } from 'react-native';
import { useFormatPrice } from '@/hooks/useFormatPrice';
import { useT } from '@/hooks/useT';
import { useTranslate } from '@/hooks/useTranslate';
import type { ManagerInfoRecord } from '@/records/gallery';
import type { CurrencyValues } from '@/records/prices';
import { useAppSelector } from '@/store/store';
import { selectMainCurrency } from '@/store/user/selectors';
import { SPACING } from '@/theme/sizes';
import type { ColorRef } from '@/theme/themeColors';
import { getPercent, roundHalfAwayFromZero } from '@/utils/numbers';
import { MostRewardsWon } from './MostRewardsWon';
import { StatCard } from './StatCard';

const formatPercent = (percent: number) => (Number.isFinite(percent) ? `${roundHalfAwayFromZero(percent)}%` : '---');

const getPriceRiseColorRef = (rise: number): ColorRef => {
  if (rise > 0) return 'qualityScaleVeryGoodOnSurfaceContainer';
  return rise < 0 ? 'qualityScaleVeryBadOnSurfaceContainer' : 'onSurface';
};

/** The gallery's top cards by rewards, usage, yield and price rise. */
export const GalleryBreakdown = ({ managerInfo }: { managerInfo: ManagerInfoRecord }) => {
  const translate = useTranslate();
  const t = useT();
  const formatPrice = useFormatPrice();
  const currency = useAppSelector(selectMainCurrency);
  const {
    best_cards,
    most_used_card: mostUsed,
    best_value_won_card: bestYield,
    rising_valuation: priceRises,
  } = managerInfo;

  const getAmount = (values?: CurrencyValues) => values?.[currency] || 0;
  const formatAmount = (values?: CurrencyValues) => formatPrice(getAmount(values), currency);
  const getTitle = (name: 'mostUsed' | 'largestInGameYield' | 'largestPriceRiseWeek' | 'largestPriceRiseAll') =>
    t(`gallery.overview.${name}`);

  const getUsageText = (pickedCount: number, eligibleCount: number) => {
    const [aligned, times, outOf, possible] = ([1, 2, 3, 4] as const).map((number) =>
      translate(`gallery.overview.lineUp${number}`),
    );
    const words = [aligned, pickedCount, times, ...(eligibleCount > 0 ? [outOf, eligibleCount, possible] : [])];
    return words.join(' ').trim();
  };
  const getPriceRiseProps = (oldValue?: CurrencyValues, newValue?: CurrencyValues) => {
    const rise = getPercent(getAmount(newValue) - getAmount(oldValue), getAmount(oldValue));
    const [fromText, toText] = [translate('gallery.overview.from'), translate('gallery.overview.to')];
    return {
      value: formatPercent(rise),
      valueColorRef: getPriceRiseColorRef(rise),
      description: `${fromText} ${formatAmount(oldValue)} ${toText} ${formatAmount(newValue)}`,
    };
  };
  return (
    <View style={styles.column}>
      <MostRewardsWon bestCards={best_cards} />
      <View style={styles.row}>
        <StatCard
          title={getTitle('mostUsed')}
          {...(!!mostUsed?.total_picked && {
            card: mostUsed,
            value: formatPercent(getPercent(mostUsed.total_picked, mostUsed.total_eligible)),
            description: getUsageText(mostUsed.total_picked, mostUsed.total_eligible),
          })}
        />
        <StatCard
          title={getTitle('largestInGameYield')}
          {...(!!bestYield?.total_won && {
            card: bestYield.card,
            value: formatAmount(bestYield.total_won_details),
            description: `${bestYield.number_rewards ?? 0} ${translate('gallery.overview.rewards', {
              count: bestYield.number_rewards ?? 0,
            })} + ${formatAmount(bestYield.part_details)}`,
          })}
        />
      </View>
      <View style={styles.row}>
        <StatCard
          title={getTitle('largestPriceRiseWeek')}
          {...(!!priceRises?.oneWeekValuationNow && {
            card: priceRises.oneWeekCard,
            ...getPriceRiseProps(priceRises.oneWeekValuationOldDetails, priceRises.oneWeekValuationNowDetails),
          })}
        />
        <StatCard
          title={getTitle('largestPriceRiseAll')}
          {...(!!priceRises?.AllTimeValuationNow && {
            card: priceRises.AllTimeCard,
            ...getPriceRiseProps(priceRises.AllTimeValuationWhenOwnedDetails, priceRises.AllTimeValuationNowDetails),
          })}
        />
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  column: { gap: SPACING.s },
  row: { flexDirection: 'row', gap: SPACING.s },
});
