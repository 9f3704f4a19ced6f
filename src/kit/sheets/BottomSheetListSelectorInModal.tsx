import type { FlashListRef } from '@shopify/flash-list';
import { Fragment, useEffect, useRef, type ReactNode } from 'react';
import { isExtendedListOption, type ListItem } from '@/i18n/listItems';
import { RequestResult, type RequestState } from '@/kit/lists/RequestResult';
import { SkeletonColumn } from '@/kit/lists/SkeletonColumn';
import {
  BOTTOM_SHEET_BODY_HEIGHT,
  BOTTOM_SHEET_TALL_FORM_ITEM_HEIGHT,
  BOTTOM_SHEET_TWO_LINES_FORM_ITEM_HEIGHT,
} from '@/theme/sizes';
import { BottomSheetHeader } from './BottomSheetHeader';
import { NoResults } from './BottomSheetListWrapper';
import { renderBottomSheetListItem, type ListRowOptions } from './renderBottomSheetListItem';
import { SheetList } from './SheetList';
import { SheetScrollView } from './SheetScrollView';
import { useBottomSheetInModal } from './useBottomSheetInModal';

export interface BottomSheetListSelectorInModalProps<Value> extends Omit<ListRowOptions<Value>, 'closeBottomSheet'> {
  title: string;
  subtitle?: string;
  /** Called when the sheet closes, including after a single choice. By default, the sheet's route is closed. */
  onClose?: () => void;
  /** Content below the items, such as a loading indicator for more items. */
  end?: ReactNode;
  /** Request that loads the items. Until it has data, its loading, error or empty state is shown. */
  request?: RequestState<unknown>;
}

const hasTwoLines = (item: ListItem) => isExtendedListOption(item) && item.secondaryLabel !== undefined;
const getItemHeight = (item: ListItem) =>
  hasTwoLines(item) ? BOTTOM_SHEET_TWO_LINES_FORM_ITEM_HEIGHT : BOTTOM_SHEET_TALL_FORM_ITEM_HEIGHT;

const itemsSkeleton = <SkeletonColumn count={3} height={BOTTOM_SHEET_TALL_FORM_ITEM_HEIGHT} />;

/** Number of rows that stay visible above the item that the list initially scrolls to. */
const ROWS_ABOVE_INITIAL_ITEM = 4;

/** Bottom sheet with a list of options. Applies each selection immediately, and closes after a single choice. */
export const BottomSheetListSelectorInModal = <Value,>({
  items,
  title,
  subtitle,
  onClose,
  request,
  end,
  ...rowOptions
}: BottomSheetListSelectorInModalProps<Value>) => {
  const rows = items.filter((item) => !!item);
  const footer =
    end ??
    (request && <RequestResult request={request} loading={itemsSkeleton} empty={!rows.length && <NoResults />} />);
  const isLongList = rows.reduce((height, item) => height + getItemHeight(item), 0) > BOTTOM_SHEET_BODY_HEIGHT;
  const { BottomSheet, closeBottomSheet, closeRoute } = useBottomSheetInModal({
    backgroundColorRef: 'surfaceContainerHigh',
    enableDynamicSizing: !isLongList,
    onClose,
  });

  const listRef = useRef<FlashListRef<ListItem<Value>>>(null);
  const initialIndex = rows.findIndex((item) => isExtendedListOption(item) && item.isInitialValue);
  const initialOffset = useRef(
    Math.max(initialIndex - ROWS_ABOVE_INITIAL_ITEM, 0) * BOTTOM_SHEET_TALL_FORM_ITEM_HEIGHT,
  );
  useEffect(() => {
    // Scrolls to the initial item, unless the user has already scrolled. Runs only once, so that later renders don't
    // move the list.
    const timer = setTimeout(() => {
      if (!listRef.current?.getAbsoluteLastScrollOffset())
        listRef.current?.scrollToOffset({ offset: initialOffset.current, animated: true });
    }, 500);
    return () => clearTimeout(timer);
  }, []);

  const renderItem = renderBottomSheetListItem({ ...rowOptions, items: rows, closeBottomSheet: closeRoute });
  return (
    <BottomSheet header={<BottomSheetHeader title={title} subtitle={subtitle} closeBottomSheet={closeBottomSheet} />}>
      {isLongList ? (
        <SheetList ref={listRef} data={rows} renderItem={renderItem} end={footer} />
      ) : (
        <SheetScrollView>
          {rows.map((item, index) => (
            <Fragment key={index}>{renderItem({ item, index })}</Fragment>
          ))}
          {footer}
        </SheetScrollView>
      )}
    </BottomSheet>
  );
};
