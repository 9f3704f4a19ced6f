import { File, Paths } from 'expo-file-system';
import { shareAsync } from 'expo-sharing';
import { createRef } from 'react';
import { captureRef } from 'react-native-view-shot';
import { shareView } from './shareView';

jest.mock('expo-sharing');
jest.mock('react-native-view-shot', () => ({ captureRef: jest.fn() }));

/** Gives the address under which the picture is offered. */
const share = async (capturedAs: string) => {
  const picture = new File(Paths.cache, capturedAs);
  picture.create();
  jest.mocked(captureRef).mockResolvedValueOnce(picture.uri);
  await shareView(createRef(), 'Cap 240 - GW # 59');
  return jest.mocked(shareAsync).mock.lastCall![0];
};

test('Android need not guess by its name what a shared lineup is', async () => {
  await share('1.png');
  expect(shareAsync).toHaveBeenCalledWith(expect.anything(), { mimeType: 'image/png' });
});

test('the next picture of the same title leaves the one before where other apps know it', async () => {
  const first = await share('2.png');
  expect(await share('3.png')).not.toBe(first);
  expect(new File(first).exists).toBe(true);
});
