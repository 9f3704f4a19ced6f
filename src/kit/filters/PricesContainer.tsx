import { StyleSheet, View } from 'react-native';
import { Body } from '@/kit/text/Body';
import { SPACING } from '@/theme/sizes';
import { BottomSheetPriceInput } from './BottomSheetPriceInput';

interface PricesContainerProps {
  minLabel: string;
  maxLabel: string;
  /** Prices as text, with a full stop before their decimals. */
  minValue?: string;
  maxValue?: string;
  setMinValue: (value: string) => void;
  setMaxValue: (value: string) => void;
  disabled?: boolean;
}

/** The least and the highest price, side by side. */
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
    ].map((price, index) => (
      <View key={index} style={styles.column}>
        <Body colorRef="onSurfaceVariant">{price.label}</Body>
        <BottomSheetPriceInput {...price} disabled={disabled} />
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: SPACING.m },
  column: { flex: 1, gap: SPACING.xxs },
});
