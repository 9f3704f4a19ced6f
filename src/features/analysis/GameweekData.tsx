import { StyleSheet, View } from 'react-native';
import { Controls } from '@/components/gameweeks/Controls';
import { GameweekCenterPageHeader } from '@/components/gameweeks/GameweekCenterPageHeader';
import { PlayerCard } from '@/components/players/PlayerCard';
import { GameweekStatus } from '@/constants/gameweeks';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useWrite } from '@/hooks/useWrite';
import { getAllPositions } from '@/i18n/positionOptions';
import { PullDownButton } from '@/kit/buttons/PullDownButton';
import { CustomStatusbar } from '@/kit/CustomStatusbar';
import { RefreshControlCustom } from '@/kit/lists/RefreshControlCustom';
import { StandardPageInnerContainer } from '@/kit/lists/StandardPageInnerContainer';
import { ThemedView } from '@/kit/themed/ThemedView';
import { refreshPerformers, updatePerformers } from '@/store/analysis/choices';
import { fetchGameweekPerformers, fetchMoreGameweekPerformers } from '@/store/analysis/operations';
import {
  selectGameweekPerformersAnswer,
  selectGameweekPerformersEndReached,
  selectGameweekPerformersIds,
  selectGameweekPerformersLoading,
  selectGameweekPerformersRefreshing,
  selectMoreGameweekPerformersAnswer,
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
import { PerformersLoading } from './PerformersLoading';

/** The players of the gameweek by what they scored. */
export const GameweekData = () => {
  const write = useWrite();
  return (
    <ThemedView backgroundColorRef="secondaryFixed" style={styles.page}>
      <CustomStatusbar />
      <GameweekCenterPageHeader page="GameweekData" title={write('gwCenter.landing.gameweekData')} />
      <StandardPageInnerContainer>
        <GameweekPerformers />
      </StandardPageInnerContainer>
    </ThemedView>
  );
};

const getKey = (id: string) => id;
const renderPerformer = ({ item }: { item: string }) => (
  <View style={styles.performer}>
    <PlayerCard playerStatsByGameId={item} />
  </View>
);

const GameweekPerformers = () => {
  const dispatch = useAppDispatch();
  const ids = useAppSelector(selectGameweekPerformersIds);
  const answer = useAppSelector(selectGameweekPerformersAnswer);
  const isLoading = useAppSelector(selectGameweekPerformersLoading);
  const more = useAppSelector(selectMoreGameweekPerformersAnswer);
  const isRefreshing = useAppSelector(selectGameweekPerformersRefreshing);
  const isEndReached = useAppSelector(selectGameweekPerformersEndReached);
  const isOwnOnly = useAppSelector(selectUserPlayersOnly);
  const hasBegun = useAppSelector(selectGameweekCenterSelectedGameweekStatus) !== GameweekStatus.future;

  const load = () => void dispatch(fetchGameweekPerformers());
  const loadMore = () => void dispatch(fetchMoreGameweekPerformers());
  const mayLoadMore = ids.length > 0 && !isOwnOnly && !isEndReached && more !== 'awaited' && more !== 'failed';
  return (
    <AnalysisList
      rows={ids}
      answer={answer}
      load={load}
      loading={<PerformersLoading />}
      more={more}
      isOwnOnly={isOwnOnly && hasBegun}
      loadMore={loadMore}
      shown={useAppSelector(selectGameweekCenterSelectedGameWeekId)}
      update={(isAtTop) => dispatch(updatePerformers(isAtTop))}
      keyExtractor={getKey}
      renderItem={renderPerformer}
      ListHeaderComponent={<PerformersFlatListsHeader />}
      onEndReached={() => mayLoadMore && loadMore()}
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
    <Controls onPressFilters={() => push('PerformersFilters')}>
      <PullDownButton neutralOpaqueBackground label={label} onPress={() => push('PerformersPosition')} />
    </Controls>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1 },
  performer: { paddingHorizontal: MAIN_CONTAINER_PADDING },
});
