import { Dimensions, Platform } from 'react-native';
import { canLockLandscape } from './orientation';

jest.mock('expo-screen-orientation', () => ({ OrientationLock: {}, supportsOrientationLockAsync: async () => true }));

test.each([
  [360, 780, 36, true],
  [707, 823, 36, false],
  [800, 1280, 35, true],
])('a screen of %i × %i points is turned by Android of API level %i: %s', async (width, height, level, can) => {
  jest.replaceProperty(Platform, 'OS', 'android');
  jest.spyOn(Platform, 'Version', 'get').mockReturnValue(level);
  jest.spyOn(Dimensions, 'get').mockReturnValue({ width, height, scale: 3, fontScale: 1 });
  expect(await canLockLandscape()).toBe(can);
});
