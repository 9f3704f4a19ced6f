import { BottomSheetScrollView, type BottomSheetScrollViewMethods } from '@gorhom/bottom-sheet';
import type { ReactNode, Ref } from 'react';
import type { ScrollView, StyleProp, ViewStyle } from 'react-native';
import { isVerticalDrag } from '@/kit/lists/drags';
import { BottomSheetFooter } from './BottomSheetFooter';
import { StickyBar } from './StickyBar';
import { useLockedScrollEvents } from './useLockedScrollEvents';
import { useVisiblePageEffect } from './useVisiblePageEffect';

interface SheetScrollViewProps {
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
  contentContainerStyle?: StyleProp<ViewStyle>;
  /** `[0]` keeps the first child at the top. */
  stickyHeaderIndices?: [0];
  /** Height of a footer that covers the end of the content, without the safe area. */
  extraFooterHeight?: number;
  showsVerticalScrollIndicator?: boolean;
  ref?: Ref<ScrollView>;
}

/** Scrollable content of a sheet. Once it is scrolled to the top, dragging it down moves the sheet. */
export const SheetScrollView = ({ children, extraFooterHeight, ref, ...rest }: SheetScrollViewProps) => (
  <BottomSheetScrollView
    showsVerticalScrollIndicator={false}
    {...rest}
    StickyHeaderComponent={StickyBar}
    ref={ref as Ref<BottomSheetScrollViewMethods>}
    focusHook={useVisiblePageEffect}
    scrollEventsHandlersHook={useLockedScrollEvents}
    bounces={false}
    keyboardShouldPersistTaps="handled"
    onMoveShouldSetResponderCapture={isVerticalDrag}
  >
    {children}
    <BottomSheetFooter extraHeight={extraFooterHeight} />
  </BottomSheetScrollView>
);
