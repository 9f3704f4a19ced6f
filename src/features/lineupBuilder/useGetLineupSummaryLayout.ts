import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { getLineupSummaryLayout, type LineupLayoutOptions } from './lineupCardsLayout';

/** Returns a function that calculates the sizes of a lineup's cards, taking the screen's safe area into account. */
export const useGetLineupSummaryLayout = () => {
  const insets = useSafeAreaInsets();
  return (options: LineupLayoutOptions) => getLineupSummaryLayout(options, insets);
};
