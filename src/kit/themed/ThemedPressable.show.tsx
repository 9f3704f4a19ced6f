import { Body } from '@/kit/text/Body';
import { ACTIVE_OPACITIES } from '@/theme/sizes';
import { SimpleThemedPressable } from './SimpleThemedPressable';
import { ThemedPressable } from './ThemedPressable';
import { ThemedPressableAnimatedOpacity } from './ThemedPressableAnimatedOpacity';
import { ThemedTouchableOpacity } from './ThemedTouchableOpacity';

const colors = { backgroundColorRef: 'primary', pressedBackgroundColorRef: 'containersPrimaryPress' } as const;
const viewStyle = { padding: 12 };
const words = <Body colorRef="onPrimary">press me</Body>;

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
      <Body>press me</Body>
    </ThemedPressableAnimatedOpacity>
  ),
  'fades while held: rows and cards, whose whole content answers': (
    <ThemedTouchableOpacity backgroundColorRef="primary" activeOpacity={ACTIVE_OPACITIES.middle} style={viewStyle}>
      {words}
    </ThemedTouchableOpacity>
  ),
};
