import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { getLineupSummaryLayout, type LineupLayoutOptions } from './lineupCardsLayout';

/** How large the cards of a lineup are on this phone. */
export const useGetLineupSummaryLayout = () => {
  const insets = useSafeAreaInsets();
  return (options: LineupLayoutOptions) => getLineupSummaryLayout(options, insets);
};
