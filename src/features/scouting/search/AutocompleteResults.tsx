import type { FlashListRef } from '@shopify/flash-list';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { AUTOCOMPLETE_RESULT_CARD_HEIGHT, PLAYERS_FOUND_SEPARATOR_HEIGHT } from '@/features/scouting/scoutingSizes';
import { useT } from '@/hooks/useT';
import { useTranslate } from '@/hooks/useTranslate';
import { LongList } from '@/kit/lists/LongList';
import { RequestErrorMessage } from '@/kit/lists/RequestErrorMessage';
import { SkeletonColumn } from '@/kit/lists/SkeletonColumn';
import { SmallEmptyState } from '@/kit/lists/SmallEmptyState';
import { useScrollToTopOnChange } from '@/kit/lists/useScrollToTopOnChange';
import { Title } from '@/kit/text/Title';
import { ThemedView } from '@/kit/themed/ThemedView';
import { useKeyboardHeight } from '@/platform/keyboardHeight';
import type { AutocompleteResultRecord, PlayerWithTeamRecord } from '@/records/scouting';
import { searchPlayerWithAutocomplete } from '@/store/scouting/finderOperations';
import {
  selectAutocompleteResultsFormatted,
  selectHasAutocompleteFailed,
  selectPlayerFinderHistory,
  selectPlayerFinderInputValue,
} from '@/store/scouting/selectors';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { MAIN_CONTAINER_PADDING, SPACING } from '@/theme/sizes';
import { capitalize } from '@/utils/texts';
import { AutocompleteResultCard } from './AutocompleteResultCard';
import { PlayerFoundByNameCard } from './PlayerFoundByNameCard';

/** A section title, an autocomplete result, or a recently viewed player. */
type AutocompleteItem = string | AutocompleteResultRecord | PlayerWithTeamRecord;

const getItemKey = (item: AutocompleteItem) => {
  if (typeof item === 'string') return item;
  return 'item_id' in item ? `${item.item_type} ${item.item_id}` : item.player.PlayerId;
};
const renderItem = ({ item }: { item: AutocompleteItem }) => {
  if (typeof item === 'string')
    return (
      <Title role="heading" size="small" style={styles.title}>
        {item}
      </Title>
    );
  if (!('item_id' in item)) return <PlayerFoundByNameCard playerWithTeam={item} />;
  // The key prevents a tap from opening the wrong player if new results arrive while the finger is down.
  return <AutocompleteResultCard key={getItemKey(item)} item={item} />;
};
const getItemType = (item: AutocompleteItem) => (typeof item === 'string' ? 'title' : 'row');
const ItemSeparator = () => <View style={styles.separator} />;

/** Autocomplete results for the text in the search bar or, while it is empty, the recently viewed players. */
export const AutocompleteResults = () => {
  const dispatch = useAppDispatch();
  const translate = useTranslate();
  const t = useT();
  const searchText = useAppSelector(selectPlayerFinderInputValue);
  const results = useAppSelector(selectAutocompleteResultsFormatted);
  const hasFailed = useAppSelector(selectHasAutocompleteFailed);
  const recentPlayers = useAppSelector(selectPlayerFinderHistory);
  const listRef = useRef<FlashListRef<AutocompleteItem>>(null);
  useScrollToTopOnChange(results, listRef);

  const getEmptyState = () => {
    if (!searchText) return <SmallEmptyState text={capitalize(translate('scout.emptyHistory'))} />;
    if (hasFailed) return <RequestErrorMessage onRetry={() => void dispatch(searchPlayerWithAutocomplete())} />;
    if (!results) return <SkeletonColumn count={4} height={AUTOCOMPLETE_RESULT_CARD_HEIGHT} />;
    return <SmallEmptyState text={capitalize(translate('scout.playerFinder.noResults2'))} />;
  };
  const recentItems = recentPlayers.length ? [t('scout.lastViewed'), ...recentPlayers] : [];
  return (
    <ThemedView backgroundColorRef="surface" style={styles.panel}>
      <LongList<AutocompleteItem>
        ref={listRef}
        data={searchText ? results : recentItems}
        renderItem={renderItem}
        keyExtractor={getItemKey}
        getItemType={getItemType}
        ItemSeparatorComponent={ItemSeparator}
        ListEmptyComponent={getEmptyState()}
        contentContainerStyle={{ paddingBottom: useKeyboardHeight() + SPACING.m, paddingTop: SPACING.l }}
      />
    </ThemedView>
  );
};

const styles = StyleSheet.create({
  panel: { flex: 1, marginTop: SPACING.l },
  separator: { height: PLAYERS_FOUND_SEPARATOR_HEIGHT },
  title: { paddingHorizontal: MAIN_CONTAINER_PADDING },
});
