import { StyleSheet, View } from 'react-native';
import { UPPERCASE_SCARCITIES_FOR_LIST_WITH_CUSTOM_SERIES as COUNTED_SCARCITIES } from '@/constants/scarcities';
import { GamingStatsCard } from '@/features/gallery/GamingStatsCard';
import { GamingStatsCardsScarcities } from '@/features/gallery/GamingStatsCardsScarcities';
import { useLocalizeNumber } from '@/hooks/useLocalizeNumber';
import { useT } from '@/hooks/useT';
import { useTranslate } from '@/hooks/useTranslate';
import type { TextKey } from '@/i18n/translate';
import { ListSectionTitle } from '@/kit/text/ListSectionTitle';
import type { CardCountsByScarcity, ManagerStatsRecord, StatsAmountRecord } from '@/records/managerStats';
import { useAppSelector } from '@/store/store';
import { selectSecondaryCurrency } from '@/store/user/selectors';
import { SPACING } from '@/theme/sizes';
import { GamingStatsRewardsTiers } from './GamingStatsRewardsTiers';
import { GamingStatsScarcityValue } from './GamingStatsScarcityValue';
import { useFormatStatsAmount } from './useFormatStatsAmount';

type OptionalCardCounts = CardCountsByScarcity | null | undefined;
/** Returns the number of cards in all scarcities except common. */
const countCards = (counts: OptionalCardCounts) =>
  COUNTED_SCARCITIES.reduce((sum, scarcity) => sum + (counts?.[scarcity] ?? 0), 0);
const addCounts = (a: OptionalCardCounts, b: OptionalCardCounts): CardCountsByScarcity =>
  Object.fromEntries(COUNTED_SCARCITIES.map((scarcity) => [scarcity, (a?.[scarcity] ?? 0) + (b?.[scarcity] ?? 0)]));

type StatTitleKey = TextKey extends infer Key
  ? Key extends `gallery.managerStats.statsTitle.${infer End}`
    ? End
    : never
  : never;

/** The manager's key stats and advanced stats. */
export const ManagerStatsCards = ({ stats }: { stats: ManagerStatsRecord }) => {
  const translate = useTranslate();
  const t = useT();
  const localizeNumber = useLocalizeNumber();
  const formatAmount = useFormatStatsAmount();
  const hasSecondaryCurrency = !!useAppSelector(selectSecondaryCurrency);
  const keyStats = stats.key_stats ?? {};
  const advancedStats = stats.advanced_stats ?? {};
  const getTitle = (name: StatTitleKey) => t(`gallery.managerStats.statsTitle.${name}`);
  const [thresholds, podiums, currentValuation] = (['thresholds', 'podiums', 'currentValuation'] as const).map((name) =>
    translate(`gallery.managerStats.statsSubText.${name}`),
  );
  const getVariationProps = (amount = 0) => ({ isVariation: amount !== 0, isPositive: amount > 0 });
  /** Returns the props for an amount, with the secondary currency below if it differs from the primary one. */
  const getAmountProps = ({ primary, secondary }: StatsAmountRecord = {}) => ({
    value: formatAmount(primary),
    subText:
      hasSecondaryCurrency && secondary && secondary.currency !== primary?.currency
        ? formatAmount(secondary)
        : undefined,
  });
  const { gaming_yield: gamingYield, owned_cards: ownedCards } = keyStats;
  const { gaming_yield: yieldDetails, total_rewards: rewards, multiple_on_investment: multiple = 0 } = advancedStats;
  const getThresholdText = (points: '205' | '250') =>
    `${yieldDetails?.threshold_details?.[points] ?? '---'} ${thresholds} ${points}`;
  const rewardCounts = addCounts(rewards?.kept, rewards?.sold);
  return (
    <View style={styles.column}>
      <View>
        <ListSectionTitle label={t('gallery.managerStats.keyStats')} />
        <View style={styles.cards}>
          <GamingStatsCard title={getTitle('cardsOwned')} value={String(countCards(ownedCards?.current))}>
            <GamingStatsCardsScarcities cards={ownedCards?.current ?? {}} />
          </GamingStatsCard>
          <GamingStatsCard
            title={getTitle('gamingEthYield')}
            value={formatAmount(gamingYield?.total?.primary)}
            subText={`${gamingYield?.nb_thresholds ?? 0} ${thresholds}, ${gamingYield?.nb_podiums ?? 0} ${podiums}`}
          />
          <GamingStatsCard title={getTitle('totalPurchase')} {...getAmountProps(keyStats.total_purchases)} />
          <GamingStatsCard title={getTitle('totalSales')} {...getAmountProps(keyStats.total_sales)} />
          <GamingStatsCard
            title={getTitle('galleryValue')}
            value={formatAmount(keyStats.gallery_value?.primary)}
            subText={currentValuation}
          />
        </View>
      </View>
      <View>
        <ListSectionTitle label={t('gallery.managerStats.advancedStats')} />
        <View style={styles.cards}>
          <GamingStatsCard title={getTitle('totalReward')} value={String(countCards(rewardCounts))}>
            <GamingStatsCardsScarcities cards={rewardCounts} />
          </GamingStatsCard>
          <GamingStatsCard title={getTitle('totalRewardByTier')}>
            <GamingStatsRewardsTiers rewardsTiers={rewards?.tiers ?? {}} />
          </GamingStatsCard>
          <GamingStatsCard
            title={getTitle('ethYieldThresholds')}
            value={formatAmount(yieldDetails?.value_thresholds?.primary)}
            subText={`${getThresholdText('205')}, ${getThresholdText('250')}`}
          />
          <GamingStatsCard title={getTitle('ethYieldPodiums')} {...getAmountProps(yieldDetails?.value_podiums)} />
          <GamingStatsCard title={getTitle('spentOnOffers')} {...getAmountProps(advancedStats.spent_on_offers)} />
          <GamingStatsCard title={getTitle('spentOnAuctions')} {...getAmountProps(advancedStats.spent_on_auctions)} />
          <GamingStatsCard
            title={getTitle('realizedPL')}
            value={formatAmount(advancedStats.realized_profit_and_loss?.primary)}
            subText={currentValuation}
            {...getVariationProps(advancedStats.realized_profit_and_loss?.primary?.price)}
          />
          <GamingStatsCard title={getTitle('galValByScarcity')}>
            <GamingStatsScarcityValue galleryValByScarcity={advancedStats.gallery_valuation_per_scarcity ?? {}} />
          </GamingStatsCard>
          <GamingStatsCard
            title={getTitle('totalPL')}
            {...getAmountProps(advancedStats.total_profit_and_loss)}
            {...getVariationProps(advancedStats.total_profit_and_loss?.primary?.price)}
          />
          <GamingStatsCard
            title={getTitle('multiple')}
            value={`${localizeNumber(multiple, 2)}x`}
            {...getVariationProps(multiple)}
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
