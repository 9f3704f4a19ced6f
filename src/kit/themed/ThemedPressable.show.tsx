import { ACTIVE_OPACITIES } from '@/theme/sizes';
import { SimpleThemedPressable } from './SimpleThemedPressable';
import { ThemedPressable } from './ThemedPressable';
import { ThemedPressableAnimatedOpacity } from './ThemedPressableAnimatedOpacity';
import { ThemedText } from './ThemedText';
import { ThemedTouchableOpacity } from './ThemedTouchableOpacity';

const colors = { backgroundColorRef: 'primary', pressedBackgroundColorRef: 'containersPrimaryPress' } as const;
const viewStyle = { padding: 12 };
const words = <ThemedText colorRef="onPrimary">press me</ThemedText>;

export default {
  'pulses to its pressed colour: buttons, chips and tiles': (
    <ThemedPressable {...colors} viewStyle={viewStyle}>
      {words}
    </ThemedPressable>
  ),
  'keeps its pressed colour while held: tabs, and areas without an answer of their own': (
    <SimpleThemedPressable {...colors} viewStyle={viewStyle}>
      {words}
    </SimpleThemedPressable>
  ),
  'pulses to 70 percent: words and links without a background': (
    <ThemedPressableAnimatedOpacity viewStyle={viewStyle}>
      <ThemedText>press me</ThemedText>
    </ThemedPressableAnimatedOpacity>
  ),
  'fades while held: rows and cards, whose whole content answers': (
    <ThemedTouchableOpacity backgroundColorRef="primary" activeOpacity={ACTIVE_OPACITIES.middle} style={viewStyle}>
      {words}
    </ThemedTouchableOpacity>
  ),
};
