import { ThemedView } from '@/kit/themed/ThemedView';
import { WhiteWatermark } from './WhiteWatermark';

export default {
  'over a banner': (
    <ThemedView
      backgroundColorRef="secondaryFixed"
      style={{ borderRadius: 8, flexDirection: 'row', gap: 16, padding: 16 }}
    >
      <WhiteWatermark />
      <WhiteWatermark width={48} height={68} opacity={0.6} />
    </ThemedView>
  ),
};
