import type { FlashListRef } from '@shopify/flash-list';
import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { PlayerAvatar } from '@/components/players/PlayerAvatar';
import { ScoutPlayersTabs } from '@/constants/scouting';
import { useWrite } from '@/hooks/useWrite';
import type { ExtendedListOption } from '@/i18n/listItems';
import { FilledButton } from '@/kit/buttons/FilledButton';
import { renderBottomSheetEmbeddedListItem } from '@/kit/filters/renderBottomSheetEmbeddedListItem';
import { SearchBar } from '@/kit/inputs/SearchBar';
import { Answer } from '@/kit/lists/Answer';
import { SkeletonColumn } from '@/kit/lists/SkeletonColumn';
import { useScrollToTopWhen } from '@/kit/lists/useScrollToTopWhen';
import { BottomSheetHeader } from '@/kit/sheets/BottomSheetHeader';
import { SheetList } from '@/kit/sheets/SheetList';
import { useBottomSheetInModal } from '@/kit/sheets/useBottomSheetInModal';
import { Body } from '@/kit/text/Body';
import type { ScreenProps } from '@/navigation/routeParameters';
import { navigate, navigateInTab } from '@/platform/navigation';
import type { AutocompleteResultRecord } from '@/records/scouting';
import { setScoutPlayersActiveTab } from '@/store/scouting/scoutPlayersSlice';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { togglePlayerInWatchlist } from '@/store/watchlists/operations';
import { loadWatchlistPlayers, searchPlayerForWatchlist } from '@/store/watchlists/pageOperations';
import { watchlistPlayers } from '@/store/watchlists/pagePlayers';
import {
  selectPlayerForWatchlistSearchQuery,
  selectPlayersFoundWithAutocomplete,
  selectWatchlistPageWatchlist,
} from '@/store/watchlists/pageSelectors';
import {
  resetAddPlayersToWatchlistModal,
  setPlayerForWatchlistSearchQuery,
} from '@/store/watchlists/watchlistPageSlice';
import { BOTTOM_SHEET_FORM_ITEM_HEIGHT, MAIN_CONTAINER_PADDING, SPACING } from '@/theme/sizes';

const rowOf = ({ item_id, item_name, TeamName, Picture, sport }: AutocompleteResultRecord) =>
  ({
    name: item_name,
    value: item_id,
    secondaryLabel: TeamName,
    CustomLeftColumnComponent: () => <PlayerAvatar small avatar={Picture} sport={sport} />,
  }) satisfies ExtendedListOption<string>;

/** Those who are hard to name can be found by what they are like. */
const AdvancedSearch = () => {
  const dispatch = useAppDispatch();
  const write = useWrite();
  const open = () => {
    navigateInTab('ScoutNavigator', 'ScoutPlayers', undefined);
    navigate('PlayerFinderFiltersModal');
    dispatch(setScoutPlayersActiveTab(ScoutPlayersTabs.playerFinder));
  };
  return (
    <View style={styles.advanced}>
      <Body size="small" colorRef="onSurfaceVariant" style={styles.text}>
        {write('watchlists.usePlayerFinder')}
      </Body>
      <FilledButton secondary title={write('scout.advancedSearch')} onPress={open} />
    </View>
  );
};

const waiting = <SkeletonColumn count={5} height={BOTTOM_SHEET_FORM_ITEM_HEIGHT} />;

const NOBODY: string[] = [];

/** Finds players by name. Each press puts one into the watchlist of the page below, or takes him out of it. */
export const AddPlayersToWatchlistModal = ({ route }: ScreenProps<'AddPlayersToWatchlistModal'>) => {
  const { routeId = '' } = route.params;
  const dispatch = useAppDispatch();
  const write = useWrite();
  const { BottomSheet, closeBottomSheet } = useBottomSheetInModal({
    backgroundColorRef: 'surfaceContainerHigh',
    enableDynamicSizing: false,
  });
  const text = useAppSelector(selectPlayerForWatchlistSearchQuery);
  const found = useAppSelector(selectPlayersFoundWithAutocomplete);
  const { loading, hasFailed } = useAppSelector(watchlistPlayers.of(routeId).select);
  // Whom to tick: until somebody is known to be in the list, anybody may be.
  const { id: watchlistId = '', playersIds } =
    useAppSelector((state) => selectWatchlistPageWatchlist(state, routeId)) ?? {};
  const isKnown = !!playersIds || !(loading || hasFailed);
  const rows = (found ?? []).map(rowOf);
  const list = useRef<FlashListRef<ReturnType<typeof rowOf>>>(null);
  useScrollToTopWhen(found, list);
  useEffect(() => () => void dispatch(resetAddPlayersToWatchlistModal()), [dispatch]);

  const search = (typed: string) => {
    dispatch(setPlayerForWatchlistSearchQuery(typed));
    void dispatch(searchPlayerForWatchlist());
  };
  return (
    <BottomSheet
      header={
        <BottomSheetHeader title={write('watchlists.addPlayersToWatchlist')} closeBottomSheet={closeBottomSheet} />
      }
    >
      <View style={styles.search}>
        <SearchBar placeholder={write('scout.searchForAPlayer')} searchInput={text} setSearchInput={search} />
      </View>
      <SheetList
        ref={list}
        data={isKnown ? rows : []}
        keyExtractor={({ value }) => value}
        renderItem={renderBottomSheetEmbeddedListItem({
          items: rows,
          multiChoice: true,
          selectedItemSelector: () => playersIds ?? NOBODY,
          onPressItem: (playerId: string) => void dispatch(togglePlayerInWatchlist(playerId, watchlistId)),
        })}
        ListEmptyComponent={
          <Answer
            to={
              rows.length
                ? { isFetching: loading, isError: hasFailed, refetch: () => dispatch(loadWatchlistPlayers(routeId)) }
                : { isFetching: false, isError: !found, refetch: () => dispatch(searchPlayerForWatchlist()) }
            }
            waiting={waiting}
            none={<AdvancedSearch />}
          />
        }
      />
    </BottomSheet>
  );
};

const styles = StyleSheet.create({
  search: { marginHorizontal: MAIN_CONTAINER_PADDING, marginVertical: SPACING.m },
  advanced: { gap: SPACING.m, paddingHorizontal: 50, paddingTop: SPACING.xl },
  text: { textAlign: 'center' },
});
