import type { FlashListRef } from '@shopify/flash-list';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PrivacyTag } from '@/components/watchlists/PrivacyTag';
import { useGoBack } from '@/hooks/useGoBack';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useTranslate } from '@/hooks/useTranslate';
import { useWrite } from '@/hooks/useWrite';
import type { ExtendedListOption } from '@/i18n/listItems';
import { FilledButton } from '@/kit/buttons/FilledButton';
import { renderBottomSheetEmbeddedListItem } from '@/kit/filters/renderBottomSheetEmbeddedListItem';
import { SearchBar } from '@/kit/inputs/SearchBar';
import { RequestFailure } from '@/kit/lists/RequestFailure';
import { SkeletonColumn } from '@/kit/lists/SkeletonColumn';
import { SmallEmptyState } from '@/kit/lists/SmallEmptyState';
import { useScrollToTopWhen } from '@/kit/lists/useScrollToTopWhen';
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
import { isNamed } from '@/utils/foldAccents';
import { getSportEmoji } from '@/utils/getSportEmoji';
import { upperFirst } from '@/utils/upperFirst';

const NONE: PlayerWatchlistLinkRecord[] = [];

/** Which of the manager's watchlists hold a player. The heart of every player leads here. */
export const PlayerLinksToWatchlistsModal = ({ route }: ScreenProps<'PlayerLinksToWatchlistsModal'>) => {
  const { playerId, playerName } = route.params;
  const dispatch = useAppDispatch();
  const translate = useTranslate();
  const write = useWrite();
  const push = useNavigationPush();
  const goBack = useGoBack();
  const close = () => goBack();
  const { BottomSheet, closeBottomSheet } = useBottomSheetInModal({
    backgroundColorRef: 'surfaceContainerHigh',
    enableDynamicSizing: false,
    onClose: close,
  });
  const { data: links = NONE, isSuccess, isError, refetch } = useGetPlayerLinksToWatchlistsQuery(playerId);
  const [search, setSearch] = useState('');
  const list = useRef<FlashListRef<ExtendedListOption<string>>>(null);
  useScrollToTopWhen(search, list);
  /** The lists whose mark is other than it was. */
  const [changed, setChanged] = useState<string[]>([]);
  const [isSaving, setIsSaving] = useState(false);
  const chosen = links.filter((link) => link.isItemInWatchlist !== changed.includes(link.id)).map(({ id }) => id);

  const save = async () => {
    if (!links.length) return closeBottomSheet(); // if the answer only left them out, he would leave all of them
    setIsSaving(true);
    const isSaved = await dispatch(savePlayerLinksToWatchlists({ playerId, links, watchlistIds: chosen }));
    setIsSaving(false);
    if (isSaved) closeBottomSheet();
  };
  const create = () => {
    close();
    push('CreateWatchlistModal', route.params);
  };

  const rowOf = ({ id, name, nbItems = 0, sport, privacy }: PlayerWatchlistLinkRecord): ExtendedListOption<string> => ({
    name,
    value: id,
    secondaryLabel: `${nbItems} ${translate('player.player', { count: nbItems })} · ${getSportEmoji(sport)}`,
    CustomRightColumnComponent: () => <PrivacyTag privacy={privacy} />,
  });
  // Those that held him come first, and stay there whatever is pressed.
  const rows = links
    .filter(({ name }) => isNamed(search, name))
    .sort((a, b) => Number(b.isItemInWatchlist) - Number(a.isItemInWatchlist))
    .map(rowOf);
  const getEmptyState = () => {
    if (isError) return <RequestFailure onRetry={() => void refetch()} />;
    if (!isSuccess) return <SkeletonColumn count={5} height={BOTTOM_SHEET_TALL_FORM_ITEM_HEIGHT} />;
    const text = translate(search ? 'watchlists.noWatchlistMatch' : 'watchlists.noWatchlist');
    return <SmallEmptyState icon="pin" text={upperFirst(text)} />;
  };
  return (
    <BottomSheet
      header={
        <BottomSheetHeader
          title={write('watchlists.addToWatchlist')}
          subtitle={playerName}
          closeBottomSheet={closeBottomSheet}
        />
      }
      foot={
        <ThemedView backgroundColorRef="surfaceContainerHigh" style={styles.foot}>
          <View style={styles.button}>
            <FilledButton secondary title={write('watchlists.watchlistPage.createWatchlist')} onPress={create} />
          </View>
          <View style={styles.button}>
            <FilledButton
              primary
              // Without the lists as they are, he would leave all of them.
              disabled={!isSuccess}
              isLoading={isSaving}
              title={write('buttons.save')}
              onPress={() => void save()}
            />
          </View>
        </ThemedView>
      }
      isSaving={isSaving}
    >
      <View style={styles.search}>
        <SearchBar placeholder={write('watchlists.searchCommunity')} searchInput={search} setSearchInput={setSearch} />
      </View>
      <SheetList
        ref={list}
        data={rows}
        keyExtractor={({ value = '' }) => value}
        renderItem={renderBottomSheetEmbeddedListItem({
          items: rows,
          multiChoice: true,
          selectedItemSelector: () => chosen,
          onPressItem: (id: string) => setChanged(getNewValuesOnPressItem(changed, id)),
        })}
        ListEmptyComponent={getEmptyState()}
      />
    </BottomSheet>
  );
};

const styles = StyleSheet.create({
  search: { marginHorizontal: MAIN_CONTAINER_PADDING, marginVertical: SPACING.m },
  foot: {
    flexDirection: 'row',
    gap: SPACING.s,
    paddingBottom: layout.bottomInset + SPACING.m,
    paddingHorizontal: MAIN_CONTAINER_PADDING,
    paddingTop: SPACING.m,
  },
  button: { flex: 1 },
});
