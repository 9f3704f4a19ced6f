import { StyleSheet } from 'react-native';
import { GameweekCenterPageHeader } from '@/components/gameweeks/GameweekCenterPageHeader';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useWrite } from '@/hooks/useWrite';
import { CustomStatusbar } from '@/kit/CustomStatusbar';
import { Answer } from '@/kit/lists/Answer';
import { StandardPageInnerContainer } from '@/kit/lists/StandardPageInnerContainer';
import { ThemedView } from '@/kit/themed/ThemedView';
import { startManagersWatchlist } from '@/store/results/managersWatchlistEditorSlice';
import { useAppDispatch } from '@/store/store';
import { ManagersEmptyHeader } from './ManagersEmptyHeader';
import { ManagersFlatlistFootball } from './ManagersFlatlistFootball';
import { ManagerWatchListsHeaderSkeleton, ManagerWatchListsLoadingSkeleton } from './ManagersSkeletons';
import { useManagersWatchlists } from './useManagersWatchlists';

/** How the managers of a watchlist do in the selected gameweek. */
export const ManagersWatchlists = () => {
  const write = useWrite();
  const dispatch = useAppDispatch();
  const push = useNavigationPush();
  const watchlists = useManagersWatchlists();
  const create = () => {
    dispatch(startManagersWatchlist({}));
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
        title={write('gwCenter.landing.managerWatchlists')}
        iconRight={{
          icon: 'Sort',
          label: write('gwCenter.managers.selectSortOrder'),
          onPress: () => push('ManagersSortOrder'),
        }}
        secondIconRight={{
          icon: 'Add',
          label: write('gwCenter.managers.createWatchlist'),
          onPress: create,
        }}
      />
      <StandardPageInnerContainer>
        <Answer
          to={watchlists}
          isThere={watchlists.hasWatchlists}
          waiting={skeleton}
          none={<ManagersEmptyHeader onCreate={create} />}
        >
          <ManagersFlatlistFootball />
        </Answer>
      </StandardPageInnerContainer>
    </ThemedView>
  );
};

const styles = StyleSheet.create({ page: { flex: 1 } });
