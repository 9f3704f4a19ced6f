import { shareAsync } from 'expo-sharing';
import type { RefObject } from 'react';
import type { View } from 'react-native';
import { captureRef } from 'react-native-view-shot';

const FILE = 'file://';

/** Makes a picture of a view and offers it to other apps. It ends when the manager is done with that. */
export const shareView = async (view: RefObject<View | null>) => {
  try {
    const path = await captureRef(view);
    await shareAsync(path.startsWith(FILE) ? path : FILE + path);
  } catch (error) {
    console.error('[shareView] the picture was not shared', error);
  }
};
