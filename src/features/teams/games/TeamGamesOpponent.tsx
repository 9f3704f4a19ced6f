import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { SEARCH_BAR_FULL_HEIGHT } from '@/features/teams/teamPageSizes';
import { useT } from '@/hooks/useT';
import { SearchBar } from '@/kit/inputs/SearchBar';
import { BottomSheetHeader, type BottomSheetHeaderProps } from '@/kit/sheets/BottomSheetHeader';
import { BottomSheetListWrapper } from '@/kit/sheets/BottomSheetListWrapper';
import { useBottomSheetInModal } from '@/kit/sheets/useBottomSheetInModal';
import type { ScreenProps } from '@/navigation/routeParameters';
import { setDynamicBottomSheetSearchInput } from '@/store/sheets/filterSheetSlice';
import { selectDynamicBottomSheetSearchInput } from '@/store/sheets/selectors';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { updatePastGamesFilters } from '@/store/teams/operations';
import {
  selectFormattedTeamOpponents,
  selectSelectedOpponentForPastGames,
  selectTeamOpponents,
} from '@/store/teams/selectors';
import { useGetTeamOpponentsQuery } from '@/store/teams/teamsApi';
import { WIDTH_WITH_PADDING } from '@/theme/sizes';

/** Search bar of a bottom sheet list. Clears the search text on unmount, because filter sheets share it. */
const BottomSheetListSearchBar = () => {
  const t = useT();
  const dispatch = useAppDispatch();
  useEffect(() => () => void dispatch(setDynamicBottomSheetSearchInput('')), [dispatch]);
  return (
    <SearchBar
      searchInputSelector={selectDynamicBottomSheetSearchInput}
      setSearchInput={(text) => dispatch(setDynamicBottomSheetSearchInput(text))}
      placeholder={t('filters.searchClub')}
    />
  );
};

const BottomSheetListSelectorHeader = (props: Pick<BottomSheetHeaderProps, 'title' | 'closeBottomSheet'>) => (
  <>
    <BottomSheetHeader {...props} />
    <View style={styles.search}>
      <BottomSheetListSearchBar />
    </View>
  </>
);

/** Filters a team's past games by opponent. */
export const TeamGamesOpponent = ({ route }: ScreenProps<'TeamGamesOpponent'>) => {
  const { teamId = '' } = route.params;
  const t = useT();
  const dispatch = useAppDispatch();
  const title = t('filters.selectOppTeam');
  const opponentsRequest = useGetTeamOpponentsQuery({ teamId }, { skip: !teamId });
  const opponents = useAppSelector((state) => selectTeamOpponents(state, teamId));
  const { BottomSheet, closeBottomSheet } = useBottomSheetInModal({
    backgroundColorRef: 'surfaceContainerHigh',
    enableDynamicSizing: false,
  });
  return (
    <BottomSheet header={<BottomSheetListSelectorHeader title={title} closeBottomSheet={closeBottomSheet} />}>
      <BottomSheetListWrapper
        isShown
        goBack={closeBottomSheet}
        list={{
          id: 'opponents',
          title,
          itemsSelector: (state) => selectFormattedTeamOpponents(state, teamId),
          selectorFunction: (state) => selectSelectedOpponentForPastGames(state, teamId),
          onPressItem: (opponentId) => dispatch(updatePastGamesFilters(teamId, { opponentId })),
          request: { ...opponentsRequest, currentData: opponents },
        }}
      />
    </BottomSheet>
  );
};

const styles = StyleSheet.create({
  search: { alignSelf: 'center', height: SEARCH_BAR_FULL_HEIGHT, justifyContent: 'center', width: WIDTH_WITH_PADDING },
});
