import { StyleSheet, View, type ListRenderItem } from 'react-native';
import { CardsRewards } from '@/components/rewards/CardsRewards';
import { useLocalizeNumber } from '@/hooks/useLocalizeNumber';
import { useTranslate } from '@/hooks/useTranslate';
import { useWrite } from '@/hooks/useWrite';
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
import { MEDALS } from '@/theme/icons/medals';
import { WIDTH_WITH_PADDING, BORDER_RADIUS, SPACING } from '@/theme/sizes';
import { getItemLayoutFixedLength } from '@/utils/getItemLayoutFixedLength';
import { MoneyReward } from './MoneyReward';
import { SummaryPage } from './SummaryPage';

const REWARD_LINE_HEIGHT = 32;
const REWARD_LINE_FULL_HEIGHT = REWARD_LINE_HEIGHT + SPACING.s;

const useScore = () => {
  const localize = useLocalizeNumber();
  return (score?: number) => displayNumberOrDash(localize(score, 2));
};

/** The lowest line is what a lineup needs to win anything. */
const PrizePoolHeader = ({ prizePool }: { prizePool?: PrizePoolRecord }) => {
  const write = useWrite();
  const score = useScore()(prizePool?.cards?.at(-1)?.min_score);
  return (
    <View style={styles.header}>
      <Icon name="EmojiEvents" />
      <View style={styles.texts}>
        <Label size="large" colorRef="primary">
          {write('lineupBuilder.summary.rewardPool')}
        </Label>
        <Label size="small" colorRef="onSurfaceVariant">
          {write('lineupBuilder.summary.avgPointsNeeded')}
          <Label size="small" colorRef="primary">{` ${score}`}</Label>
        </Label>
      </View>
    </View>
  );
};

const RankRange = ({ min_rank: first, max_rank: last }: PrizePoolCardRecord) => {
  const medal = first === last ? MEDALS[first] : undefined;
  return medal ? (
    <Icon name={medal} />
  ) : (
    <Label size="small" {...singleLine}>
      {first === last ? first : `${first}-${last}`}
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
          <Label size="small">{`${useScore()(line.min_score)} ${translate('lineupBuilder.summary.pts')}`}</Label>
        </View>
        <MoneyReward onSurface moneyReward={line.moneyReward} />
        <CardsRewards onSurface rewards={line.cardRewards} />
      </View>
    </ThemedView>
  );
};

const PrizePoolFooter = ({ lineups = 0 }: { lineups?: number }) => (
  <ThemedView backgroundColorRef="transparent" borderColorRef="surfaceContainerHigh" style={styles.footer}>
    <Label size="small" colorRef="onSurfaceVariant">
      <Label size="small" colorRef="primary">{`${useLocalizeNumber()(lineups, 0)} `}</Label>
      {useTranslate()('lineupBuilder.summary.lineupsRegistered')}
    </Label>
  </ThemedView>
);

const NoPrizePool = () => {
  const write = useWrite();
  return (
    <SmallEmptyState
      withMarginTop={false}
      icon="trophy"
      text={write('lineupBuilder.summary.noPrizePool')}
      subText={write('lineupBuilder.summary.noPrizePoolExplanation')}
    />
  );
};

const renderLine: ListRenderItem<PrizePoolCardRecord> = ({ item }) => <RewardLine line={item} />;
const Gap = () => <View style={styles.gap} />;

/** What the ranks of the lineup's competition win, and how much they score for it. */
export const LineupBuilderPrizePool = () => {
  const prizePool = useAppSelector(selectCurrentLineupPrizePool);
  return (
    <SummaryPage>
      <ThemedView style={styles.list}>
        <FlatList
          data={prizePool?.cards ?? []}
          keyExtractor={({ min_rank }) => String(min_rank)}
          renderItem={renderLine}
          getItemLayout={getItemLayoutFixedLength(REWARD_LINE_FULL_HEIGHT)}
          ItemSeparatorComponent={Gap}
          ListHeaderComponent={<PrizePoolHeader prizePool={prizePool} />}
          ListEmptyComponent={NoPrizePool}
          ListFooterComponent={<PrizePoolFooter lineups={prizePool?.lineups} />}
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
