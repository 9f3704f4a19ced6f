import type { RefObject } from 'react';
import type { View } from 'react-native';
import { getFileName } from '@/utils/getFileName';

/** Browsers offer no pictures to other apps: the manager gets the file. */
export const shareView = async (view: RefObject<View | null>, title = 'Quillbit') => {
  try {
    // It is heavy, and few need it.
    const { captureRef } = await import('react-native-view-shot');
    const link = document.createElement('a');
    link.href = await captureRef(view, { result: 'data-uri' });
    link.download = getFileName(title, 'png');
    link.click();
  } catch (error) {
    console.error('[shareView] the picture was not shared', error);
  }
};
