import type { FlashListRef } from '@shopify/flash-list';
import { useEffect, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { useT } from '@/hooks/useT';
import type { ListItem, OnPressItem, SelectedItemsSelector } from '@/i18n/listItems';
import { RequestResult, type RequestState } from '@/kit/lists/RequestResult';
import { SkeletonColumn } from '@/kit/lists/SkeletonColumn';
import { useScrollToTopOnChange } from '@/kit/lists/useScrollToTopOnChange';
import { Body } from '@/kit/text/Body';
import { selectDynamicBottomSheetSearchInput } from '@/store/sheets/selectors';
import { useAppSelector, type RootState } from '@/store/store';
import { BOTTOM_SHEET_TALL_FORM_ITEM_HEIGHT, SPACING } from '@/theme/sizes';
import { filterListItems } from './filterListItems';
import { renderBottomSheetListItem } from './renderBottomSheetListItem';
import { SheetList } from './SheetList';

/** List of options that a filter sheet can open. */
export interface DynamicListDescriptor<Value = unknown> {
  id: string;
  title: string;
  /** Pass a function for a long list, so that it isn't created before the user opens it. */
  items?: readonly ListItem<Value>[] | (() => readonly ListItem<Value>[]);
  /** Selects the items from the store. Takes precedence over `items`. */
  itemsSelector?: (state: RootState) => readonly ListItem<Value>[];
  /** Returns the selected value or values. Without it, the rows have no selection marks. */
  selectorFunction?: SelectedItemsSelector<Value>;
  onPressItem: OnPressItem<Value>;
  /** Keeps the list open after a selection. */
  multiChoice?: boolean;
  withSearch?: boolean;
  /**
   * Request that loads the items from the server. Its loading or error state is shown below the rows, because a row
   * that selects all items may exist before the response arrives.
   */
  request?: RequestState<unknown>;
  searchPlaceholder?: string;
}

const NO_ITEMS: readonly never[] = [];
const selectUndefined = () => undefined;
const IDLE_REQUEST: RequestState<unknown> = { isFetching: false, isError: false, refetch: () => {} };

export const NoResults = () => {
  const t = useT();
  return (
    <Body colorRef="onSurfaceVariant" style={styles.noResults}>
      {t('scout.playerFinder.noResults2')}
    </Body>
  );
};

interface BottomSheetListWrapperProps<Value> {
  list: DynamicListDescriptor<Value>;
  isShown: boolean;
  goBack: () => void;
}

/** Page of a filter sheet that shows one of its lists. */
export const BottomSheetListWrapper = <Value,>({ list, isShown, goBack }: BottomSheetListWrapperProps<Value>) => {
  const storedItems = useAppSelector(list.itemsSelector ?? selectUndefined);
  const searchText = useAppSelector(selectDynamicBottomSheetSearchInput);
  const staticItems = typeof list.items === 'function' ? list.items() : list.items;
  const items = filterListItems(storedItems ?? staticItems ?? NO_ITEMS, searchText);
  const listRef = useRef<FlashListRef<ListItem<Value>>>(null);
  useScrollToTopOnChange(searchText, listRef);
  useEffect(() => {
    if (isShown) return;
    const timer = setTimeout(() => listRef.current?.scrollToOffset({ offset: 0, animated: false }), 1000);
    return () => clearTimeout(timer);
  }, [isShown]);
  const emptyState = items.length ? null : <NoResults />;
  return (
    <SheetList
      ref={listRef}
      data={items}
      renderItem={renderBottomSheetListItem({
        items,
        multiChoice: list.multiChoice,
        onPressItem: list.onPressItem,
        selectedItemSelector: list.selectorFunction,
        closeBottomSheet: goBack,
      })}
      end={
        <RequestResult request={list.request ?? IDLE_REQUEST} loading={itemsSkeleton} empty={emptyState}>
          {emptyState}
        </RequestResult>
      }
    />
  );
};

const itemsSkeleton = <SkeletonColumn count={3} height={BOTTOM_SHEET_TALL_FORM_ITEM_HEIGHT} />;

const styles = StyleSheet.create({ noResults: { marginTop: SPACING.xl, textAlign: 'center' } });
