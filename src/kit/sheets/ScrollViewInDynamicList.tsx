import { Children, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { useFrameLater } from '@/hooks/useFrameLater';
import { layout, MAIN_CONTAINER_PADDING, SPACING, FILTERS_ROW_GAP } from '@/theme/sizes';
import { SheetScrollView } from './SheetScrollView';

interface ScrollViewInDynamicListProps {
  children: ReactNode;
  /** Of the sheet's foot, besides the phone's own bar. */
  extraFooterHeight?: number;
  smallPaddingTop?: boolean;
}

/** So many come with the sheet, and the others a frame later: most of them lie below the screen. */
const FIRST_FIELDS = 4;

/** The fields on the main page of a filter sheet. */
export const ScrollViewInDynamicList = ({
  children,
  smallPaddingTop = false,
  extraFooterHeight,
}: ScrollViewInDynamicListProps) => {
  const areAllDrawn = useFrameLater(true, false);
  const fields = Children.toArray(children);
  const foot = extraFooterHeight && extraFooterHeight + layout.bottomInset;
  return (
    <SheetScrollView
      // It ends where the foot begins, which stands on the keyboard: phones bring a field that one types in to its end.
      style={{ marginBottom: foot }}
      extraFooterHeight={foot && -layout.bottomInset}
      contentContainerStyle={[styles.fields, smallPaddingTop && styles.closer]}
    >
      {areAllDrawn ? fields : fields.slice(0, FIRST_FIELDS)}
    </SheetScrollView>
  );
};

const styles = StyleSheet.create({
  fields: { gap: FILTERS_ROW_GAP, paddingHorizontal: MAIN_CONTAINER_PADDING, paddingVertical: SPACING.l },
  closer: { paddingTop: SPACING.s },
});
