import type { TradableUppercaseScarcities } from '@/constants/scarcities';
import { useLocale } from '@/hooks/useLocale';
import {
  getScarcitiesOptionsForSegmentedButton,
  getScarcitiesOptionsForSegmentedButtonWithAll,
} from '@/i18n/scarcityOptions';
import { SegmentedButton, type SegmentedButtonProps } from '@/kit/buttons/SegmentedButton';
import type { RootState } from '@/store/store';

type Offered =
  | { withAll: true; scarcities?: undefined; onPressItem: (scarcity: TradableUppercaseScarcities | 'all') => void }
  | {
      /** Begins with all together, and then offers all four. */
      withAll?: false;
      /** The scarcities that are offered, in the usual order; all four without it. */
      scarcities?: readonly string[];
      onPressItem: (scarcity: TradableUppercaseScarcities) => void;
    };

type SegmentedButtonScarcitySelectorProps = Offered &
  Pick<SegmentedButtonProps<string>, 'disabled' | 'onSurfaceContainer'> & {
    selectedItemsSelector: (state: RootState) => string | readonly string[] | undefined;
  };

export const SegmentedButtonScarcitySelector = ({
  selectedItemsSelector,
  onPressItem,
  scarcities,
  withAll,
  ...button
}: SegmentedButtonScarcitySelectorProps) => {
  useLocale(); // in which the options are written
  return (
    <SegmentedButton<string>
      {...button}
      data={
        withAll ? getScarcitiesOptionsForSegmentedButtonWithAll() : getScarcitiesOptionsForSegmentedButton(scarcities)
      }
      selector={selectedItemsSelector}
      onPressItem={onPressItem as (scarcity: string) => void}
    />
  );
};
