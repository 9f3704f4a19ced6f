import { ThemedView } from '@/kit/themed/ThemedView';
import { ButtonSkeleton } from './ButtonSkeleton';
import { ContainerSkeleton } from './ContainerSkeleton';
import { IconButtonSkeleton } from './IconButtonSkeleton';
import { TextSkeleton } from './TextSkeleton';

export default {
  'list row': (
    <>
      <IconButtonSkeleton filled />
      <TextSkeleton height={14} minWidth={60} maxWidth={160} />
      <IconButtonSkeleton />
    </>
  ),
  'card with a button': (
    <ContainerSkeleton width="100%" height={96}>
      <ButtonSkeleton width={120} onInverse />
    </ContainerSkeleton>
  ),
  'on an inverse background': (
    <ThemedView backgroundColorRef="inverseSurface" style={{ borderRadius: 8, padding: 16 }}>
      <TextSkeleton onInverse height={14} maxWidth={160} />
    </ThemedView>
  ),
};
