import { useState } from 'react';

interface ViewableItemsChange {
  viewableItems: { index?: number | null }[];
}

/**
 * Calls `onPageShown` with the index of each page that becomes visible in a horizontal list. Returns the list's
 * `onViewableItemsChanged` and `viewabilityConfig`. On web, a list doesn't accept a new callback, so the `onPageShown`
 * of the first render is kept. It must not depend on anything that changes.
 */
export const useFlatListViewRef = (onPageShown: (index: number) => void) => {
  const [viewabilityProps] = useState(() => {
    const onViewableItemsChanged = ({ viewableItems: [firstItem] }: ViewableItemsChange) => {
      if (typeof firstItem?.index === 'number') onPageShown(firstItem.index);
    };
    return [onViewableItemsChanged, { viewAreaCoveragePercentThreshold: 70 }] as const;
  });
  return viewabilityProps;
};
