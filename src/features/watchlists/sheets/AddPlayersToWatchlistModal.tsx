import type { FlashListRef } from '@shopify/flash-list';
import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { PlayerAvatar } from '@/components/players/PlayerAvatar';
import { ScoutPlayersTabs } from '@/constants/scouting';
import { useT } from '@/hooks/useT';
import type { ExtendedListOption } from '@/i18n/listItems';
import { FilledButton } from '@/kit/buttons/FilledButton';
import { renderBottomSheetEmbeddedListItem } from '@/kit/filters/renderBottomSheetEmbeddedListItem';
import { SearchBar } from '@/kit/inputs/SearchBar';
import { RequestResult } from '@/kit/lists/RequestResult';
import { SkeletonColumn } from '@/kit/lists/SkeletonColumn';
import { useScrollToTopOnChange } from '@/kit/lists/useScrollToTopOnChange';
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
import { searchPlayerForWatchlist } from '@/store/watchlists/pageOperations';
import { getWatchlistPlayers, watchlistPlayers } from '@/store/watchlists/pagePlayers';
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

const toPlayerOption = ({ item_id, item_name, TeamName, Picture, sport }: AutocompleteResultRecord) =>
  ({
    name: item_name,
    value: item_id,
    secondaryLabel: TeamName,
    CustomLeftColumnComponent: () => <PlayerAvatar small avatar={Picture} sport={sport} />,
  }) satisfies ExtendedListOption<string>;

/**
 * Prompts the user to open the player finder, which searches by criteria instead of by name. Shown while there are no
 * search results.
 */
const AdvancedSearchPrompt = () => {
  const dispatch = useAppDispatch();
  const t = useT();
  const openPlayerFinder = () => {
    navigateInTab('ScoutNavigator', 'ScoutPlayers', undefined);
    navigate('PlayerFinderFiltersModal');
    dispatch(setScoutPlayersActiveTab(ScoutPlayersTabs.playerFinder));
  };
  return (
    <View style={styles.advanced}>
      <Body size="small" colorRef="onSurfaceVariant" style={styles.text}>
        {t('watchlists.usePlayerFinder')}
      </Body>
      <FilledButton secondary title={t('scout.advancedSearch')} onPress={openPlayerFinder} />
    </View>
  );
};

const playersSkeleton = <SkeletonColumn count={5} height={BOTTOM_SHEET_FORM_ITEM_HEIGHT} />;

const NO_PLAYER_IDS: string[] = [];

/** Searches for players by name. Tapping a player adds them to the open watchlist or removes them from it. */
export const AddPlayersToWatchlistModal = ({ route }: ScreenProps<'AddPlayersToWatchlistModal'>) => {
  const { routeId = '' } = route.params;
  const dispatch = useAppDispatch();
  const t = useT();
  const { BottomSheet, closeBottomSheet } = useBottomSheetInModal({
    backgroundColorRef: 'surfaceContainerHigh',
    enableDynamicSizing: false,
  });
  const searchText = useAppSelector(selectPlayerForWatchlistSearchQuery);
  const foundPlayers = useAppSelector(selectPlayersFoundWithAutocomplete);
  const { loading, hasFailed } = useAppSelector(watchlistPlayers.of(routeId).select);
  // The search results stay hidden until the watchlist's players have loaded. Before that, players in the watchlist
  // would look unselected.
  const { id: watchlistId = '', playersIds } =
    useAppSelector((state) => selectWatchlistPageWatchlist(state, routeId)) ?? {};
  const hasLoadedPlayers = !!playersIds || !(loading || hasFailed);
  const playerOptions = (foundPlayers ?? []).map(toPlayerOption);
  const listRef = useRef<FlashListRef<ReturnType<typeof toPlayerOption>>>(null);
  useScrollToTopOnChange(foundPlayers, listRef);
  useEffect(() => () => void dispatch(resetAddPlayersToWatchlistModal()), [dispatch]);

  const searchPlayers = (newText: string) => {
    dispatch(setPlayerForWatchlistSearchQuery(newText));
    void dispatch(searchPlayerForWatchlist());
  };
  return (
    <BottomSheet
      header={<BottomSheetHeader title={t('watchlists.addPlayersToWatchlist')} closeBottomSheet={closeBottomSheet} />}
    >
      <View style={styles.search}>
        <SearchBar placeholder={t('scout.searchForAPlayer')} searchInput={searchText} setSearchInput={searchPlayers} />
      </View>
      <SheetList
        embedded
        ref={listRef}
        data={hasLoadedPlayers ? playerOptions : []}
        keyExtractor={({ value }) => value}
        renderItem={renderBottomSheetEmbeddedListItem({
          items: playerOptions,
          multiChoice: true,
          selectedItemSelector: () => playersIds ?? NO_PLAYER_IDS,
          onPressItem: (playerId: string) => void dispatch(togglePlayerInWatchlist(playerId, watchlistId)),
        })}
        ListEmptyComponent={
          <RequestResult
            request={
              playerOptions.length
                ? { isFetching: loading, isError: hasFailed, refetch: () => dispatch(getWatchlistPlayers({ routeId })) }
                : { isFetching: false, isError: !foundPlayers, refetch: () => dispatch(searchPlayerForWatchlist()) }
            }
            loading={playersSkeleton}
            empty={<AdvancedSearchPrompt />}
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
