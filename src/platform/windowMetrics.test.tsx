import { reloadAppAsync } from 'expo';
import { DeviceEventEmitter } from 'react-native';
import { onAppStateChange } from './appState';
import { endFirst, windowMetrics } from './windowMetrics';

jest.mock('expo', () => ({ reloadAppAsync: jest.fn() }));
jest.mock('./appState', () => ({ isAppActive: () => true, onAppStateChange: jest.fn() }));
jest.mock('./operatingSystem', () => ({ isAndroid: true }));

const comeBack = () => jest.mocked(onAppStateChange).mock.calls[0]?.[0]();

test('the app begins anew on a folded phone, not on one that is turned, whose screen is divided or that corrects itself', async () => {
  jest.useFakeTimers();
  const reloads = async () => {
    await jest.advanceTimersByTimeAsync(1000);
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
  expect(await reloads()).toBe(0);
  let signedIn = () => {};
  endFirst(new Promise<void>((done) => (signedIn = done)));
  comeBack();
  expect(await reloads()).toBe(0);
  signedIn();
  expect(await reloads()).toBe(1);
  change({ width: width / 2, height });
  expect(await reloads()).toBe(2);
});
