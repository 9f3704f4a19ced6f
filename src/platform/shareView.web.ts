import type { RefObject } from 'react';
import type { View } from 'react-native';
import { getFileName } from '@/utils/getFileName';

/** Downloads an image of a view, because many browsers can't share images with other apps. */
export const shareView = async (view: RefObject<View | null>, title = 'Quillbit') => {
  try {
    // Loaded on demand, because it is large and rarely needed.
    const { captureRef } = await import('react-native-view-shot');
    const link = document.createElement('a');
    link.href = await captureRef(view, { result: 'data-uri' });
    link.download = getFileName(title, 'png');
    link.click();
  } catch (error) {
    console.error('[shareView] the picture was not shared', error);
  }
};
