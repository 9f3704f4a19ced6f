import { StyleSheet, type StyleProp, type TextStyle } from 'react-native';
import { useCountdownShort } from '@/hooks/useCountdownShort';
import { Label } from '@/kit/text/Label';
import { singleLineCropped } from '@/theme/fonts';

interface TransactionCardRemainingTimeProps {
  endingDate: string;
  size?: 'small' | 'medium' | 'large';
  /** Adds a dash before the time. */
  withSeparator?: boolean;
  style?: StyleProp<TextStyle>;
}

/** Countdown to the end of an auction or offer. Only this label is re-rendered every second. */
export const TransactionCardRemainingTime = ({
  endingDate,
  size,
  withSeparator = false,
  style,
}: TransactionCardRemainingTimeProps) => (
  <Label size={size} {...singleLineCropped} style={[styles.label, style]}>
    {(withSeparator ? '- ' : '') + useCountdownShort(endingDate)}
  </Label>
);

const styles = StyleSheet.create({
  // Digits of equal width keep the text from moving.
  label: { fontVariant: ['tabular-nums'], minWidth: 70, textAlign: 'center' },
});
