import { ThemedText } from './ThemedText';
import { ThemedView } from './ThemedView';

const style = { borderWidth: 1, padding: 12 };

export default {
  ordinary: (
    <ThemedView style={style}>
      <ThemedText>words</ThemedText>
    </ThemedView>
  ),
  'with a border': (
    <ThemedView style={style} backgroundColorRef="surfaceContainerHigh" borderColorRef="outline">
      <ThemedText colorRef="primary">words</ThemedText>
    </ThemedView>
  ),
  'always dark': (
    <ThemedView style={style} forceDark>
      <ThemedText forceDark>words</ThemedText>
    </ThemedView>
  ),
};
