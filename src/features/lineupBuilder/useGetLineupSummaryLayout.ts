import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { getLineupSummaryLayout, type LineupLayoutOptions } from './lineupCardsLayout';

/** Returns a function that calculates the sizes of a lineup's cards for this screen. */
export const useGetLineupSummaryLayout = () => {
  const insets = useSafeAreaInsets();
  return (options: LineupLayoutOptions) => getLineupSummaryLayout(options, insets);
};
