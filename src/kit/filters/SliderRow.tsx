import { StyleSheet, View } from 'react-native';
import { Body } from '@/kit/text/Body';
import { Label } from '@/kit/text/Label';
import { singleLine } from '@/theme/fonts';
import { SliderTrack, type SliderTrackProps } from './SliderTrack';

interface SliderRowProps extends Omit<SliderTrackProps, 'label'> {
  title?: string;
  /** Accessibility label, if the title is shown elsewhere. */
  label?: string;
  /** The current value or range, as shown next to the track. */
  text: string;
  textWidth: number;
}

/** Slider with its title above and the current value next to the track. */
export const SliderRow = ({ title = '', label = title, text, textWidth, ...trackProps }: SliderRowProps) => (
  <View>
    {!!title && (
      <Body size="large" {...singleLine}>
        {title}
      </Body>
    )}
    <View style={styles.row}>
      <Label
        size="large"
        {...singleLine}
        style={{ textAlign: trackProps.high === undefined ? 'center' : 'left', width: textWidth }}
      >
        {text}
      </Label>
      <SliderTrack {...trackProps} label={label} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  row: { alignItems: 'center', flexDirection: 'row', justifyContent: 'space-between' },
});
