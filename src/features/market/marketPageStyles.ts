import { StyleSheet } from 'react-native';
import { FLOATING_BUTTON_TOTAL_HEIGHT, GLOBAL_VERTICAL_SEPARATOR_SPACE } from '@/theme/sizes';

/** What the lists of the market have in common: the filter button lies over their end. */
export const marketPageStyles = StyleSheet.create({
  listPaddingVertical: {
    paddingBottom: FLOATING_BUTTON_TOTAL_HEIGHT,
    paddingTop: GLOBAL_VERTICAL_SEPARATOR_SPACE,
  },
});
