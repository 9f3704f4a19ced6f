import { StyleSheet } from 'react-native';
import { FLOATING_BUTTON_TOTAL_HEIGHT } from '@/theme/buttonSizes';
import { GLOBAL_VERTICAL_SEPARATOR_SPACE } from '@/theme/layout';
import { MARKET_PAGE_HEADER_HEIGHT } from '@/theme/marketSizes';

/** What the lists of the market have in common: the header lies over their top, and the filter button over their end. */
export const marketPageStyles = StyleSheet.create({
  listPaddingVertical: {
    paddingBottom: FLOATING_BUTTON_TOTAL_HEIGHT,
    paddingTop: MARKET_PAGE_HEADER_HEIGHT + GLOBAL_VERTICAL_SEPARATOR_SPACE,
  },
});
