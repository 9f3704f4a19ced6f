import { StyleSheet, View } from 'react-native';
import { GamingStatsCard } from '@/features/gallery/GamingStatsCard';
import { GamingStatsCardsScarcities } from '@/features/gallery/GamingStatsCardsScarcities';
import { useFormatPrice } from '@/hooks/useFormatPrice';
import { useGlobalCurrencies } from '@/hooks/useGlobalCurrencies';
import { useLocalizeNumber } from '@/hooks/useLocalizeNumber';
import { useT } from '@/hooks/useT';
import { useTranslate } from '@/hooks/useTranslate';
import { displayPriceOrDashes } from '@/i18n/displayValues';
import { ListSectionTitle } from '@/kit/text/ListSectionTitle';
import { Divider } from '@/kit/themed/Divider';
import { ThemedView } from '@/kit/themed/ThemedView';
import type { GamingStatsRecord } from '@/records/gamingStats';
import type { CurrencyValues } from '@/records/prices';
import { BORDER_RADIUS, SPACING } from '@/theme/sizes';
import { getPercent } from '@/utils/numbers';

/** Key stats about the rewards that the manager's lineups have won. */
export const GamingStats = ({ stats }: { stats: GamingStatsRecord }) => {
  const translate = useTranslate();
  const t = useT();
  const formatPrice = useFormatPrice();
  const localizeNumber = useLocalizeNumber();
  const [currency, secondaryCurrency] = useGlobalCurrencies();
  const getPriceText = (values?: CurrencyValues, priceCurrency = currency) =>
    displayPriceOrDashes(formatPrice(values?.[priceCurrency], priceCurrency));
  const { total_lineups: lineupCount = 0, total_winning_lineups: winningLineupCount = 0 } = stats;
  return (
    <View>
      <ListSectionTitle label={translate('gallery.stats.keyStats')} />
      <View style={styles.row}>
        <ThemedView style={styles.panel}>
          <GamingStatsCard
            isDouble
            title={t('gallery.stats.totalRewards')}
            value={String(stats.total_rewards ?? 0)}
            secondaryValue={String(stats.total_rewards_kept ?? 0)}
          >
            <GamingStatsCardsScarcities
              cards={{
                LIMITED: stats.limited_earned,
                RARE: stats.rare_earned,
                'SUPER RARE': stats.super_rare_earned,
                UNIQUE: stats.unique_earned,
                'CUSTOM SERIES': stats.custom_series_earned,
              }}
            />
          </GamingStatsCard>
          <Divider style={styles.line} />
          <GamingStatsCard
            isDouble
            title={t('gallery.stats.rewardValuation')}
            value={getPriceText(stats.total_rewards_valuation_details)}
            secondaryValue={getPriceText(stats.total_rewards_kept_valuation_details)}
            subText={t('gallery.stats.currentValuation')}
          />
        </ThemedView>
        <View style={styles.column}>
          <GamingStatsCard
            title={t('gallery.stats.rewardWinningLineup')}
            value={lineupCount ? `${localizeNumber(getPercent(winningLineupCount, lineupCount), 2)}%` : '---'}
            subText={
              winningLineupCount ? `${winningLineupCount} ${translate('gallery.stats.totalWinningLineup')}` : undefined
            }
          />
          <GamingStatsCard
            title={t('gallery.stats.totalEth')}
            value={getPriceText(stats.total_earnings_details)}
            subText={secondaryCurrency ? getPriceText(stats.total_earnings_details, secondaryCurrency) : undefined}
          />
        </View>
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  panel: { alignItems: 'center', borderRadius: BORDER_RADIUS.medium },
  line: { width: '90%' },
  column: { gap: SPACING.m },
});
