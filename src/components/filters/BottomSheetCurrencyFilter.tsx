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
  /** Replaces the default options, which are all four currencies. The value `null` stands for no currency. */
  preselectedData?: readonly { name: string; value: Currency }[];
}

export const BottomSheetCurrencyFilter = <Currency extends Currencies | null = Currencies>({
  currencySelectorFunction,
  onSelectCurrency,
  preselectedData = CURRENCIES_OPTIONS as { name: string; value: Currency }[],
  ...buttonProps
}: BottomSheetCurrencyFilterProps<Currency>) => (
  <SegmentedButton<Currency>
    {...buttonProps}
    data={preselectedData}
    selector={currencySelectorFunction}
    onPressItem={onSelectCurrency}
  />
);
