import type { FlashListRef } from '@shopify/flash-list';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { AUTOCOMPLETE_RESULT_CARD_HEIGHT, PLAYERS_FOUND_SEPARATOR_HEIGHT } from '@/features/scouting/scoutingSizes';
import { useTranslate } from '@/hooks/useTranslate';
import { useWrite } from '@/hooks/useWrite';
import { LongList } from '@/kit/lists/LongList';
import { RequestFailure } from '@/kit/lists/RequestFailure';
import { SkeletonColumn } from '@/kit/lists/SkeletonColumn';
import { SmallEmptyState } from '@/kit/lists/SmallEmptyState';
import { useScrollToTopWhen } from '@/kit/lists/useScrollToTopWhen';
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

/** A title is a text; a player who was opened before comes with his record. */
type Item = string | AutocompleteResultRecord | PlayerWithTeamRecord;

const keyOf = (item: Item) => {
  if (typeof item === 'string') return item;
  return 'item_id' in item ? `${item.item_type} ${item.item_id}` : item.player.PlayerId;
};
const renderItem = ({ item }: { item: Item }) => {
  if (typeof item === 'string')
    return (
      <Title role="heading" size="small" style={styles.title}>
        {item}
      </Title>
    );
  if (!('item_id' in item)) return <PlayerFoundByNameCard playerWithTeam={item} />;
  // With a key: a finger that is down as the next answer comes would press who takes the place.
  return <AutocompleteResultCard key={keyOf(item)} item={item} />;
};
const typeOf = (item: Item) => (typeof item === 'string' ? 'title' : 'row');
const Separator = () => <View style={styles.separator} />;

/** Under the open search bar: what is found by what is typed or, before that, the players who were opened last. */
export const AutocompleteResults = () => {
  const dispatch = useAppDispatch();
  const translate = useTranslate();
  const write = useWrite();
  const text = useAppSelector(selectPlayerFinderInputValue);
  const found = useAppSelector(selectAutocompleteResultsFormatted);
  const hasFailed = useAppSelector(selectHasAutocompleteFailed);
  const history = useAppSelector(selectPlayerFinderHistory);
  const list = useRef<FlashListRef<Item>>(null);
  useScrollToTopWhen(found, list);

  const getEmptyState = () => {
    if (!text) return <SmallEmptyState text={capitalize(translate('scout.emptyHistory'))} />;
    if (hasFailed) return <RequestFailure onRetry={() => void dispatch(searchPlayerWithAutocomplete())} />;
    if (!found) return <SkeletonColumn count={4} height={AUTOCOMPLETE_RESULT_CARD_HEIGHT} />;
    return <SmallEmptyState text={capitalize(translate('scout.playerFinder.noResults2'))} />;
  };
  const viewed = history.length ? [write('scout.lastViewed'), ...history] : [];
  return (
    <ThemedView backgroundColorRef="surface" style={styles.panel}>
      <LongList<Item>
        ref={list}
        data={text ? found : viewed}
        renderItem={renderItem}
        keyExtractor={keyOf}
        getItemType={typeOf}
        ItemSeparatorComponent={Separator}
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
