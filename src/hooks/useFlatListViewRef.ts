import { useState } from 'react';

interface ViewableItems {
  viewableItems: { index?: number | null }[];
}

/**
 * Reports which page of a horizontal list is shown. Returns the list's `onViewableItemsChanged` and
 * `viewabilityConfig`. A list doesn't accept new values for these, so the callback of the first render is kept and must
 * not depend on anything that changes.
 */
export const useFlatListViewRef = (onPageShown: (index: number) => void) => {
  const [listProps] = useState(() => {
    const onViewableItemsChanged = ({ viewableItems: [firstItem] }: ViewableItems) => {
      if (typeof firstItem?.index === 'number') onPageShown(firstItem.index);
    };
    return [onViewableItemsChanged, { viewAreaCoveragePercentThreshold: 70 }] as const;
  });
  return listProps;
};
