import { Dimensions, Platform } from 'react-native';
import { canLockLandscape } from './orientation';

jest.mock('expo-screen-orientation', () => ({ OrientationLock: {}, supportsOrientationLockAsync: async () => true }));

test.each([
  [360, 780, 36, true],
  [707, 823, 36, false],
  [800, 1280, 35, true],
])(
  'on a screen of %i × %i points with Android API level %i, support for landscape is %s',
  async (width, height, apiLevel, expected) => {
    jest.replaceProperty(Platform, 'OS', 'android');
    jest.spyOn(Platform, 'Version', 'get').mockReturnValue(apiLevel);
    jest.spyOn(Dimensions, 'get').mockReturnValue({ width, height, scale: 3, fontScale: 1 });
    expect(await canLockLandscape()).toBe(expected);
  },
);
