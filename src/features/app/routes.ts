import type { Routes } from '@/navigation/route';

/** Routes that any feature can open. */
export const sharedRoutes = {
  ErrorBottomSheet: { as: 'modal', screen: () => require('./ErrorBottomSheet').ErrorBottomSheet },
  UpdateAvailableModal: {
    as: 'modal',
    screen: () => require('./UpdateAvailableModal').UpdateAvailableModal,
  },
  PreviewVideo: { as: 'notice', screen: () => require('./PreviewVideo').PreviewVideo },
} satisfies Routes;
