import type { Currencies } from '@/constants/currencies';
import { CURRENCIES_OPTIONS } from '@/i18n/currencyOptions';
import { SegmentedButton, type SegmentedButtonProps } from '@/kit/buttons/SegmentedButton';
import type { RootState } from '@/store/store';

interface BottomSheetCurrencyFilterProps<Currency> extends Pick<
  SegmentedButtonProps<Currency>,
  'disabled' | 'onSurfaceContainer'
> {
  currencySelectorFunction: (state: RootState) => NoInfer<Currency>;
  onSelectCurrency: (currency: NoInfer<Currency>) => void;
  /** In place of the four currencies; a choice of none has the value null. */
  preselectedData?: readonly { name: string; value: Currency }[];
}

export const BottomSheetCurrencyFilter = <Currency extends Currencies | null = Currencies>({
  currencySelectorFunction,
  onSelectCurrency,
  preselectedData = CURRENCIES_OPTIONS as { name: string; value: Currency }[],
  ...button
}: BottomSheetCurrencyFilterProps<Currency>) => (
  <SegmentedButton<Currency>
    {...button}
    data={preselectedData}
    selector={currencySelectorFunction}
    onPressItem={onSelectCurrency}
  />
);
