import { StyleSheet, View } from 'react-native';
import { LegendLabel } from '@/components/players/LegendLabel';
import type { CardsSortOrders } from '@/constants/playerRankings';
import { Sports } from '@/constants/sports';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useT } from '@/hooks/useT';
import { FilledButton } from '@/kit/buttons/FilledButton';
import { PullDownButton } from '@/kit/buttons/PullDownButton';
import { Label } from '@/kit/text/Label';
import { ThemedView } from '@/kit/themed/ThemedView';
import { selectPlayersRankingsFilters, updatePlayersRankingsFilters } from '@/store/scouting/playersRankings';
import {
  selectPlayersRankingsFiltersActiveCount,
  selectPlayersRankingsLastGamesLabel,
  selectPlayersRankingsPositionLabel,
  selectPlayersRankingsSortOrder,
} from '@/store/scouting/rankingsFilters';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { BORDER_RADIUS, SPACING } from '@/theme/sizes';
import { getLatestValuationOrder, getRankingStats, getRankingSortOrder } from '@/utils/playerRankings';
import { useRankingColumnTitles } from './useRankingColumnTitles';

interface LegendLabelPlayersRankingsProps {
  title: string;
  getOrder: (isAscending: boolean) => CardsSortOrders;
  smallColumn?: boolean;
  largeColumn?: boolean;
}

/** Column title that sorts the table in descending order or, if it is already sorted that way, in ascending order. */
const LegendLabelPlayersRankings = ({ getOrder, ...labelProps }: LegendLabelPlayersRankingsProps) => {
  const dispatch = useAppDispatch();
  const sortOrder = useAppSelector(selectPlayersRankingsSortOrder);
  const isDesc = sortOrder === getOrder(false);
  return (
    <LegendLabel
      {...labelProps}
      isDesc={isDesc}
      isAsc={sortOrder === getOrder(true)}
      onPress={() => dispatch(updatePlayersRankingsFilters({ sortOrder: getOrder(isDesc) }))}
    />
  );
};

/** Column titles of the table. */
const LegendHeader = () => {
  const t = useT();
  const filters = useAppSelector(selectPlayersRankingsFilters);
  const { getTitle, priceTitle } = useRankingColumnTitles(filters);
  const { sport, position, lastGames } = filters;
  return (
    <ThemedView style={styles.legend}>
      <Label size="small" colorRef="onSurfaceVariant" style={styles.player}>
        {t('scout.rankings.legends.player')}
      </Label>
      {getRankingStats(sport, position).map((stat) => (
        <LegendLabelPlayersRankings
          key={stat}
          title={getTitle(stat)}
          getOrder={(isAscending) => getRankingSortOrder(stat, lastGames, isAscending)}
          smallColumn={sport === Sports.VexaloFootball}
        />
      ))}
      <LegendLabelPlayersRankings
        largeColumn
        title={priceTitle}
        getOrder={(isAscending) => getLatestValuationOrder(filters, isAscending)}
      />
    </ThemedView>
  );
};

/** Filter buttons and column titles of the player rankings. */
export const PlayersRankingsFlashListHeader = () => {
  const push = useNavigationPush();
  const t = useT();
  return (
    <View style={styles.header}>
      <View style={styles.buttons}>
        <View style={styles.choices}>
          <PullDownButton
            neutralOpaqueBackground
            label={useAppSelector(selectPlayersRankingsLastGamesLabel)}
            onPress={() => push('PlayersRankingsLastGames')}
          />
          <PullDownButton
            neutralOpaqueBackground
            label={useAppSelector(selectPlayersRankingsPositionLabel).toUpperCase()}
            onPress={() => push('PlayersRankingsPosition')}
          />
        </View>
        <FilledButton
          neutral
          autoWidth
          icon="FilterAlt"
          title={t('scout.rankings.filters.advanced')}
          notificationCountSelector={selectPlayersRankingsFiltersActiveCount}
          onPress={() => push('PlayersRankingsFiltersModal')}
        />
      </View>
      <LegendHeader />
    </View>
  );
};

const styles = StyleSheet.create({
  header: { gap: SPACING.l, paddingBottom: SPACING.s, paddingTop: SPACING.m },
  buttons: { flexDirection: 'row', gap: SPACING.s, justifyContent: 'space-between' },
  choices: { flexDirection: 'row', flexShrink: 1, gap: SPACING.s },
  legend: { alignItems: 'center', borderRadius: BORDER_RADIUS.xs, flexDirection: 'row', height: 56 },
  player: { flex: 1, paddingLeft: SPACING.m },
});
