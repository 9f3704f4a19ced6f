import { useDecimalSeparator } from '@/hooks/useDecimalSeparator';
import { CustomTextInput, type CustomTextInputProps } from '@/kit/inputs/CustomTextInput';

interface BottomSheetPriceInputProps extends Pick<
  CustomTextInputProps,
  'customCheckError' | 'customErrorMessage' | 'disabled' | 'label'
> {
  /** Price as text, with a period as the decimal separator. */
  value?: string;
  setValue: (value: string) => void;
}

/** Shows a price with the decimal separator of the user's language, and accepts both a period and a comma. */
export const BottomSheetPriceInput = ({
  value = '',
  setValue,
  customCheckError,
  ...inputProps
}: BottomSheetPriceInputProps) => {
  const separator = useDecimalSeparator();
  // Returns the entered price, or the previous one if the text contains a second decimal separator.
  const toPrice = (text: string) => (text.split('.').length <= 2 ? text : value);
  return (
    <CustomTextInput
      {...inputProps}
      isNumbersInput
      keyboardType="decimal-pad"
      input={value.replaceAll(/[.,]/g, separator)}
      setInput={(text) => setValue(toPrice(text))}
      customCheckError={customCheckError && ((text) => customCheckError(toPrice(text)))}
    />
  );
};
