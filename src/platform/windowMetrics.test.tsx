import { reloadAppAsync } from 'expo';
import { DeviceEventEmitter } from 'react-native';
import { onAppStateChange } from './appState';
import { windowMetrics } from './windowMetrics';

jest.mock('expo', () => ({ reloadAppAsync: jest.fn() }));
jest.mock('./appState', () => ({ isAppActive: () => true, onAppStateChange: jest.fn() }));
jest.mock('./operatingSystem', () => ({ isAndroid: true }));

const returnToApp = () => jest.mocked(onAppStateChange).mock.calls[0]?.[0]();

test('reloads the app after the phone is folded or unfolded, but not after a rotation, in split screen or for a size correction at startup', () => {
  jest.useFakeTimers();
  const countReloadsAfter = (ms: number) => {
    jest.advanceTimersByTime(ms);
    return jest.mocked(reloadAppAsync).mock.calls.length;
  };
  const { width, height } = windowMetrics;
  const resizeWindow = (size: object) =>
    DeviceEventEmitter.emit('didUpdateDimensions', { window: { ...size, scale: 3, fontScale: 1 } });
  const correctedWidth = width - 20;
  resizeWindow({ width: correctedWidth, height });
  jest.setSystemTime(Date.now() + 10_000);
  returnToApp();
  resizeWindow({ width: height, height: correctedWidth });
  resizeWindow({ width: correctedWidth, height: correctedWidth / 2 });
  resizeWindow({ width: width + 20, height }); // unfolded while in use
  expect(countReloadsAfter(2000)).toBe(0);
  returnToApp();
  expect(countReloadsAfter(2000)).toBe(1);
  resizeWindow({ width: width / 2, height });
  expect(countReloadsAfter(1500)).toBe(1);
  returnToApp(); // for example through a notification, which must be handled first
  expect(countReloadsAfter(1500)).toBe(1);
  expect(countReloadsAfter(500)).toBe(2);
});
