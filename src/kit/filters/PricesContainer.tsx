import { StyleSheet, View } from 'react-native';
import { Body } from '@/kit/text/Body';
import { SPACING } from '@/theme/sizes';
import { BottomSheetPriceInput } from './BottomSheetPriceInput';

interface PricesContainerProps {
  minLabel: string;
  maxLabel: string;
  /** `minValue` and `maxValue` are prices as text, with a period as the decimal separator. */
  minValue?: string;
  maxValue?: string;
  setMinValue: (value: string) => void;
  setMaxValue: (value: string) => void;
  disabled?: boolean;
}

/** Input fields for the minimum and maximum price, side by side. */
export const PricesContainer = ({
  minLabel,
  maxLabel,
  minValue,
  maxValue,
  setMinValue,
  setMaxValue,
  disabled,
}: PricesContainerProps) => (
  <View style={styles.row}>
    {[
      { label: minLabel, value: minValue, setValue: setMinValue },
      { label: maxLabel, value: maxValue, setValue: setMaxValue },
    ].map((field, index) => (
      <View key={index} style={styles.column}>
        <Body colorRef="onSurfaceVariant">{field.label}</Body>
        <BottomSheetPriceInput {...field} disabled={disabled} />
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: SPACING.m },
  column: { flex: 1, gap: SPACING.xxs },
});
