import { StyleSheet, View } from 'react-native';
import { Sports } from '@/constants/sports';
import { useAndroidBackHandler } from '@/hooks/useAndroidBackHandler';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useT } from '@/hooks/useT';
import { IconButton } from '@/kit/buttons/IconButton';
import { CustomStatusbar } from '@/kit/CustomStatusbar';
import { SearchBar } from '@/kit/inputs/SearchBar';
import { Title } from '@/kit/text/Title';
import { ThemedView } from '@/kit/themed/ThemedView';
import {
  searchByNameDisabled,
  setSearchByNameEnabled,
  setSearchByNameInput,
} from '@/store/lineupBuilder/lineupBuilderSlice';
import { selectFiltersNumber, selectPreferencesNumber } from '@/store/lineupBuilder/selectionCounts';
import {
  selectIsLineupBuilderFootball,
  selectLineupBuilderFootballPositionSelected,
  selectLineupBuilderSearchByNameEnabled,
  selectLineupBuilderSearchByNameInput,
  selectLineupBuilderSport,
} from '@/store/lineupBuilder/selectors';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { singleLine } from '@/theme/fonts';
import { MAIN_CONTAINER_PADDING, SPACING } from '@/theme/sizes';
import { LINEUP_BUILDER_SELECTION_MAIN_HEADER_HEIGHT } from './selectionSizes';

const RightIcons = () => {
  const dispatch = useAppDispatch();
  const push = useNavigationPush();
  const sport = useAppSelector(selectLineupBuilderSport);
  const filtersRoute =
    sport === Sports.VexaloFootball ? 'LineupBuilderFiltersFootball' : 'LineupBuilderFiltersBasketball';
  return (
    <View style={styles.icons}>
      <IconButton white icon="Search" onPress={() => dispatch(setSearchByNameEnabled(true))} />
      {sport !== Sports.VexaloBaseball && (
        <IconButton
          white
          icon="FilterAlt"
          notificationCountSelector={selectFiltersNumber}
          onPress={() => push(filtersRoute)}
        />
      )}
      <IconButton
        white
        icon="Tune"
        notificationCountSelector={selectPreferencesNumber}
        onPress={() => push('LineupBuilderPreferences')}
      />
    </View>
  );
};

/** Header with the title or the search bar. `leave` also handles Android's back button. */
export const LineupSelectionMainHeader = ({ leave }: { leave: () => void }) => {
  const t = useT();
  const dispatch = useAppDispatch();
  const isFootball = useAppSelector(selectIsLineupBuilderFootball);
  const position = useAppSelector(selectLineupBuilderFootballPositionSelected);
  const isSearching = useAppSelector(selectLineupBuilderSearchByNameEnabled);
  useAndroidBackHandler(leave);
  return (
    <ThemedView backgroundColorRef="secondaryFixed" style={styles.header}>
      <CustomStatusbar />
      {isSearching ? (
        <SearchBar
          dynamic
          onSecondary
          searchInputSelector={selectLineupBuilderSearchByNameInput}
          setSearchInput={(text) => dispatch(setSearchByNameInput(text))}
          closeSearch={() => dispatch(searchByNameDisabled())}
        />
      ) : (
        <>
          <IconButton white icon="ChevronLeft" onPress={leave} />
          <Title colorRef="white" role="heading" style={styles.title} {...singleLine}>
            {t(`lineupBuilder.selection.${isFootball ? position : 'selectPlayers'}`)}
          </Title>
          <RightIcons />
        </>
      )}
    </ThemedView>
  );
};

const styles = StyleSheet.create({
  header: {
    alignItems: 'center',
    flexDirection: 'row',
    height: LINEUP_BUILDER_SELECTION_MAIN_HEADER_HEIGHT,
    paddingHorizontal: MAIN_CONTAINER_PADDING,
    width: '100%',
    zIndex: 20,
  },
  title: { flex: 1, marginRight: SPACING.xxs },
  icons: { flexDirection: 'row', gap: SPACING.xxs },
});
