import type { UppercaseScarcities } from '@/constants/scarcities';
import { useWrite } from '@/hooks/useWrite';
import type { OnPressItem, SelectedItems } from '@/i18n/listItems';
import { getAllScarcitiesOptions, getScarcitiesOptions } from '@/i18n/scarcityOptions';
import type { TextKey } from '@/i18n/translate';
import { BottomSheetEmbeddedList } from '@/kit/filters/BottomSheetEmbeddedList';

interface BottomSheetScarcitySelectorProps {
  selectedItemsSelector: SelectedItems<UppercaseScarcities>;
  onPressItem: OnPressItem<UppercaseScarcities>;
  /** The tradable scarcities that are offered, in the usual order; all four without it. */
  scarcities?: readonly string[];
  /** With common cards and custom series. */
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
  ...list
}: BottomSheetScarcitySelectorProps) => {
  const write = useWrite();
  return (
    <BottomSheetEmbeddedList
      {...list}
      items={allScarcities ? getAllScarcitiesOptions() : getScarcitiesOptions(scarcities)}
      label={noLabel ? undefined : write(label)}
    />
  );
};
