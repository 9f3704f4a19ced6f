import type { Sports } from '@/constants/sports';
import { getUniqueSports, getUniqueSportsWithAll } from '@/i18n/sportOptions';
import { SegmentedButton } from '@/kit/buttons/SegmentedButton';
import type { RootState } from '@/store/store';

interface SportSelectorProps {
  selectedItemSelector: (state: RootState) => Sports | readonly Sports[] | undefined;
  onPress: (sport: Sports) => void;
  /** The sports to offer, in any order. Defaults to all. */
  sports?: readonly Sports[];
  /** Adds "all sports" as the first option, and hides the icons. */
  withAll?: boolean;
  disabled?: boolean;
}

export const SportSelector = ({
  selectedItemSelector,
  onPress,
  sports,
  withAll = false,
  disabled,
}: SportSelectorProps) => {
  const options = withAll ? getUniqueSportsWithAll() : getUniqueSports();
  return (
    <SegmentedButton<Sports>
      data={options.filter(({ value }) => !sports || sports.includes(value))}
      selector={selectedItemSelector}
      onPressItem={onPress}
      disabled={disabled}
    />
  );
};
