import { StyleSheet, View, type ListRenderItem } from 'react-native';
import { CardsRewards } from '@/components/rewards/CardsRewards';
import { useLocalizeNumber } from '@/hooks/useLocalizeNumber';
import { useT } from '@/hooks/useT';
import { useTranslate } from '@/hooks/useTranslate';
import { displayNumberOrDash } from '@/i18n/displayValues';
import { Icon } from '@/kit/icons/Icon';
import { FlatList } from '@/kit/lists/FlatList';
import { SmallEmptyState } from '@/kit/lists/SmallEmptyState';
import { Label } from '@/kit/text/Label';
import { ThemedView } from '@/kit/themed/ThemedView';
import type { PrizePoolCardRecord, PrizePoolRecord } from '@/records/lineupHistory';
import { selectCurrentLineupPrizePool } from '@/store/lineupBuilder/selectedLineup';
import { useAppSelector } from '@/store/store';
import { singleLine } from '@/theme/fonts';
import { MEDAL_ICONS } from '@/theme/icons/medals';
import { WIDTH_WITH_PADDING, BORDER_RADIUS, SPACING } from '@/theme/sizes';
import { getItemLayoutFixedLength } from '@/utils/getItemLayoutFixedLength';
import { MoneyReward } from './MoneyReward';
import { SummaryPage } from './SummaryPage';

const REWARD_LINE_HEIGHT = 32;
const REWARD_LINE_FULL_HEIGHT = REWARD_LINE_HEIGHT + SPACING.s;

const useScoreFormatter = () => {
  const localizeNumber = useLocalizeNumber();
  return (score?: number) => displayNumberOrDash(localizeNumber(score, 2));
};

/** Shows the average score needed for a reward, taken from the lowest rewarded ranks at the end of `cards`. */
const PrizePoolHeader = ({ prizePool }: { prizePool?: PrizePoolRecord }) => {
  const t = useT();
  const score = useScoreFormatter()(prizePool?.cards?.at(-1)?.min_score);
  return (
    <View style={styles.header}>
      <Icon name="EmojiEvents" />
      <View style={styles.texts}>
        <Label size="large" colorRef="primary">
          {t('lineupBuilder.summary.rewardPool')}
        </Label>
        <Label size="small" colorRef="onSurfaceVariant">
          {t('lineupBuilder.summary.avgPointsNeeded')}
          <Label size="small" colorRef="primary">{` ${score}`}</Label>
        </Label>
      </View>
    </View>
  );
};

const RankRange = ({ min_rank: firstRank, max_rank: lastRank }: PrizePoolCardRecord) => {
  const medal = firstRank === lastRank ? MEDAL_ICONS[firstRank] : undefined;
  return medal ? (
    <Icon name={medal} />
  ) : (
    <Label size="small" {...singleLine}>
      {firstRank === lastRank ? firstRank : `${firstRank}-${lastRank}`}
    </Label>
  );
};

const RewardLine = ({ line }: { line: PrizePoolCardRecord }) => {
  const translate = useTranslate();
  return (
    <ThemedView backgroundColorRef="surfaceContainerHigh" style={styles.line}>
      <View style={styles.rank}>
        <RankRange {...line} />
      </View>
      <View style={styles.rewards}>
        <View style={styles.score}>
          <Label size="small" colorRef="onSurfaceVariant">
            {translate('lineupBuilder.summary.avgScore').toUpperCase()}
          </Label>
          <Label size="small">{`${useScoreFormatter()(line.min_score)} ${translate('lineupBuilder.summary.pts')}`}</Label>
        </View>
        <MoneyReward onSurface moneyReward={line.moneyReward} />
        <CardsRewards onSurface rewards={line.cardRewards} />
      </View>
    </ThemedView>
  );
};

const PrizePoolFooter = ({ lineupCount = 0 }: { lineupCount?: number }) => (
  <ThemedView backgroundColorRef="transparent" borderColorRef="surfaceContainerHigh" style={styles.footer}>
    <Label size="small" colorRef="onSurfaceVariant">
      <Label size="small" colorRef="primary">{`${useLocalizeNumber()(lineupCount, 0)} `}</Label>
      {useTranslate()('lineupBuilder.summary.lineupsRegistered')}
    </Label>
  </ThemedView>
);

const NoPrizePool = () => {
  const t = useT();
  return (
    <SmallEmptyState
      withMarginTop={false}
      icon="trophy"
      text={t('lineupBuilder.summary.noPrizePool')}
      subText={t('lineupBuilder.summary.noPrizePoolExplanation')}
    />
  );
};

const renderRewardLine: ListRenderItem<PrizePoolCardRecord> = ({ item }) => <RewardLine line={item} />;
const Separator = () => <View style={styles.gap} />;

/** Lists the rewards of the lineup's competition by rank, with the average score at these ranks. */
export const LineupBuilderPrizePool = () => {
  const prizePool = useAppSelector(selectCurrentLineupPrizePool);
  return (
    <SummaryPage>
      <ThemedView style={styles.list}>
        <FlatList
          data={prizePool?.cards ?? []}
          keyExtractor={({ min_rank }) => String(min_rank)}
          renderItem={renderRewardLine}
          getItemLayout={getItemLayoutFixedLength(REWARD_LINE_FULL_HEIGHT)}
          ItemSeparatorComponent={Separator}
          ListHeaderComponent={<PrizePoolHeader prizePool={prizePool} />}
          ListEmptyComponent={NoPrizePool}
          ListFooterComponent={<PrizePoolFooter lineupCount={prizePool?.lineups} />}
          bounces={false}
        />
      </ThemedView>
    </SummaryPage>
  );
};

const styles = StyleSheet.create({
  list: { borderRadius: BORDER_RADIUS.xs, flexShrink: 1, overflow: 'hidden', width: WIDTH_WITH_PADDING },
  header: {
    alignItems: 'center',
    flexDirection: 'row',
    gap: SPACING.s,
    paddingBottom: SPACING.m,
    paddingHorizontal: SPACING.s,
    paddingTop: SPACING.s,
  },
  texts: { flexShrink: 1 },
  line: {
    alignItems: 'center',
    borderRadius: BORDER_RADIUS['extra-small'],
    flexDirection: 'row',
    height: REWARD_LINE_HEIGHT,
    justifyContent: 'space-between',
    marginHorizontal: SPACING.s,
    paddingHorizontal: SPACING.s,
  },
  rank: { flexShrink: 1, paddingRight: SPACING.xs },
  rewards: { alignItems: 'center', flexDirection: 'row', gap: SPACING.xxs, justifyContent: 'flex-end' },
  score: { alignItems: 'flex-end' },
  gap: { height: SPACING.s },
  footer: { alignItems: 'center', borderTopWidth: 1, marginTop: SPACING.m, paddingVertical: SPACING.m },
});
