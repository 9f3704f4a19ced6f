import { Directory, File, Paths } from 'expo-file-system';
import { shareAsync } from 'expo-sharing';
import type { RefObject } from 'react';
import type { View } from 'react-native';
import { captureRef } from 'react-native-view-shot';
import { getFileName } from '@/utils/getFileName';
import { SHARED_PICTURES } from './sharedPictures';

const FILE = 'file://';

/** Makes a picture of a view and offers it to other apps, by its title. It ends when the manager is done with that. */
export const shareView = async (view: RefObject<View | null>, title = 'Quillbit') => {
  try {
    const path = await captureRef(view);
    const picture = new File(path.startsWith(FILE) ? path : FILE + path);
    // Pictures of one title need addresses of their own: some apps would show the earlier one that they know by that.
    const folder = new Directory(Paths.cache, SHARED_PICTURES, picture.name);
    folder.create({ intermediates: true });
    await picture.move(new File(folder, getFileName(title, 'png')));
    // Android would guess it by the file's name, and a "#" in that leads it astray: then older ones share nothing.
    await shareAsync(picture.uri, { mimeType: 'image/png' });
  } catch (error) {
    console.error('[shareView] the picture was not shared', error);
  }
};
