import { StyleSheet, View } from 'react-native';
import { GamingStatsCard } from '@/features/gallery/GamingStatsCard';
import { GamingStatsCardsScarcities } from '@/features/gallery/GamingStatsCardsScarcities';
import { useFormatPrice } from '@/hooks/useFormatPrice';
import { useGlobalCurrencies } from '@/hooks/useGlobalCurrencies';
import { useLocalizeNumber } from '@/hooks/useLocalizeNumber';
import { useTranslate } from '@/hooks/useTranslate';
import { useWrite } from '@/hooks/useWrite';
import { displayPriceOrDashes } from '@/i18n/displayValues';
import { ListSectionTitle } from '@/kit/text/ListSectionTitle';
import { Divider } from '@/kit/themed/Divider';
import { ThemedView } from '@/kit/themed/ThemedView';
import type { GamingStatsRecord } from '@/records/gamingStats';
import type { CurrencyValues } from '@/records/prices';
import { BORDER_RADIUS, SPACING } from '@/theme/sizes';
import { getPercent } from '@/utils/numbers';

/** What the manager's lineups have won so far. */
export const GamingStats = ({ stats }: { stats: GamingStatsRecord }) => {
  const translate = useTranslate();
  const write = useWrite();
  const formatPrice = useFormatPrice();
  const localizeNumber = useLocalizeNumber();
  const [currency, secondaryCurrency] = useGlobalCurrencies();
  const writePrice = (values?: CurrencyValues, chosen = currency) =>
    displayPriceOrDashes(formatPrice(values?.[chosen], chosen));
  const { total_lineups: lineups = 0, total_winning_lineups: wins = 0 } = stats;
  return (
    <View>
      <ListSectionTitle label={translate('gallery.stats.keyStats')} />
      <View style={styles.row}>
        <ThemedView style={styles.panel}>
          <GamingStatsCard
            isDouble
            title={write('gallery.stats.totalRewards')}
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
            title={write('gallery.stats.rewardValuation')}
            value={writePrice(stats.total_rewards_valuation_details)}
            secondaryValue={writePrice(stats.total_rewards_kept_valuation_details)}
            subText={write('gallery.stats.currentValuation')}
          />
        </ThemedView>
        <View style={styles.column}>
          <GamingStatsCard
            title={write('gallery.stats.rewardWinningLineup')}
            value={lineups ? `${localizeNumber(getPercent(wins, lineups), 2)}%` : '---'}
            subText={wins ? `${wins} ${translate('gallery.stats.totalWinningLineup')}` : undefined}
          />
          <GamingStatsCard
            title={write('gallery.stats.totalEth')}
            value={writePrice(stats.total_earnings_details)}
            subText={secondaryCurrency ? writePrice(stats.total_earnings_details, secondaryCurrency) : undefined}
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
