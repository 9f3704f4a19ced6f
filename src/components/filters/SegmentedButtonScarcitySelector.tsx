import type { TradableUppercaseScarcities } from '@/constants/scarcities';
import {
  getScarcitiesOptionsForSegmentedButton,
  getScarcitiesOptionsForSegmentedButtonWithAll,
} from '@/i18n/scarcityOptions';
import { SegmentedButton, type SegmentedButtonProps } from '@/kit/buttons/SegmentedButton';
import type { RootState } from '@/store/store';

type Answer =
  | {
      /** Begins with all together. */
      withAll: true;
      onPressItem: (scarcity: TradableUppercaseScarcities | 'all') => void;
    }
  | { withAll?: false; onPressItem: (scarcity: TradableUppercaseScarcities) => void };

type SegmentedButtonScarcitySelectorProps = Answer &
  Pick<SegmentedButtonProps<string>, 'disabled' | 'onSurfaceContainer'> & {
    /** The scarcities that are offered, in the usual order; all four without it. */
    scarcities?: readonly string[];
    selectedItemsSelector: (state: RootState) => string | readonly string[] | undefined;
  };

export const SegmentedButtonScarcitySelector = ({
  selectedItemsSelector,
  onPressItem,
  scarcities,
  withAll,
  ...button
}: SegmentedButtonScarcitySelectorProps) => {
  const getOptions = withAll ? getScarcitiesOptionsForSegmentedButtonWithAll : getScarcitiesOptionsForSegmentedButton;
  return (
    <SegmentedButton<string>
      {...button}
      data={getOptions(scarcities)}
      selector={selectedItemsSelector}
      onPressItem={onPressItem as (scarcity: string) => void}
    />
  );
};
