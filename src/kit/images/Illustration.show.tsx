import { ThemedView } from '@/kit/themed/ThemedView';
import { Illustration } from './Illustration';

const style = { flexDirection: 'row', flexWrap: 'wrap', width: '100%' } as const;

export default {
  'a picture for each theme': (
    <ThemedView style={style}>
      <Illustration name="Football" />
      <Illustration name="Basketball" />
      <Illustration name="Baseball" />
    </ThemedView>
  ),
  'the same in both themes': (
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
