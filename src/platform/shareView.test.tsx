import { shareAsync } from 'expo-sharing';
import { createRef } from 'react';
import { shareView } from './shareView';

jest.mock('expo-sharing');
jest.mock('react-native-view-shot', () => ({ captureRef: async () => '/picture.png' }));
jest.mock('expo-file-system', () => ({ File: jest.fn(() => ({ uri: '', move: jest.fn() })) }));
jest.mock('./sharedPictures');

test('Android need not guess by its name what a shared lineup is', async () => {
  await shareView(createRef(), 'Cap 240 - GW # 59');
  expect(shareAsync).toHaveBeenCalledWith(expect.anything(), { mimeType: 'image/png' });
});
