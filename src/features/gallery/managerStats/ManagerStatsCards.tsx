import { StyleSheet, View } from 'react-native';
import { UPPERCASE_SCARCITIES_FOR_LIST_WITH_CUSTOM_SERIES as COUNTED } from '@/constants/scarcities';
import { GamingStatsCard } from '@/features/gallery/GamingStatsCard';
import { GamingStatsCardsScarcities } from '@/features/gallery/GamingStatsCardsScarcities';
import { useLocalizeNumber } from '@/hooks/useLocalizeNumber';
import { useTranslate } from '@/hooks/useTranslate';
import { useWrite } from '@/hooks/useWrite';
import type { TextKey } from '@/i18n/translate';
import { ListSectionTitle } from '@/kit/text/ListSectionTitle';
import type { CountsByScarcity, ManagerStatsRecord, StatsAmountRecord } from '@/records/managerStats';
import { useAppSelector } from '@/store/store';
import { selectSecondaryCurrency } from '@/store/user/selectors';
import { SPACING } from '@/theme/sizes';
import { GamingStatsRewardsTiers } from './GamingStatsRewardsTiers';
import { GamingStatsScarcityValue } from './GamingStatsScarcityValue';
import { useFormatStatsAmount } from './useFormatStatsAmount';

type Counts = CountsByScarcity | null | undefined;
/** Common cards are never counted. */
const countCards = (counts: Counts) => COUNTED.reduce((sum, scarcity) => sum + (counts?.[scarcity] ?? 0), 0);
const addCounts = (some: Counts, more: Counts): CountsByScarcity =>
  Object.fromEntries(COUNTED.map((scarcity) => [scarcity, (some?.[scarcity] ?? 0) + (more?.[scarcity] ?? 0)]));

type TitleKey = TextKey extends infer Key
  ? Key extends `gallery.managerStats.statsTitle.${infer End}`
    ? End
    : never
  : never;

/** The manager's key figures. */
export const ManagerStatsCards = ({ stats }: { stats: ManagerStatsRecord }) => {
  const translate = useTranslate();
  const write = useWrite();
  const localizeNumber = useLocalizeNumber();
  const format = useFormatStatsAmount();
  const hasSecondCurrency = !!useAppSelector(selectSecondaryCurrency);
  const key = stats.key_stats ?? {};
  const advanced = stats.advanced_stats ?? {};
  const title = (name: TitleKey) => write(`gallery.managerStats.statsTitle.${name}`);
  const [thresholds, podiums, current] = (['thresholds', 'podiums', 'currentValuation'] as const).map((name) =>
    translate(`gallery.managerStats.statsSubText.${name}`),
  );
  const variation = (price = 0) => ({ isVariation: price !== 0, isPositive: price > 0 });
  /** With the same in the second currency below, if that is another one. */
  const both = ({ primary, secondary }: StatsAmountRecord = {}) => ({
    value: format(primary),
    subText: hasSecondCurrency && secondary && secondary.currency !== primary?.currency ? format(secondary) : undefined,
  });
  const { gaming_yield: won, owned_cards: owned } = key;
  const { gaming_yield: wonBy, total_rewards: rewards, multiple_on_investment: multiple = 0 } = advanced;
  const reached = (points: '205' | '250') => `${wonBy?.threshold_details?.[points] ?? '---'} ${thresholds} ${points}`;
  const rewardCounts = addCounts(rewards?.kept, rewards?.sold);
  return (
    <View style={styles.column}>
      <View>
        <ListSectionTitle label={write('gallery.managerStats.keyStats')} />
        <View style={styles.cards}>
          <GamingStatsCard title={title('cardsOwned')} value={String(countCards(owned?.current))}>
            <GamingStatsCardsScarcities cards={owned?.current ?? {}} />
          </GamingStatsCard>
          <GamingStatsCard
            title={title('gamingEthYield')}
            value={format(won?.total?.primary)}
            subText={`${won?.nb_thresholds ?? 0} ${thresholds}, ${won?.nb_podiums ?? 0} ${podiums}`}
          />
          <GamingStatsCard title={title('totalPurchase')} {...both(key.total_purchases)} />
          <GamingStatsCard title={title('totalSales')} {...both(key.total_sales)} />
          <GamingStatsCard title={title('galleryValue')} value={format(key.gallery_value?.primary)} subText={current} />
        </View>
      </View>
      <View>
        <ListSectionTitle label={write('gallery.managerStats.advancedStats')} />
        <View style={styles.cards}>
          <GamingStatsCard title={title('totalReward')} value={String(countCards(rewardCounts))}>
            <GamingStatsCardsScarcities cards={rewardCounts} />
          </GamingStatsCard>
          <GamingStatsCard title={title('totalRewardByTier')}>
            <GamingStatsRewardsTiers rewardsTiers={rewards?.tiers ?? {}} />
          </GamingStatsCard>
          <GamingStatsCard
            title={title('ethYieldThresholds')}
            value={format(wonBy?.value_thresholds?.primary)}
            subText={`${reached('205')}, ${reached('250')}`}
          />
          <GamingStatsCard title={title('ethYieldPodiums')} {...both(wonBy?.value_podiums)} />
          <GamingStatsCard title={title('spentOnOffers')} {...both(advanced.spent_on_offers)} />
          <GamingStatsCard title={title('spentOnAuctions')} {...both(advanced.spent_on_auctions)} />
          <GamingStatsCard
            title={title('realizedPL')}
            value={format(advanced.realized_profit_and_loss?.primary)}
            subText={current}
            {...variation(advanced.realized_profit_and_loss?.primary?.price)}
          />
          <GamingStatsCard title={title('galValByScarcity')}>
            <GamingStatsScarcityValue galleryValByScarcity={advanced.gallery_valuation_per_scarcity ?? {}} />
          </GamingStatsCard>
          <GamingStatsCard
            title={title('totalPL')}
            {...both(advanced.total_profit_and_loss)}
            {...variation(advanced.total_profit_and_loss?.primary?.price)}
          />
          <GamingStatsCard
            title={title('multiple')}
            value={`${localizeNumber(multiple, 2)}x`}
            {...variation(multiple)}
          />
        </View>
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  column: { gap: SPACING.m },
  cards: { columnGap: SPACING.m, flexDirection: 'row', flexWrap: 'wrap', rowGap: SPACING.s },
});
