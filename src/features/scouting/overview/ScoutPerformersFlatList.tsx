import { StyleSheet, View } from 'react-native';
import { GameweekCenterFootballTabs } from '@/constants/gameweeks';
import { Sports } from '@/constants/sports';
import { SCOUT_PLAYERS_OVERVIEW_HEIGHT } from '@/features/scouting/scoutingSizes';
import { useT } from '@/hooks/useT';
import { getFootballPositionsShort } from '@/i18n/positionOptions';
import { SegmentedButton } from '@/kit/buttons/SegmentedButton';
import { TextButton } from '@/kit/buttons/TextButton';
import { navigate, popToTop } from '@/platform/navigation';
import type { GameweekPerformerRecord } from '@/records/analysis';
import { setUserPlayersOnly } from '@/store/analysis/gameweekPerformersSlice';
import { setGameweekCenterTab } from '@/store/gameweeks/gameweekCenterSlice';
import { changeGameweekCenterSport } from '@/store/gameweeks/selection';
import {
  setScoutPlayersPerformersSelectedPosition,
  setScoutPlayersPerformersSelectedPositionFromIndex,
} from '@/store/scouting/scoutPlayersSlice';
import {
  selectScoutPlayersPerformers,
  selectScoutPlayersPerformersPosition,
  selectScoutPlayersPerformersPositionIndex,
} from '@/store/scouting/selectors';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { layout, MAIN_CONTAINER_PADDING, SPACING } from '@/theme/sizes';
import { Carousel } from './Carousel';
import { PerformerCard } from './PerformerCard';

const renderPerformersColumn = ({ item }: { item: GameweekPerformerRecord[] }) => (
  <View collapsable={false} style={styles.page}>
    {item.map((performer) => (
      <PerformerCard key={performer.player.PlayerId} performer={performer} />
    ))}
  </View>
);

/** The best football players of the current or previous gameweek, with one page per position. */
export const ScoutPerformersFlatList = () => {
  const dispatch = useAppDispatch();
  const t = useT();
  const performers = useAppSelector(selectScoutPlayersPerformers);
  const positionIndex = useAppSelector(selectScoutPlayersPerformersPositionIndex);
  const selectPositionByIndex = (pageIndex: number) =>
    void dispatch(setScoutPlayersPerformersSelectedPositionFromIndex(pageIndex));

  const seeMore = () => {
    dispatch(setUserPlayersOnly(false));
    dispatch(setGameweekCenterTab(GameweekCenterFootballTabs.players));
    void dispatch(changeGameweekCenterSport(Sports.VexaloFootball));
    navigate('GameweekCenterNavigator');
    popToTop();
  };
  return (
    <View style={styles.section}>
      <View style={styles.positions}>
        <SegmentedButton
          data={getFootballPositionsShort()}
          selector={selectScoutPlayersPerformersPosition}
          onPressItem={(position) => dispatch(setScoutPlayersPerformersSelectedPosition(position))}
        />
      </View>
      <Carousel
        data={performers}
        keyExtractor={(_, pageIndex) => String(pageIndex)}
        renderItem={renderPerformersColumn}
        index={positionIndex}
        onPageShown={selectPositionByIndex}
      />
      <TextButton primary title={t('scout.seeMore')} onPress={seeMore} />
    </View>
  );
};

const styles = StyleSheet.create({
  section: { gap: SPACING.s },
  positions: { paddingHorizontal: MAIN_CONTAINER_PADDING },
  page: {
    height: SCOUT_PLAYERS_OVERVIEW_HEIGHT,
    justifyContent: 'space-between',
    paddingHorizontal: MAIN_CONTAINER_PADDING,
    width: layout.width,
  },
});
