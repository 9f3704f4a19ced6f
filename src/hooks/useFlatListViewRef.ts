import { useState } from 'react';

interface ShownItems {
  viewableItems: { index?: number | null }[];
}

/**
 * Tells which page of a horizontal list is shown: gives the list's `onViewableItemsChanged` and `viewabilityConfig`.
 * A list takes neither of them anew, so the callback of the first render stays: let it depend on nothing that changes.
 */
export const useFlatListViewRef = (onPageShown: (index: number) => void) => {
  const [settings] = useState(() => {
    const onViewableItemsChanged = ({ viewableItems: [first] }: ShownItems) => {
      if (typeof first?.index === 'number') onPageShown(first.index);
    };
    return [onViewableItemsChanged, { viewAreaCoveragePercentThreshold: 70 }] as const;
  });
  return settings;
};
