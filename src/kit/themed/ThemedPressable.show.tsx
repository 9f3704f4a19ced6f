import { ACTIVE_OPACITIES } from '@/theme/scales';
import { SimpleThemedPressable } from './SimpleThemedPressable';
import { ThemedPressable } from './ThemedPressable';
import { ThemedPressableAnimatedOpacity } from './ThemedPressableAnimatedOpacity';
import { ThemedText } from './ThemedText';
import { ThemedTouchableOpacity } from './ThemedTouchableOpacity';

const colors = { backgroundColorRef: 'primary', pressedBackgroundColorRef: 'containersPrimaryPress' } as const;
const viewStyle = { padding: 12 };
const words = <ThemedText colorRef="onPrimary">press me</ThemedText>;

export default {
  'pulses to its pressed colour': (
    <ThemedPressable {...colors} viewStyle={viewStyle}>
      {words}
    </ThemedPressable>
  ),
  'keeps its pressed colour': (
    <SimpleThemedPressable {...colors} viewStyle={viewStyle}>
      {words}
    </SimpleThemedPressable>
  ),
  'pulses to 70 percent': (
    <ThemedPressableAnimatedOpacity viewStyle={viewStyle}>
      <ThemedText>press me</ThemedText>
    </ThemedPressableAnimatedOpacity>
  ),
  'fades while held': (
    <ThemedTouchableOpacity backgroundColorRef="primary" activeOpacity={ACTIVE_OPACITIES.middle} style={viewStyle}>
      {words}
    </ThemedTouchableOpacity>
  ),
};
