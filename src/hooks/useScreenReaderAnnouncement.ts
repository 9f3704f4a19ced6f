import { useEffect } from 'react';
import { announce } from '@/platform/announce';

/** On native, makes screen readers announce an error or notice when it appears. `text` is empty if there is none. */
export const useScreenReaderAnnouncement = (text: string) => {
  useEffect(() => {
    if (text) announce(text);
  }, [text]);
};
