import { Body } from '@/kit/text/Body';
import { SimpleThemedPressable } from './SimpleThemedPressable';
import { ThemedPressable } from './ThemedPressable';
import { ThemedPressableAnimatedOpacity } from './ThemedPressableAnimatedOpacity';
import { ThemedTouchableOpacity } from './ThemedTouchableOpacity';

const colors = { backgroundColorRef: 'primary', pressedBackgroundColorRef: 'containersPrimaryPress' } as const;
const viewStyle = { padding: 12 };
const label = <Body colorRef="onPrimary">press me</Body>;

export default {
  'fades to its pressed color and back: buttons, chips and tiles': (
    <ThemedPressable {...colors} viewStyle={viewStyle}>
      {label}
    </ThemedPressable>
  ),
  'shows its pressed color while touched: tabs, and areas without visible feedback': (
    <SimpleThemedPressable {...colors} viewStyle={viewStyle}>
      {label}
    </SimpleThemedPressable>
  ),
  'fades to 70% opacity and back: text buttons, links and some cards': (
    <ThemedPressableAnimatedOpacity viewStyle={viewStyle}>
      <Body>press me</Body>
    </ThemedPressableAnimatedOpacity>
  ),
  'fades with its content while touched: rows and cards': (
    <ThemedTouchableOpacity backgroundColorRef="primary" style={viewStyle}>
      {label}
    </ThemedTouchableOpacity>
  ),
};
