import { Body } from '@/kit/text/Body';
import { ThemedView } from './ThemedView';

const style = { borderWidth: 1, padding: 12 };

export default {
  ordinary: (
    <ThemedView style={style}>
      <Body>words</Body>
    </ThemedView>
  ),
  'with a border': (
    <ThemedView style={style} backgroundColorRef="surfaceContainerHigh" borderColorRef="outline">
      <Body colorRef="primary">words</Body>
    </ThemedView>
  ),
  'always dark': (
    <ThemedView style={style} forceDark>
      <Body forceDark>words</Body>
    </ThemedView>
  ),
};
