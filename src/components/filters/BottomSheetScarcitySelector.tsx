import type { UppercaseScarcities } from '@/constants/scarcities';
import { useT } from '@/hooks/useT';
import type { OnPressItem, SelectedItemsSelector } from '@/i18n/listItems';
import { getAllScarcitiesOptions, getScarcitiesOptions } from '@/i18n/scarcityOptions';
import type { TextKey } from '@/i18n/translate';
import { BottomSheetEmbeddedList } from '@/kit/filters/BottomSheetEmbeddedList';

interface BottomSheetScarcitySelectorProps {
  selectedItemsSelector: SelectedItemsSelector<UppercaseScarcities>;
  onPressItem: OnPressItem<UppercaseScarcities>;
  /** The scarcities to offer, in any order. Defaults to limited, rare, super rare and unique. */
  scarcities?: readonly string[];
  /** Also offers common cards and custom series. */
  allScarcities?: boolean;
  multiChoice?: boolean;
  label?: TextKey;
  noLabel?: boolean;
}

export const BottomSheetScarcitySelector = ({
  scarcities,
  allScarcities = false,
  label = 'filters.scarcities',
  noLabel = false,
  ...listProps
}: BottomSheetScarcitySelectorProps) => {
  const t = useT();
  return (
    <BottomSheetEmbeddedList
      {...listProps}
      items={allScarcities ? getAllScarcitiesOptions() : getScarcitiesOptions(scarcities)}
      label={noLabel ? undefined : t(label)}
    />
  );
};
