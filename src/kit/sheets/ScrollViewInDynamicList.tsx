import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { MAIN_CONTAINER_PADDING } from '@/theme/layout';
import { SPACING } from '@/theme/scales';
import { FILTERS_ROW_GAP } from '@/theme/sheetSizes';
import { SheetScrollView } from './SheetScrollView';

interface ScrollViewInDynamicListProps {
  children: ReactNode;
  extraFooterHeight?: number;
  smallPaddingTop?: boolean;
}

/** The fields on the main page of a filter sheet. */
export const ScrollViewInDynamicList = ({ smallPaddingTop = false, ...rest }: ScrollViewInDynamicListProps) => (
  <SheetScrollView {...rest} contentContainerStyle={[styles.fields, smallPaddingTop && styles.closer]} />
);

const styles = StyleSheet.create({
  fields: { gap: FILTERS_ROW_GAP, paddingHorizontal: MAIN_CONTAINER_PADDING, paddingVertical: SPACING.l },
  closer: { paddingTop: SPACING.s },
});
