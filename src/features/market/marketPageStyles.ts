import { StyleSheet } from 'react-native';
import { MARKET_PAGE_HEADER_HEIGHT } from '@/theme/marketSizes';
import { FLOATING_BUTTON_TOTAL_HEIGHT, GLOBAL_VERTICAL_SEPARATOR_SPACE } from '@/theme/sizes';

/** What the lists of the market have in common: the header lies over their top, and the filter button over their end. */
export const marketPageStyles = StyleSheet.create({
  listPaddingVertical: {
    paddingBottom: FLOATING_BUTTON_TOTAL_HEIGHT,
    paddingTop: MARKET_PAGE_HEADER_HEIGHT + GLOBAL_VERTICAL_SEPARATOR_SPACE,
  },
});
