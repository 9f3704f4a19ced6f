import type { FlashListRef } from '@shopify/flash-list';
import { Fragment, useEffect, useRef, type ReactNode } from 'react';
import { isExtendedListOption, type ListItem } from '@/i18n/listItems';
import { Answer, type Asked } from '@/kit/lists/Answer';
import { SkeletonColumn } from '@/kit/lists/SkeletonColumn';
import {
  BOTTOM_SHEET_BODY_HEIGHT,
  BOTTOM_SHEET_TALL_FORM_ITEM_HEIGHT,
  BOTTOM_SHEET_TWO_LINES_FORM_ITEM_HEIGHT,
} from '@/theme/sizes';
import { BottomSheetHeader } from './BottomSheetHeader';
import { NoResults } from './BottomSheetListWrapper';
import { renderBottomSheetListItem, type ListRows } from './renderBottomSheetListItem';
import { SheetList } from './SheetList';
import { SheetScrollView } from './SheetScrollView';
import { useBottomSheetInModal } from './useBottomSheetInModal';

export interface BottomSheetListSelectorInModalProps<Value> extends Omit<ListRows<Value>, 'closeBottomSheet'> {
  title: string;
  subtitle?: string;
  /** In place of closing its route; runs after the press of a single choice as well. */
  onClose?: () => void;
  /** Below the items, such as the wait for more of them. */
  end?: ReactNode;
  /** For items that are asked for: where there are none, it tells why. */
  request?: Asked<unknown>;
}

const hasTwoLines = (item: ListItem) => isExtendedListOption(item) && item.secondaryLabel !== undefined;
const heightOf = (item: ListItem) =>
  hasTwoLines(item) ? BOTTOM_SHEET_TWO_LINES_FORM_ITEM_HEIGHT : BOTTOM_SHEET_TALL_FORM_ITEM_HEIGHT;

const waiting = <SkeletonColumn count={3} height={BOTTOM_SHEET_TALL_FORM_ITEM_HEIGHT} />;

/** How many rows stay above the item that a list opens on. */
const ROWS_ABOVE = 4;

/** A picker of one page. Each press counts at once; a single choice closes it. */
export const BottomSheetListSelectorInModal = <Value,>({
  items,
  title,
  subtitle,
  onClose,
  request,
  end,
  ...row
}: BottomSheetListSelectorInModalProps<Value>) => {
  const rows = items.filter((item) => !!item);
  const foot = end ?? (request && <Answer to={request} waiting={waiting} none={!rows.length && <NoResults />} />);
  const isLong = rows.reduce((height, item) => height + heightOf(item), 0) > BOTTOM_SHEET_BODY_HEIGHT;
  const { BottomSheet, closeBottomSheet, leave } = useBottomSheetInModal({
    backgroundColorRef: 'surfaceContainerHigh',
    enableDynamicSizing: !isLong,
    onClose,
  });

  const list = useRef<FlashListRef<ListItem<Value>>>(null);
  const initialRow = rows.findIndex((item) => isExtendedListOption(item) && item.isInitialValue);
  const offset = useRef(Math.max(initialRow - ROWS_ABOVE, 0) * BOTTOM_SHEET_TALL_FORM_ITEM_HEIGHT);
  useEffect(() => {
    // Once, and only while nobody has scrolled: the list then stays where it is, however often it is drawn again.
    const timer = setTimeout(() => {
      if (!list.current?.getAbsoluteLastScrollOffset())
        list.current?.scrollToOffset({ offset: offset.current, animated: true });
    }, 500);
    return () => clearTimeout(timer);
  }, []);

  const renderItem = renderBottomSheetListItem({ ...row, items: rows, closeBottomSheet: leave });
  return (
    <BottomSheet header={<BottomSheetHeader title={title} subtitle={subtitle} closeBottomSheet={closeBottomSheet} />}>
      {isLong ? (
        <SheetList ref={list} data={rows} renderItem={renderItem} end={foot} />
      ) : (
        <SheetScrollView>
          {rows.map((item, index) => (
            <Fragment key={index}>{renderItem({ item, index })}</Fragment>
          ))}
          {foot}
        </SheetScrollView>
      )}
    </BottomSheet>
  );
};
