import { BottomSheetScrollView, type BottomSheetScrollViewMethods } from '@gorhom/bottom-sheet';
import type { ReactNode, Ref } from 'react';
import type { ScrollView, StyleProp, ViewStyle } from 'react-native';
import { BottomSheetFooter } from './BottomSheetFooter';
import { useShownPage } from './useShownPage';

interface SheetScrollViewProps {
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
  contentContainerStyle?: StyleProp<ViewStyle>;
  /** Which children stay at the top when they get there. */
  stickyHeaderIndices?: number[];
  /** Room for what lies over the foot of the sheet. */
  extraFooterHeight?: number;
  ref?: Ref<ScrollView>;
}

/** The content of a sheet: once it is scrolled to its top, it hands the finger over to the sheet. */
export const SheetScrollView = ({ children, extraFooterHeight, ref, ...rest }: SheetScrollViewProps) => (
  <BottomSheetScrollView
    {...rest}
    ref={ref as Ref<BottomSheetScrollViewMethods>}
    focusHook={useShownPage}
    bounces={false}
    showsVerticalScrollIndicator={false}
    keyboardShouldPersistTaps="handled"
  >
    {children}
    <BottomSheetFooter extraHeight={extraFooterHeight} />
  </BottomSheetScrollView>
);
