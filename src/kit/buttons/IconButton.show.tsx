import { ThemedView } from '@/kit/themed/ThemedView';
import { BackButton } from './BackButton';
import { IconButton } from './IconButton';

export default {
  'without a background': (
    <>
      <IconButton icon="Close" neutral />
      <IconButton icon="Close" dim />
      <IconButton icon="Close" primary />
      <IconButton icon="Close" neutral error />
      <IconButton icon="Close" neutral disabled />
      <IconButton icon="Close" neutral small />
    </>
  ),
  'with a background': (
    <>
      <IconButton icon="Search" filled primary />
      <IconButton icon="Search" filled secondary />
      <IconButton icon="Search" filled neutral />
      <IconButton icon="Search" filled dim />
      <IconButton icon="Search" filled neutral disabled />
      <IconButton icon="Search" filled neutral small />
    </>
  ),
  'with a count': (
    <>
      <IconButton icon="Search" filled neutral notificationCount={3} />
      <IconButton icon="Search" neutral notificationCount={12} />
    </>
  ),
  'on the header': (
    <ThemedView backgroundColorRef="secondaryFixed" style={{ borderRadius: 8, flexDirection: 'row', padding: 8 }}>
      <BackButton />
      <IconButton icon="Search" white notificationCount={1} />
    </ThemedView>
  ),
};
