import { StyleSheet, View } from 'react-native';
import { Title } from '@/kit/text/Title';
import { MAIN_CONTAINER_PADDING, SPACING, BOTTOM_SHEET_SECTION_TITLE_HEIGHT } from '@/theme/sizes';

interface BottomSheetSectionTitleProps {
  label: string;
  /** Omits the margin above the title. */
  isFirst?: boolean;
}

export const BottomSheetSectionTitle = ({ label, isFirst = false }: BottomSheetSectionTitleProps) => (
  <View style={[styles.row, !isFirst && styles.belowRows]}>
    <Title role="heading" size="small">
      {label}
    </Title>
  </View>
);

const styles = StyleSheet.create({
  row: {
    height: BOTTOM_SHEET_SECTION_TITLE_HEIGHT,
    justifyContent: 'center',
    paddingHorizontal: MAIN_CONTAINER_PADDING,
  },
  belowRows: { marginTop: SPACING.l },
});
