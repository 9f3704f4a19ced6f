import type { Routes } from './route';

const developmentRoutes: Pick<Routes, 'Showroom' | 'ShowroomSheet'> = __DEV__
  ? {
      Showroom: { screen: () => require('@/showroom/Showroom').Showroom },
      ShowroomSheet: { as: 'sheet', screen: () => require('@/showroom/ShowroomSheet').ShowroomSheet },
    }
  : {};

/** Routes that don't belong to a feature. */
export const appRoutes = {
  BottomTabNavigator: { screen: () => require('./BottomTabNavigator').BottomTabNavigator },
  ...developmentRoutes,
} satisfies Routes;
