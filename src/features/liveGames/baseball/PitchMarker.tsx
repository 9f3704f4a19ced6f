import { StyleSheet } from 'react-native';
import { LIVE_BASEBALL_PITCH_BALL } from '@/constants/liveEvents';
import { Label } from '@/kit/text/Label';
import { ThemedView } from '@/kit/themed/ThemedView';
import { fonts } from '@/theme/fonts';

/** Circle with the number of a pitch in its at-bat. Outcomes such as a ball or hit are green, all others are red. */
export const PitchMarker = ({ number, outcome = '' }: { number?: number; outcome?: string }) => (
  <ThemedView
    backgroundColorRef={
      LIVE_BASEBALL_PITCH_BALL.has(outcome) ? 'qualityScaleVeryGoodQualityContainerBrightFixed' : 'rareLinearStart'
    }
    borderColorRef="black"
    style={styles.marker}
  >
    <Label colorRef="black" style={styles.number}>
      {number}
    </Label>
  </ThemedView>
);

const styles = StyleSheet.create({
  marker: { alignItems: 'center', borderRadius: 10, borderWidth: 1, height: 20, justifyContent: 'center', width: 20 },
  number: { fontFamily: fonts.families.interBold },
});
