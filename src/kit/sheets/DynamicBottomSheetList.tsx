import { type ComponentType, type ReactNode, useCallback, useLayoutEffect, useState } from 'react';
import { Keyboard } from 'react-native';
import { useFrameDelayedValue } from '@/hooks/useFrameDelayedValue';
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
import { DynamicFiltersHeader, type DynamicFiltersHeaderBaseProps } from './DynamicFiltersHeader';
import { SheetPages } from './SheetPages';
import { useBottomSheetInModal } from './useBottomSheetInModal';

export interface MainComponentProps {
  /** Identifies what the filters belong to, such as a gallery. Empty if there is only one set of filters. */
  id: string;
  /** Opens a list by its index in `lists`. `snapIndex` is the index of the sheet's new height in `snapPoints`. */
  openList: (target: { listIndex: number; snapIndex?: number }) => void;
}

export interface DynamicBottomSheetListProps<Values extends readonly unknown[]> extends DynamicFiltersHeaderBaseProps {
  MainComponent: ComponentType<MainComponentProps>;
  /** Passed to `MainComponent`. */
  id?: string;
  lists: { [Index in keyof Values]: DynamicListDescriptor<Values[Index]> };
  /** Fixed footer that covers the bottom of the main page and of the lists. */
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
  // Resets the page and the search text when the sheet opens and when it closes, because the store keeps them after a
  // sheet has closed.
  useLayoutEffect(() => {
    showMainPage();
    return showMainPage;
  }, [showMainPage]);

  const openList: MainComponentProps['openList'] = ({ listIndex: index, snapIndex = 0 }) => {
    Keyboard.dismiss(); // removes the focus from a price field on the main page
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
  const renderedListId = useFrameDelayedValue(hasOpenedList ? list?.id : undefined, undefined);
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
