import type { FlashListRef } from '@shopify/flash-list';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PrivacyTag } from '@/components/watchlists/PrivacyTag';
import { useGoBack } from '@/hooks/useGoBack';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useT } from '@/hooks/useT';
import { useTranslate } from '@/hooks/useTranslate';
import type { ExtendedListOption } from '@/i18n/listItems';
import { FilledButton } from '@/kit/buttons/FilledButton';
import { renderBottomSheetEmbeddedListItem } from '@/kit/filters/renderBottomSheetEmbeddedListItem';
import { SearchBar } from '@/kit/inputs/SearchBar';
import { RequestErrorMessage } from '@/kit/lists/RequestErrorMessage';
import { SkeletonColumn } from '@/kit/lists/SkeletonColumn';
import { SmallEmptyState } from '@/kit/lists/SmallEmptyState';
import { useScrollToTopOnChange } from '@/kit/lists/useScrollToTopOnChange';
import { BottomSheetHeader } from '@/kit/sheets/BottomSheetHeader';
import { SheetList } from '@/kit/sheets/SheetList';
import { useBottomSheetInModal } from '@/kit/sheets/useBottomSheetInModal';
import { ThemedView } from '@/kit/themed/ThemedView';
import type { ScreenProps } from '@/navigation/routeParameters';
import type { PlayerWatchlistLinkRecord } from '@/records/watchlists';
import { useAppDispatch } from '@/store/store';
import { savePlayerLinksToWatchlists, useGetPlayerLinksToWatchlistsQuery } from '@/store/watchlists/playerLinks';
import { layout, MAIN_CONTAINER_PADDING, SPACING, BOTTOM_SHEET_TALL_FORM_ITEM_HEIGHT } from '@/theme/sizes';
import { getNewValuesOnPressItem } from '@/utils/filters';
import { matchesSearch } from '@/utils/foldAccents';
import { getSportEmoji } from '@/utils/getSportEmoji';
import { upperFirst } from '@/utils/upperFirst';

const NONE: PlayerWatchlistLinkRecord[] = [];

/** Lets the user choose which of their watchlists include a player. */
export const PlayerLinksToWatchlistsModal = ({ route }: ScreenProps<'PlayerLinksToWatchlistsModal'>) => {
  const { playerId, playerName } = route.params;
  const dispatch = useAppDispatch();
  const translate = useTranslate();
  const t = useT();
  const push = useNavigationPush();
  const goBack = useGoBack();
  const closeRoute = () => goBack();
  const { BottomSheet, closeBottomSheet } = useBottomSheetInModal({
    backgroundColorRef: 'surfaceContainerHigh',
    enableDynamicSizing: false,
    onClose: closeRoute,
  });
  const { data: links = NONE, isSuccess, isError, refetch } = useGetPlayerLinksToWatchlistsQuery(playerId);
  const [searchText, setSearchText] = useState('');
  const listRef = useRef<FlashListRef<ExtendedListOption<string>>>(null);
  useScrollToTopOnChange(searchText, listRef);
  /** Ids of the watchlists that the user has checked or unchecked. */
  const [toggledIds, setToggledIds] = useState<string[]>([]);
  const [isSaving, setIsSaving] = useState(false);
  const selectedIds = links
    .filter((link) => link.isItemInWatchlist !== toggledIds.includes(link.id))
    .map(({ id }) => id);

  const saveLinks = async () => {
    // saving an empty list would remove the player from all watchlists if the response was incomplete
    if (!links.length) return closeBottomSheet();
    setIsSaving(true);
    const isSaved = await dispatch(savePlayerLinksToWatchlists({ playerId, links, watchlistIds: selectedIds }));
    setIsSaving(false);
    if (isSaved) closeBottomSheet();
  };
  const openCreateModal = () => {
    closeRoute();
    push('CreateWatchlistModal', route.params);
  };

  const toWatchlistOption = ({
    id,
    name,
    nbItems = 0,
    sport,
    privacy,
  }: PlayerWatchlistLinkRecord): ExtendedListOption<string> => ({
    name,
    value: id,
    secondaryLabel: `${nbItems} ${translate('player.player', { count: nbItems })} · ${getSportEmoji(sport)}`,
    CustomRightColumnComponent: () => <PrivacyTag privacy={privacy} />,
  });
  // Watchlists that already include the player come first. Checking or unchecking one doesn't move it.
  const watchlistOptions = links
    .filter(({ name }) => matchesSearch(searchText, name))
    .sort((a, b) => Number(b.isItemInWatchlist) - Number(a.isItemInWatchlist))
    .map(toWatchlistOption);
  const getEmptyState = () => {
    if (isError) return <RequestErrorMessage onRetry={() => void refetch()} />;
    if (!isSuccess) return <SkeletonColumn count={5} height={BOTTOM_SHEET_TALL_FORM_ITEM_HEIGHT} />;
    const message = translate(searchText ? 'watchlists.noWatchlistMatch' : 'watchlists.noWatchlist');
    return <SmallEmptyState icon="pin" text={upperFirst(message)} />;
  };
  return (
    <BottomSheet
      header={
        <BottomSheetHeader
          title={t('watchlists.addToWatchlist')}
          subtitle={playerName}
          closeBottomSheet={closeBottomSheet}
        />
      }
      footer={
        <ThemedView backgroundColorRef="surfaceContainerHigh" style={styles.footer}>
          <View style={styles.button}>
            <FilledButton secondary title={t('watchlists.watchlistPage.createWatchlist')} onPress={openCreateModal} />
          </View>
          <View style={styles.button}>
            <FilledButton
              primary
              disabled={!isSuccess}
              isLoading={isSaving}
              title={t('buttons.save')}
              onPress={() => void saveLinks()}
            />
          </View>
        </ThemedView>
      }
      isSaving={isSaving}
    >
      <View style={styles.search}>
        <SearchBar
          placeholder={t('watchlists.searchCommunity')}
          searchInput={searchText}
          setSearchInput={setSearchText}
        />
      </View>
      <SheetList
        embedded
        ref={listRef}
        data={watchlistOptions}
        keyExtractor={({ value = '' }) => value}
        renderItem={renderBottomSheetEmbeddedListItem({
          items: watchlistOptions,
          multiChoice: true,
          selectedItemSelector: () => selectedIds,
          onPressItem: (id: string) => setToggledIds(getNewValuesOnPressItem(toggledIds, id)),
        })}
        ListEmptyComponent={getEmptyState()}
      />
    </BottomSheet>
  );
};

const styles = StyleSheet.create({
  search: { marginHorizontal: MAIN_CONTAINER_PADDING, marginVertical: SPACING.m },
  footer: {
    flexDirection: 'row',
    gap: SPACING.s,
    paddingBottom: layout.bottomInset + SPACING.m,
    paddingHorizontal: MAIN_CONTAINER_PADDING,
    paddingTop: SPACING.m,
  },
  button: { flex: 1 },
});
