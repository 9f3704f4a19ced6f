import { type ComponentType, type ReactNode, useCallback, useLayoutEffect, useState } from 'react';
import { Keyboard } from 'react-native';
import { useFrameLater } from '@/hooks/useFrameLater';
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
  /** Whose filters they are, where each of several has its own. */
  id: string;
  /** Opens a list, by its place among the lists. `snapIndex` is the height it needs. */
  openList: (to: { listIndex: number; snapIndex?: number }) => void;
}

export interface DynamicBottomSheetListProps<Values extends readonly unknown[]> extends DynamicFiltersHeaderProps {
  MainComponent: ComponentType<MainComponentProps>;
  /** For the main page. */
  id?: string;
  lists: { [Index in keyof Values]: DynamicListDescriptor<Values[Index]> };
  /** Lies over the foot of both pages. */
  foot?: ReactNode;
  isSaving?: boolean;
  snapPoints?: readonly number[];
  initialSnapIndex?: number;
}

const TALLEST = [BOTTOM_SHEET_MAX_HEIGHT];

/** A sheet of filters, whose rows open lists on its second page. Each press counts at once. */
export const DynamicBottomSheetList = <const Values extends readonly unknown[]>({
  MainComponent,
  id = '',
  lists,
  foot,
  isSaving,
  snapPoints = TALLEST,
  initialSnapIndex = 0,
  onClose,
  ...header
}: DynamicBottomSheetListProps<Values>) => {
  const dispatch = useAppDispatch();
  const page = useAppSelector(selectDynamicBottomSheetIndexDisplayed);
  const listIndex = useAppSelector(selectDynamicBottomSheetListIndexDisplayed);
  const list: DynamicListDescriptor | undefined = lists[listIndex];
  const { BottomSheet, snapToIndex, leave } = useBottomSheetInModal({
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
  // However the last sheet went, this one begins on its main page; and it leaves the next one nothing.
  useLayoutEffect(() => {
    showMainPage();
    return showMainPage;
  }, [showMainPage]);

  const openList: MainComponentProps['openList'] = ({ listIndex: index, snapIndex = 0 }) => {
    Keyboard.dismiss(); // a price that one has typed keeps the focus, also out of sight
    dispatch(setDynamicBottomSheetListIndexDisplayed(index));
    dispatch(setDynamicBottomSheetIndexDisplayed(1));
    snapToIndex(snapIndex);
  };
  const goBack = () => {
    showMainPage();
    snapToIndex(initialSnapIndex);
  };
  // Without lists until the first one is opened, a sheet comes up faster; and the header answers a press before the list.
  const [hasOpened, setHasOpened] = useState(false);
  if (page === 1 && !hasOpened) setHasOpened(true);
  const drawnId = useFrameLater(hasOpened ? list?.id : undefined, undefined);
  const drawnList = list?.id === drawnId ? list : undefined;
  return (
    <BottomSheet
      header={<DynamicFiltersHeader {...header} onClose={leave} lists={lists} goBack={goBack} />}
      foot={foot}
      isSaving={isSaving}
    >
      <SheetPages shown={page} goBack={goBack}>
        <MainComponent id={id} openList={openList} />
        {drawnList && (
          <BottomSheetListWrapper key={drawnList.id} list={drawnList} isShown={page === 1} goBack={goBack} />
        )}
      </SheetPages>
    </BottomSheet>
  );
};
