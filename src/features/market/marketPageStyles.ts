import { StyleSheet } from 'react-native';
import { FLOATING_BUTTON_TOTAL_HEIGHT, GLOBAL_VERTICAL_SEPARATOR_SPACE } from '@/theme/sizes';

/** Padding for the market's lists. The bottom leaves room for the floating filter button. */
export const marketPageStyles = StyleSheet.create({
  listPaddingVertical: {
    paddingBottom: FLOATING_BUTTON_TOTAL_HEIGHT,
    paddingTop: GLOBAL_VERTICAL_SEPARATOR_SPACE,
  },
});
