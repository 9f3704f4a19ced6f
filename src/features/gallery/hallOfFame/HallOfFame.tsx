import { StyleSheet, View } from 'react-native';
import { SegmentedButtonScarcitySelector } from '@/components/filters/SegmentedButtonScarcitySelector';
import { SportSelector } from '@/components/filters/SportSelector';
import { Sports } from '@/constants/sports';
import { useWrite } from '@/hooks/useWrite';
import { getOverviewSortList } from '@/i18n/galleryOptions';
import { SegmentedButton } from '@/kit/buttons/SegmentedButton';
import { ContainerSkeleton } from '@/kit/lists/ContainerSkeleton';
import { RequestFailure } from '@/kit/lists/RequestFailure';
import { SmallEmptyState } from '@/kit/lists/SmallEmptyState';
import { withWholeCards } from '@/store/results/withWholeCards';
import { SMALL_BASE_BASKETBALL_LINEUP_HEIGHT } from '@/theme/lineupResultsSizes';
import { SPACING } from '@/theme/sizes';
import { entriesWith } from '@/utils/entriesWith';
import { BasketballLineupWithoutReward } from './BasketballLineupWithoutReward';
import { FootballLineupWithoutReward } from './FootballLineupWithoutReward';
import type { useHallOfFame } from './useHallOfFame';

type HallOfFameProps = ReturnType<typeof useHallOfFame> & { managerNickname?: string };

const SPORTS = [Sports.VexaloFootball, Sports.VexaloBasketball];
const SKELETONS = [1, 2, 3];

const Lineups = ({ football, basketball, isFetching, refetch, managerNickname }: HallOfFameProps) => {
  const write = useWrite();
  if (!football && !basketball) {
    return isFetching ? (
      SKELETONS.map((place) => (
        <ContainerSkeleton key={place} height={SMALL_BASE_BASKETBALL_LINEUP_HEIGHT} width="100%" />
      ))
    ) : (
      <RequestFailure onRetry={() => void refetch()} />
    );
  }
  // Without any player's score there is nothing to show of them.
  const ofFootball = entriesWith(Object.values((football?.stats && football.lineups) ?? {}), 'lineup').map(
    withWholeCards,
  );
  const ofBasketball = entriesWith(Object.values((basketball?.stats && basketball.lineups) ?? {}), 'lineup').map(
    withWholeCards,
  );
  if (!ofFootball.length && !ofBasketball.length) {
    return <SmallEmptyState icon="star" withMarginTop={false} text={write('gallery.overview.emptyHallOfFame')} />;
  }
  return (
    <>
      {ofFootball.map((item) => (
        <FootballLineupWithoutReward
          key={item.lineup.LineupId}
          item={item}
          managerNickname={managerNickname}
          stats={football?.stats?.[item.competition?.GameWeek ?? '']}
        />
      ))}
      {ofBasketball.map((fullLineup) => (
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

/** The manager's best lineups. */
export const HallOfFame = (props: HallOfFameProps) => {
  const { sport, scarcity, order, choose } = props;
  return (
    <View style={styles.column}>
      <SportSelector sports={SPORTS} selectedItemSelector={() => sport} onPress={(next) => choose({ sport: next })} />
      <SegmentedButtonScarcitySelector
        selectedItemsSelector={() => scarcity}
        onPressItem={(next) => choose({ scarcity: next })}
      />
      <SegmentedButton
        data={getOverviewSortList()}
        selectedItem={order}
        onPressItem={(next) => choose({ order: next })}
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
