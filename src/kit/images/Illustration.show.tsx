import { ThemedView } from '@/kit/themed/ThemedView';
import { Illustration } from './Illustration';

const style = { flexDirection: 'row', flexWrap: 'wrap', width: '100%' } as const;

export default {
  'separate images for the light and the dark theme': (
    <ThemedView style={style}>
      <Illustration name="Football" />
      <Illustration name="Basketball" />
      <Illustration name="Baseball" />
    </ThemedView>
  ),
  'same image in both themes': (
    <ThemedView style={style}>
      <Illustration name="Message" />
      <Illustration name="Pin" />
      <Illustration name="VexaloCard" />
      <Illustration name="Star" />
      <Illustration name="Trophy" />
      <Illustration name="Whistle" />
    </ThemedView>
  ),
};
