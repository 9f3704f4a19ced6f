import { useDecimalSeparator } from '@/hooks/useDecimalSeparator';
import { CustomTextInput, type CustomTextInputProps } from '@/kit/inputs/CustomTextInput';

interface BottomSheetPriceInputProps extends Pick<
  CustomTextInputProps,
  'customCheckError' | 'customErrorMessage' | 'disabled' | 'label'
> {
  /** The price as text, with a full stop before its decimals. */
  value?: string;
  setValue: (value: string) => void;
}

/** Shows a price with the decimal sign of the manager's language, and takes either. */
export const BottomSheetPriceInput = ({
  value = '',
  setValue,
  customCheckError,
  ...input
}: BottomSheetPriceInputProps) => {
  const separator = useDecimalSeparator();
  // A second decimal sign leaves the price as it was.
  const accept = (text: string) => (text.split('.').length <= 2 ? text : value);
  return (
    <CustomTextInput
      {...input}
      isNumbersInput
      keyboardType="decimal-pad"
      input={value.replaceAll(/[.,]/g, separator)}
      setInput={(text) => setValue(accept(text))}
      customCheckError={customCheckError && ((text) => customCheckError(accept(text)))}
    />
  );
};
