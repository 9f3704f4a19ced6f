import { File } from 'expo-file-system';
import { shareAsync } from 'expo-sharing';
import type { RefObject } from 'react';
import type { View } from 'react-native';
import { captureRef } from 'react-native-view-shot';
import { getFileName } from '@/utils/getFileName';
import { newSharedPicture } from './sharedPictures';

const FILE = 'file://';

/** Makes a picture of a view and offers it to other apps, by its title. It ends when the manager is done with that. */
export const shareView = async (view: RefObject<View | null>, title = 'Quillbit') => {
  try {
    const path = await captureRef(view);
    const picture = new File(path.startsWith(FILE) ? path : FILE + path);
    await picture.move(await newSharedPicture(getFileName(title, 'png')), { overwrite: true });
    await shareAsync(picture.uri);
  } catch (error) {
    console.error('[shareView] the picture was not shared', error);
  }
};
