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
    // Android would guess it by the file's name, and a "#" in that leads it astray: then older ones share nothing.
    await shareAsync(picture.uri, { mimeType: 'image/png' });
  } catch (error) {
    console.error('[shareView] the picture was not shared', error);
  }
};
