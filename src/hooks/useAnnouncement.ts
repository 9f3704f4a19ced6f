import { useEffect } from 'react';
import { announce } from '@/platform/announce';

/** For errors and notices: screen readers say the text as soon as it shows. Empty while there is none. */
export const useAnnouncement = (text: string) => {
  useEffect(() => {
    if (text) announce(text);
  }, [text]);
};
