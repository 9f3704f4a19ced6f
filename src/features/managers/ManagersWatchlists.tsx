import { StyleSheet } from 'react-native';
import { GameweekCenterPageHeader } from '@/components/gameweeks/GameweekCenterPageHeader';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useT } from '@/hooks/useT';
import { CustomStatusbar } from '@/kit/CustomStatusbar';
import { RequestResult } from '@/kit/lists/RequestResult';
import { StandardPageInnerContainer } from '@/kit/lists/StandardPageInnerContainer';
import { ThemedView } from '@/kit/themed/ThemedView';
import { resetManagersWatchlistEditor } from '@/store/results/managersWatchlistEditorSlice';
import { useAppDispatch } from '@/store/store';
import { ManagersEmptyHeader } from './ManagersEmptyHeader';
import { ManagersFlatlistFootball } from './ManagersFlatlistFootball';
import { ManagerWatchListsHeaderSkeleton, ManagerWatchListsLoadingSkeleton } from './ManagersSkeletons';
import { useManagersWatchlists } from './useManagersWatchlists';

/** Screen with the results of a watchlist's managers in the selected gameweek. */
export const ManagersWatchlists = () => {
  const t = useT();
  const dispatch = useAppDispatch();
  const push = useNavigationPush();
  const watchlistsRequest = useManagersWatchlists();
  const createWatchlist = () => {
    dispatch(resetManagersWatchlistEditor({}));
    push('NewWatchListModal', { isAddition: false, isCreation: true });
  };
  const skeleton = (
    <>
      <ManagerWatchListsHeaderSkeleton />
      <ManagerWatchListsLoadingSkeleton />
    </>
  );
  return (
    <ThemedView backgroundColorRef="secondaryFixed" style={styles.page}>
      <CustomStatusbar />
      <GameweekCenterPageHeader
        page="ManagersWatchlists"
        title={t('gwCenter.landing.managerWatchlists')}
        iconRight={{
          icon: 'Sort',
          label: t('gwCenter.managers.selectSortOrder'),
          onPress: () => push('ManagersSortOrder'),
        }}
        secondIconRight={{
          icon: 'Add',
          label: t('gwCenter.managers.createWatchlist'),
          onPress: createWatchlist,
        }}
      />
      <StandardPageInnerContainer>
        <RequestResult
          request={watchlistsRequest}
          hasData={watchlistsRequest.hasWatchlists}
          loading={skeleton}
          empty={<ManagersEmptyHeader onCreate={createWatchlist} />}
        >
          <ManagersFlatlistFootball />
        </RequestResult>
      </StandardPageInnerContainer>
    </ThemedView>
  );
};

const styles = StyleSheet.create({ page: { flex: 1 } });
