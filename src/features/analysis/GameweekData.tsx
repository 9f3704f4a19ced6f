import { StyleSheet, View } from 'react-native';
import { GameweekCenterPageHeader } from '@/components/gameweeks/GameweekCenterPageHeader';
import { ListControls } from '@/components/gameweeks/ListControls';
import { PlayerCard } from '@/components/players/PlayerCard';
import { GameweekStatus } from '@/constants/gameweeks';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useT } from '@/hooks/useT';
import { getAllPositions } from '@/i18n/positionOptions';
import { PullDownButton } from '@/kit/buttons/PullDownButton';
import { CustomStatusbar } from '@/kit/CustomStatusbar';
import { RefreshControlCustom } from '@/kit/lists/RefreshControlCustom';
import { StandardPageInnerContainer } from '@/kit/lists/StandardPageInnerContainer';
import { ThemedView } from '@/kit/themed/ThemedView';
import { refreshPerformers, fetchPerformersIfOutdated } from '@/store/analysis/choices';
import { fetchGameweekPerformers, fetchMoreGameweekPerformers } from '@/store/analysis/operations';
import {
  selectGameweekPerformersStatus,
  selectGameweekPerformersEndReached,
  selectGameweekPerformersIds,
  selectGameweekPerformersLoading,
  selectGameweekPerformersRefreshing,
  selectPerformersNextPageStatus,
  selectPerformersPosition,
  selectUserPlayersOnly,
} from '@/store/analysis/performersSelectors';
import {
  selectGameweekCenterSelectedGameWeekId,
  selectGameweekCenterSelectedGameweekStatus,
} from '@/store/gameweeks/gameweekCenterSelectors';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { MAIN_CONTAINER_PADDING } from '@/theme/sizes';
import { AnalysisList } from './AnalysisList';
import { PerformersSkeleton } from './PerformersSkeleton';

/** The gameweek's players, ranked by score. */
export const GameweekData = () => {
  const t = useT();
  return (
    <ThemedView backgroundColorRef="secondaryFixed" style={styles.page}>
      <CustomStatusbar />
      <GameweekCenterPageHeader page="GameweekData" title={t('gwCenter.landing.gameweekData')} />
      <StandardPageInnerContainer>
        <GameweekPerformers />
      </StandardPageInnerContainer>
    </ThemedView>
  );
};

const getPerformerKey = (id: string) => id;
const renderPerformer = ({ item }: { item: string }) => (
  <View style={styles.performer}>
    <PlayerCard playerStatsByGameId={item} />
  </View>
);

const GameweekPerformers = () => {
  const dispatch = useAppDispatch();
  const performerIds = useAppSelector(selectGameweekPerformersIds);
  const status = useAppSelector(selectGameweekPerformersStatus);
  const isLoading = useAppSelector(selectGameweekPerformersLoading);
  const nextPageStatus = useAppSelector(selectPerformersNextPageStatus);
  const isRefreshing = useAppSelector(selectGameweekPerformersRefreshing);
  const isEndReached = useAppSelector(selectGameweekPerformersEndReached);
  const isOwnPlayersOnly = useAppSelector(selectUserPlayersOnly);
  const hasStarted = useAppSelector(selectGameweekCenterSelectedGameweekStatus) !== GameweekStatus.future;

  const loadPerformers = () => void dispatch(fetchGameweekPerformers());
  const loadMorePerformers = () => void dispatch(fetchMoreGameweekPerformers());
  const canLoadMore =
    performerIds.length > 0 &&
    !isOwnPlayersOnly &&
    !isEndReached &&
    nextPageStatus !== 'pending' &&
    nextPageStatus !== 'failed';
  return (
    <AnalysisList
      rows={performerIds}
      status={status}
      load={loadPerformers}
      loading={<PerformersSkeleton />}
      loadMoreStatus={nextPageStatus}
      isOwnPlayersOnly={isOwnPlayersOnly && hasStarted}
      loadMore={loadMorePerformers}
      autoRefreshKey={useAppSelector(selectGameweekCenterSelectedGameWeekId)}
      update={(isAtTop) => dispatch(fetchPerformersIfOutdated(isAtTop))}
      keyExtractor={getPerformerKey}
      renderItem={renderPerformer}
      ListHeaderComponent={<PerformersFlatListsHeader />}
      onEndReached={() => canLoadMore && loadMorePerformers()}
      onEndReachedThreshold={0.3}
      refreshControl={
        <RefreshControlCustom
          refreshing={isRefreshing}
          onRefresh={() => !isLoading && void dispatch(refreshPerformers())}
        />
      }
    />
  );
};

const PerformersFlatListsHeader = () => {
  const push = useNavigationPush();
  const position = useAppSelector(selectPerformersPosition);
  const label = getAllPositions().find(({ value }) => value === position)?.name;
  return (
    <ListControls onPressFilters={() => push('PerformersFilters')}>
      <PullDownButton neutralOpaqueBackground label={label} onPress={() => push('PerformersPosition')} />
    </ListControls>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1 },
  performer: { paddingHorizontal: MAIN_CONTAINER_PADDING },
});
