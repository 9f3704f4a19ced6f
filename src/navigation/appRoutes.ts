import type { Routes } from './route';

// Decided out here: within the object the showroom would come along into production builds.
const development: Pick<Routes, 'Showroom' | 'ShowroomSheet'> = __DEV__
  ? {
      Showroom: { screen: () => require('@/showroom/Showroom').Showroom },
      ShowroomSheet: { as: 'sheet', screen: () => require('@/showroom/ShowroomSheet').ShowroomSheet },
    }
  : {};

/** What belongs to no feature. */
export const appRoutes = {
  BottomTabNavigator: { screen: () => require('./BottomTabNavigator').BottomTabNavigator },
  ...development,
} satisfies Routes;
