import { StyleSheet, View } from 'react-native';
import { useFormatPrice } from '@/hooks/useFormatPrice';
import { useTranslate } from '@/hooks/useTranslate';
import { useWrite } from '@/hooks/useWrite';
import type { ManagerInfoRecord } from '@/records/gallery';
import type { CurrencyValues } from '@/records/prices';
import { useAppSelector } from '@/store/store';
import { selectMainCurrency } from '@/store/user/selectors';
import { SPACING } from '@/theme/sizes';
import type { ColorRef } from '@/theme/themeColors';
import { getPercent, roundAway } from '@/utils/numbers';
import { MostRewardsWon } from './MostRewardsWon';
import { StatCard } from './StatCard';

const displayPercent = (percent: number) => (Number.isFinite(percent) ? `${roundAway(percent)}%` : '---');

const getRiseColorRef = (rise: number): ColorRef => {
  if (rise > 0) return 'qualityScaleVeryGoodOnSurfaceContainer';
  return rise < 0 ? 'qualityScaleVeryBadOnSurfaceContainer' : 'onSurface';
};

/** The cards of a gallery that stand out. */
export const GalleryBreakdown = ({ managerInfo }: { managerInfo: ManagerInfoRecord }) => {
  const translate = useTranslate();
  const write = useWrite();
  const formatPrice = useFormatPrice();
  const currency = useAppSelector(selectMainCurrency);
  const { best_cards, most_used_card: used, best_value_won_card: yielding, rising_valuation: rising } = managerInfo;

  const amountOf = (values?: CurrencyValues) => values?.[currency] || 0;
  const priceOf = (values?: CurrencyValues) => formatPrice(amountOf(values), currency);
  const titleOf = (name: 'mostUsed' | 'largestInGameYield' | 'largestPriceRiseWeek' | 'largestPriceRiseAll') =>
    write(`gallery.overview.${name}`);

  const getUse = (picked: number, eligible: number) => {
    const [aligned, times, outOf, possible] = ([1, 2, 3, 4] as const).map((i) =>
      translate(`gallery.overview.lineUp${i}`),
    );
    const use = [aligned, picked, times, ...(eligible > 0 ? [outOf, eligible, possible] : [])];
    return use.join(' ').trim();
  };
  const getRise = (before?: CurrencyValues, now?: CurrencyValues) => {
    const rise = getPercent(amountOf(now) - amountOf(before), amountOf(before));
    const [from, to] = [translate('gallery.overview.from'), translate('gallery.overview.to')];
    return {
      value: displayPercent(rise),
      valueColorRef: getRiseColorRef(rise),
      description: `${from} ${priceOf(before)} ${to} ${priceOf(now)}`,
    };
  };
  return (
    <View style={styles.column}>
      <MostRewardsWon bestCards={best_cards} />
      <View style={styles.row}>
        <StatCard
          title={titleOf('mostUsed')}
          {...(!!used?.total_picked && {
            card: used,
            value: displayPercent(getPercent(used.total_picked, used.total_eligible)),
            description: getUse(used.total_picked, used.total_eligible),
          })}
        />
        <StatCard
          title={titleOf('largestInGameYield')}
          {...(!!yielding?.total_won && {
            card: yielding.card,
            value: priceOf(yielding.total_won_details),
            description: `${yielding.number_rewards ?? 0} ${translate('gallery.overview.rewards', {
              count: yielding.number_rewards ?? 0,
            })} + ${priceOf(yielding.part_details)}`,
          })}
        />
      </View>
      <View style={styles.row}>
        <StatCard
          title={titleOf('largestPriceRiseWeek')}
          {...(!!rising?.oneWeekValuationNow && {
            card: rising.oneWeekCard,
            ...getRise(rising.oneWeekValuationOldDetails, rising.oneWeekValuationNowDetails),
          })}
        />
        <StatCard
          title={titleOf('largestPriceRiseAll')}
          {...(!!rising?.AllTimeValuationNow && {
            card: rising.AllTimeCard,
            ...getRise(rising.AllTimeValuationWhenOwnedDetails, rising.AllTimeValuationNowDetails),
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
