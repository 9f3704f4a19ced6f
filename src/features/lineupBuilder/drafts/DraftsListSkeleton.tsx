import { ContainerSkeleton } from '@/kit/lists/ContainerSkeleton';
import { layout } from '@/theme/layout';

/** While drafts load. */
export const DraftsListSkeleton = () => <ContainerSkeleton width="100%" height={layout.height} />;
