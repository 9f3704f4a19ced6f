import { StyleSheet, View } from 'react-native';
import { SegmentedButtonScarcitySelector } from '@/components/filters/SegmentedButtonScarcitySelector';
import { SportSelector } from '@/components/filters/SportSelector';
import { Sports } from '@/constants/sports';
import { useT } from '@/hooks/useT';
import { getOverviewSortList } from '@/i18n/galleryOptions';
import { SegmentedButton } from '@/kit/buttons/SegmentedButton';
import { ContainerSkeleton } from '@/kit/lists/ContainerSkeleton';
import { RequestErrorMessage } from '@/kit/lists/RequestErrorMessage';
import { SmallEmptyState } from '@/kit/lists/SmallEmptyState';
import { dropIncompleteCards } from '@/store/results/dropIncompleteCards';
import { SMALL_BASE_BASKETBALL_LINEUP_HEIGHT } from '@/theme/lineupResultsSizes';
import { SPACING } from '@/theme/sizes';
import { withFields } from '@/utils/withFields';
import { BasketballLineupWithoutReward } from './BasketballLineupWithoutReward';
import { FootballLineupWithoutReward } from './FootballLineupWithoutReward';
import type { useHallOfFame } from './useHallOfFame';

type HallOfFameProps = ReturnType<typeof useHallOfFame> & { managerNickname?: string };

const SELECTABLE_SPORTS = [Sports.VexaloFootball, Sports.VexaloBasketball];
const SKELETON_KEYS = [1, 2, 3];

const Lineups = ({ football, basketball, isFetching, refetch, managerNickname }: HallOfFameProps) => {
  const t = useT();
  if (!football && !basketball) {
    return isFetching ? (
      SKELETON_KEYS.map((key) => (
        <ContainerSkeleton key={key} height={SMALL_BASE_BASKETBALL_LINEUP_HEIGHT} width="100%" />
      ))
    ) : (
      <RequestErrorMessage onRetry={() => void refetch()} />
    );
  }
  // Lineups are only shown if the response contains player scores.
  const footballLineups = withFields(Object.values((football?.stats && football.lineups) ?? {}), 'lineup').map(
    dropIncompleteCards,
  );
  const basketballLineups = withFields(Object.values((basketball?.stats && basketball.lineups) ?? {}), 'lineup').map(
    dropIncompleteCards,
  );
  if (!footballLineups.length && !basketballLineups.length) {
    return <SmallEmptyState icon="star" withMarginTop={false} text={t('gallery.overview.emptyHallOfFame')} />;
  }
  return (
    <>
      {footballLineups.map((item) => (
        <FootballLineupWithoutReward
          key={item.lineup.LineupId}
          item={item}
          managerNickname={managerNickname}
          stats={football?.stats?.[item.competition?.GameWeek ?? '']}
        />
      ))}
      {basketballLineups.map((fullLineup) => (
        <BasketballLineupWithoutReward
          key={fullLineup.lineup.lineupId}
          fullLineup={fullLineup}
          managerNickname={managerNickname}
          stats={basketball?.stats?.[fullLineup.lineup.gwId]}
        />
      ))}
    </>
  );
};

/** The manager's best lineups, with selectors for the sport, scarcity and sort order. */
export const HallOfFame = (props: HallOfFameProps) => {
  const { sport, scarcity, order, changeFilters } = props;
  return (
    <View style={styles.column}>
      <SportSelector
        sports={SELECTABLE_SPORTS}
        selectedItemSelector={() => sport}
        onPress={(value) => changeFilters({ sport: value })}
      />
      <SegmentedButtonScarcitySelector
        selectedItemsSelector={() => scarcity}
        onPressItem={(value) => changeFilters({ scarcity: value })}
      />
      <SegmentedButton
        data={getOverviewSortList()}
        selectedItem={order}
        onPressItem={(value) => changeFilters({ order: value })}
      />
      <View style={styles.lineups}>
        <Lineups {...props} />
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  column: { gap: SPACING.s },
  lineups: {
    gap: SPACING.m,
    minHeight: SMALL_BASE_BASKETBALL_LINEUP_HEIGHT * 3 + SPACING.l * 4,
    paddingTop: SPACING.s,
  },
});
