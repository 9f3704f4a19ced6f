import { Directory, File, Paths } from 'expo-file-system';
import { shareAsync } from 'expo-sharing';
import type { RefObject } from 'react';
import type { View } from 'react-native';
import { captureRef } from 'react-native-view-shot';
import { getFileName } from '@/utils/getFileName';
import { SHARED_PICTURES_FOLDER } from './sharedPictures';

const FILE_SCHEME = 'file://';

/**
 * Shares a screenshot of a view. The file is named after `title`. Resolves when the user has closed the share sheet.
 */
export const shareView = async (view: RefObject<View | null>, title = 'Quillbit') => {
  try {
    const path = await captureRef(view);
    const picture = new File(path.startsWith(FILE_SCHEME) ? path : FILE_SCHEME + path);
    // Images with the same title need different URIs, because some apps would otherwise show the previous image again.
    const folder = new Directory(Paths.cache, SHARED_PICTURES_FOLDER, picture.name);
    folder.create({ intermediates: true });
    await picture.move(new File(folder, getFileName(title, 'png')));
    // Without the MIME type, Android guesses it from the file name. A "#" in the name misleads it, and older versions
    // then don't share anything.
    await shareAsync(picture.uri, { mimeType: 'image/png' });
  } catch (error) {
    console.error('[shareView] the picture was not shared', error);
  }
};
