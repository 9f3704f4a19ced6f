import { File, Paths } from 'expo-file-system';
import { shareAsync } from 'expo-sharing';
import { createRef } from 'react';
import { captureRef } from 'react-native-view-shot';
import { shareView } from './shareView';

jest.mock('expo-sharing');
jest.mock('react-native-view-shot', () => ({ captureRef: jest.fn() }));

/** Shares an image and returns its URI. */
const shareImage = async (fileName: string) => {
  const picture = new File(Paths.cache, fileName);
  picture.create();
  jest.mocked(captureRef).mockResolvedValueOnce(picture.uri);
  await shareView(createRef(), 'Cap 240 - GW # 59');
  return jest.mocked(shareAsync).mock.lastCall![0];
};

test("passes the MIME type, so that Android doesn't have to guess it from the file name", async () => {
  await shareImage('1.png');
  expect(shareAsync).toHaveBeenCalledWith(expect.anything(), { mimeType: 'image/png' });
});

test('gives images with the same title different URIs, and keeps the earlier one', async () => {
  const firstUri = await shareImage('2.png');
  expect(await shareImage('3.png')).not.toBe(firstUri);
  expect(new File(firstUri).exists).toBe(true);
});
