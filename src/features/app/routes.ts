import type { Routes } from '@/navigation/route';

/** What serves all families. */
export const app = {
  ErrorBottomSheet: { as: 'modal', screen: () => require('./ErrorBottomSheet').ErrorBottomSheet },
  UpdateAvailableModal: {
    as: 'modal',
    screen: () => require('./UpdateAvailableModal').UpdateAvailableModal,
  },
  PreviewVideo: { as: 'notice', screen: () => require('./PreviewVideo').PreviewVideo },
} satisfies Routes;
