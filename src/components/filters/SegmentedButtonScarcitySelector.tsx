import type { TradableUppercaseScarcities } from '@/constants/scarcities';
import {
  getScarcitiesOptionsForSegmentedButton,
  getScarcitiesOptionsForSegmentedButtonWithAll,
} from '@/i18n/scarcityOptions';
import { SegmentedButton, type SegmentedButtonProps } from '@/kit/buttons/SegmentedButton';
import type { RootState } from '@/store/store';

type SelectionProps =
  | {
      /** Adds "all scarcities" as the first option. */
      withAll: true;
      onPressItem: (scarcity: TradableUppercaseScarcities | 'all') => void;
    }
  | { withAll?: false; onPressItem: (scarcity: TradableUppercaseScarcities) => void };

type SegmentedButtonScarcitySelectorProps = SelectionProps &
  Pick<SegmentedButtonProps<string>, 'disabled' | 'onSurfaceContainer'> & {
    /** The scarcities to offer, in any order. Defaults to limited, rare, super rare and unique. */
    scarcities?: readonly string[];
    selectedItemsSelector: (state: RootState) => string | readonly string[] | undefined;
  };

export const SegmentedButtonScarcitySelector = ({
  selectedItemsSelector,
  onPressItem,
  scarcities,
  withAll,
  ...buttonProps
}: SegmentedButtonScarcitySelectorProps) => {
  const getOptions = withAll ? getScarcitiesOptionsForSegmentedButtonWithAll : getScarcitiesOptionsForSegmentedButton;
  return (
    <SegmentedButton<string>
      {...buttonProps}
      data={getOptions(scarcities)}
      selector={selectedItemsSelector}
      onPressItem={onPressItem as (scarcity: string) => void}
    />
  );
};
