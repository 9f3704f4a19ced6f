import { StyleSheet, type StyleProp, type TextStyle } from 'react-native';
import { useCountdownShort } from '@/hooks/useCountdownShort';
import { Label } from '@/kit/text/Label';
import { singleLineCropped } from '@/theme/fonts';

interface TransactionCardRemainingTimeProps {
  endingDate: string;
  size?: 'small' | 'medium' | 'large';
  /** Sets it off from what stands before it. */
  withSeparator?: boolean;
  style?: StyleProp<TextStyle>;
}

/** Counts down to the end of an auction or offer. Only this label is drawn each second. */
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
  // Digits of one width keep the text still.
  label: { fontVariant: ['tabular-nums'], minWidth: 70, textAlign: 'center' },
});
