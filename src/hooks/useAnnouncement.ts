import { useEffect } from 'react';
import { announce } from '@/platform/announce';

/** Makes screen readers announce an error or notice when it appears. `text` is empty if there is none. */
export const useAnnouncement = (text: string) => {
  useEffect(() => {
    if (text) announce(text);
  }, [text]);
};
