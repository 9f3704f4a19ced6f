import { Children, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { useFrameDelayedValue } from '@/hooks/useFrameDelayedValue';
import { layout, MAIN_CONTAINER_PADDING, SPACING, FILTERS_ROW_GAP } from '@/theme/sizes';
import { SheetScrollView } from './SheetScrollView';

interface ScrollViewInDynamicListProps {
  children: ReactNode;
  /** Height of the sheet's fixed footer, without the safe area. */
  extraFooterHeight?: number;
  smallPaddingTop?: boolean;
  showsVerticalScrollIndicator?: boolean;
}

/**
 * Number of fields that are rendered together with the sheet. The others are rendered one frame later, because most of
 * them are off screen.
 */
const INITIAL_FIELD_COUNT = 4;

/** Scroll view for the fields on the main page of a bottom sheet, such as filters. */
export const ScrollViewInDynamicList = ({
  children,
  smallPaddingTop = false,
  extraFooterHeight,
  showsVerticalScrollIndicator = true,
}: ScrollViewInDynamicListProps) => {
  const areAllFieldsRendered = useFrameDelayedValue(true, false);
  const fields = Children.toArray(children);
  const footerHeight = extraFooterHeight && extraFooterHeight + layout.bottomInset;
  return (
    <SheetScrollView
      showsVerticalScrollIndicator={showsVerticalScrollIndicator}
      // Ends this view above the sheet's footer. iOS and Android scroll a focused field to the bottom of the view,
      // where the footer would otherwise cover it after moving up with the keyboard.
      style={{ marginBottom: footerHeight }}
      // Removes the space for the system navigation bar, because the margin already includes it.
      extraFooterHeight={footerHeight && -layout.bottomInset}
      contentContainerStyle={[styles.fields, smallPaddingTop && styles.smallPaddingTop]}
    >
      {areAllFieldsRendered ? fields : fields.slice(0, INITIAL_FIELD_COUNT)}
    </SheetScrollView>
  );
};

const styles = StyleSheet.create({
  fields: { gap: FILTERS_ROW_GAP, paddingHorizontal: MAIN_CONTAINER_PADDING, paddingVertical: SPACING.l },
  smallPaddingTop: { paddingTop: SPACING.s },
});
