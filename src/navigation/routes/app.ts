import type { Routes } from '@/navigation/route';

// Decided out here: within the object the showroom would come along into production builds.
const development: Routes = __DEV__
  ? {
      Showroom: { screen: () => require('@/showroom/Showroom').Showroom },
      ShowroomSheet: { as: 'sheet', screen: () => require('@/showroom/ShowroomSheet').ShowroomSheet },
    }
  : {};

/** What serves all families. */
export const app: Routes = {
  BottomTabNavigator: { screen: () => require('@/navigation/BottomTabNavigator').BottomTabNavigator },
  ErrorBottomSheet: { as: 'modal', screen: () => require('@/modals/app/ErrorBottomSheet').ErrorBottomSheet },
  UpdateAvailableModal: {
    as: 'modal',
    screen: () => require('@/modals/app/UpdateAvailableModal').UpdateAvailableModal,
  },
  PreviewVideo: { as: 'notice', screen: () => require('@/modals/app/PreviewVideo').PreviewVideo },
  ...development,
};
