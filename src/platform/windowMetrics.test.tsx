import { reloadAppAsync } from 'expo';
import { DeviceEventEmitter } from 'react-native';
import { onAppStateChange } from './appState';
import { windowMetrics } from './windowMetrics';

jest.mock('expo', () => ({ reloadAppAsync: jest.fn() }));
jest.mock('./appState', () => ({ isAppActive: () => true, onAppStateChange: jest.fn() }));
jest.mock('./operatingSystem', () => ({ isAndroid: true }));

const comeBack = () => jest.mocked(onAppStateChange).mock.calls[0]?.[0]();

test('the app begins anew on a folded phone, not on one that is turned, whose screen is divided or that corrects itself', () => {
  jest.useFakeTimers();
  const reloadsAfter = (ms: number) => {
    jest.advanceTimersByTime(ms);
    return jest.mocked(reloadAppAsync).mock.calls.length;
  };
  const { width, height } = windowMetrics;
  const change = (size: object) =>
    DeviceEventEmitter.emit('didUpdateDimensions', { window: { ...size, scale: 3, fontScale: 1 } });
  const corrected = width - 20;
  change({ width: corrected, height });
  jest.setSystemTime(Date.now() + 10_000);
  comeBack();
  change({ width: height, height: corrected });
  change({ width: corrected, height: corrected / 2 });
  change({ width: width + 20, height }); // unfolded in use
  expect(reloadsAfter(2000)).toBe(0);
  comeBack();
  expect(reloadsAfter(2000)).toBe(1);
  change({ width: width / 2, height });
  expect(reloadsAfter(1500)).toBe(1);
  comeBack(); // by a notification, say, which is to be followed first
  expect(reloadsAfter(1500)).toBe(1);
  expect(reloadsAfter(500)).toBe(2);
});
