import { StyleSheet, View } from 'react-native';
import { Body } from '@/kit/text/Body';
import { Label } from '@/kit/text/Label';
import { singleLine } from '@/theme/fonts';
import { SliderTrack, type SliderTrackProps } from './SliderTrack';

interface SliderRowProps extends Omit<SliderTrackProps, 'label'> {
  title?: string;
  /** What screen readers call it, where its title stands elsewhere. */
  label?: string;
  /** What is set now. */
  text: string;
  textWidth: number;
}

/** A title, and under it what is set and the slider that sets it. */
export const SliderRow = ({ title = '', label = title, text, textWidth, ...track }: SliderRowProps) => (
  <View>
    {!!title && (
      <Body size="large" {...singleLine}>
        {title}
      </Body>
    )}
    <View style={styles.row}>
      <Label size="large" {...singleLine} style={[styles.text, { width: textWidth }]}>
        {text}
      </Label>
      <SliderTrack {...track} label={label} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  row: { alignItems: 'center', flexDirection: 'row', justifyContent: 'space-between' },
  text: { textAlign: 'left' },
});
