import { ThemedView } from '@/kit/themed/ThemedView';
import { TabItem } from './TabItem';

export default {
  'with counts': (
    <>
      <TabItem active label="Players" count={12} />
      <TabItem label="Managers" count={3} />
      <TabItem label="Cards" count={0} />
    </>
  ),
  'on the header': (
    <ThemedView backgroundColorRef="secondaryFixed" style={{ flexDirection: 'row', gap: 24, paddingHorizontal: 16 }}>
      <TabItem onSecondary active label="Games" />
      <TabItem onSecondary label="Lineups" count={2} />
    </ThemedView>
  ),
};
