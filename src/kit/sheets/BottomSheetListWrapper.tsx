import type { FlashListRef } from '@shopify/flash-list';
import { useEffect, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { useWrite } from '@/hooks/useWrite';
import type { ListItem, OnPressItem, SelectedItems } from '@/i18n/listItems';
import { Answer, type Asked } from '@/kit/lists/Answer';
import { SkeletonColumn } from '@/kit/lists/SkeletonColumn';
import { useScrollToTopWhen } from '@/kit/lists/useScrollToTopWhen';
import { Body } from '@/kit/text/Body';
import { selectDynamicBottomSheetSearchInput } from '@/store/sheets/selectors';
import { useAppSelector, type RootState } from '@/store/store';
import { BOTTOM_SHEET_TALL_FORM_ITEM_HEIGHT, SPACING } from '@/theme/sizes';
import { filterListItems } from './filterListItems';
import { renderBottomSheetListItem } from './renderBottomSheetListItem';
import { SheetList } from './SheetList';

/** One list that a filter sheet can open. */
export interface DynamicListDescriptor<Value = unknown> {
  id: string;
  title: string;
  /** As a function where they are many: they are made when the list is opened. */
  items?: readonly ListItem<Value>[] | (() => readonly ListItem<Value>[]);
  /** In place of `items`. */
  itemsSelector?: (state: RootState) => readonly ListItem<Value>[];
  /** Without it the rows have no marks. */
  selectorFunction?: SelectedItems<Value>;
  onPressItem: OnPressItem<Value>;
  /** The list stays open after a press. */
  multiChoice?: boolean;
  withSearch?: boolean;
  /** Where the server tells the items. A first row that stands for all of them is there without it. */
  request?: Asked<unknown>;
  searchPlaceholder?: string;
}

const none: readonly never[] = [];
const selectNone = () => undefined;
const told: Asked<unknown> = { isFetching: false, isError: false, refetch: () => {} };

export const NoResults = () => {
  const write = useWrite();
  return (
    <Body colorRef="onSurfaceVariant" style={styles.noResults}>
      {write('scout.playerFinder.noResults2')}
    </Body>
  );
};

interface BottomSheetListWrapperProps<Value> {
  list: DynamicListDescriptor<Value>;
  isShown: boolean;
  goBack: () => void;
}

/** The list page of a filter sheet. */
export const BottomSheetListWrapper = <Value,>({ list, isShown, goBack }: BottomSheetListWrapperProps<Value>) => {
  const selectedItems = useAppSelector(list.itemsSelector ?? selectNone);
  const search = useAppSelector(selectDynamicBottomSheetSearchInput);
  const ownItems = typeof list.items === 'function' ? list.items() : list.items;
  const items = filterListItems(selectedItems ?? ownItems ?? none, search);
  const ref = useRef<FlashListRef<ListItem<Value>>>(null);
  useScrollToTopWhen(search, ref);
  useEffect(() => {
    if (isShown) return;
    const timer = setTimeout(() => ref.current?.scrollToOffset({ offset: 0, animated: false }), 1000);
    return () => clearTimeout(timer);
  }, [isShown]);
  const end = items.length ? null : <NoResults />;
  return (
    <SheetList
      ref={ref}
      data={items}
      renderItem={renderBottomSheetListItem({
        items,
        multiChoice: list.multiChoice,
        onPressItem: list.onPressItem,
        selectedItemSelector: list.selectorFunction,
        closeBottomSheet: goBack,
      })}
      end={
        <Answer to={list.request ?? told} waiting={waiting} none={end}>
          {end}
        </Answer>
      }
    />
  );
};

const waiting = <SkeletonColumn count={3} height={BOTTOM_SHEET_TALL_FORM_ITEM_HEIGHT} />;

const styles = StyleSheet.create({ noResults: { marginTop: SPACING.xl, textAlign: 'center' } });
