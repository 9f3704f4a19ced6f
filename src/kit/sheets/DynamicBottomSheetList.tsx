import { type ComponentType, type ReactNode, useCallback, useLayoutEffect, useState } from 'react';
import { Keyboard } from 'react-native';
import { useNextFrameValue } from '@/hooks/useNextFrameValue';
import {
  setDynamicBottomSheetIndexDisplayed,
  setDynamicBottomSheetListIndexDisplayed,
  setDynamicBottomSheetSearchInput,
} from '@/store/sheets/filterSheetSlice';
import {
  selectDynamicBottomSheetIndexDisplayed,
  selectDynamicBottomSheetListIndexDisplayed,
} from '@/store/sheets/selectors';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { BOTTOM_SHEET_MAX_HEIGHT } from '@/theme/sizes';
import { BottomSheetListWrapper, type DynamicListDescriptor } from './BottomSheetListWrapper';
import { DynamicFiltersHeader, type DynamicFiltersHeaderProps } from './DynamicFiltersHeader';
import { SheetPages } from './SheetPages';
import { useBottomSheetInModal } from './useBottomSheetInModal';

export interface MainComponentProps {
  /** Identifies the set of filters, such as that of a gallery. Empty if there is only one set. */
  id: string;
  /** Opens a list by its index in `lists`. `snapIndex` is the index of the sheet's new height in `snapPoints`. */
  openList: (target: { listIndex: number; snapIndex?: number }) => void;
}

export interface DynamicBottomSheetListProps<Values extends readonly unknown[]> extends DynamicFiltersHeaderProps {
  MainComponent: ComponentType<MainComponentProps>;
  /** Passed to `MainComponent`. */
  id?: string;
  lists: { [Index in keyof Values]: DynamicListDescriptor<Values[Index]> };
  /** Footer that covers the bottom of both the main page and the list. */
  footer?: ReactNode;
  isSaving?: boolean;
  snapPoints?: readonly number[];
  initialSnapIndex?: number;
}

const DEFAULT_SNAP_POINTS = [BOTTOM_SHEET_MAX_HEIGHT];

/** Filter sheet with a main page, whose rows can open lists of options on a second page. */
export const DynamicBottomSheetList = <const Values extends readonly unknown[]>({
  MainComponent,
  id = '',
  lists,
  footer,
  isSaving,
  snapPoints = DEFAULT_SNAP_POINTS,
  initialSnapIndex = 0,
  onClose,
  ...headerProps
}: DynamicBottomSheetListProps<Values>) => {
  const dispatch = useAppDispatch();
  const pageIndex = useAppSelector(selectDynamicBottomSheetIndexDisplayed);
  const listIndex = useAppSelector(selectDynamicBottomSheetListIndexDisplayed);
  const list: DynamicListDescriptor | undefined = lists[listIndex];
  const { BottomSheet, snapToIndex, closeRoute } = useBottomSheetInModal({
    onClose,
    noHandle: true,
    enableDynamicSizing: false,
    customSnapPoints: snapPoints,
    initialSnapIndex,
    backgroundColorRef: 'surfaceContainerHigh',
  });

  const showMainPage = useCallback(() => {
    dispatch(setDynamicBottomSheetIndexDisplayed(0));
    dispatch(setDynamicBottomSheetSearchInput(''));
  }, [dispatch]);
  // The store keeps the page and the search text after a sheet has closed, so both are reset when the sheet opens and
  // when it closes.
  useLayoutEffect(() => {
    showMainPage();
    return showMainPage;
  }, [showMainPage]);

  const openList: MainComponentProps['openList'] = ({ listIndex: index, snapIndex = 0 }) => {
    Keyboard.dismiss(); // otherwise a price field on the main page would stay focused
    dispatch(setDynamicBottomSheetListIndexDisplayed(index));
    dispatch(setDynamicBottomSheetIndexDisplayed(1));
    snapToIndex(snapIndex);
  };
  const goBack = () => {
    showMainPage();
    snapToIndex(initialSnapIndex);
  };
  // Doesn't render a list until the user opens one, so that the sheet opens faster. The list is then rendered one frame
  // later, so that the header responds to the tap immediately.
  const [hasOpenedList, setHasOpenedList] = useState(false);
  if (pageIndex === 1 && !hasOpenedList) setHasOpenedList(true);
  const renderedListId = useNextFrameValue(hasOpenedList ? list?.id : undefined, undefined);
  const renderedList = list?.id === renderedListId ? list : undefined;
  return (
    <BottomSheet
      header={<DynamicFiltersHeader {...headerProps} onClose={closeRoute} lists={lists} goBack={goBack} />}
      footer={footer}
      isSaving={isSaving}
    >
      <SheetPages shownIndex={pageIndex} goBack={goBack}>
        <MainComponent id={id} openList={openList} />
        {renderedList && (
          <BottomSheetListWrapper key={renderedList.id} list={renderedList} isShown={pageIndex === 1} goBack={goBack} />
        )}
      </SheetPages>
    </BottomSheet>
  );
};
