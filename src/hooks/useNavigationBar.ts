import { useEffect } from 'react';
import { setNavigationBarColor } from '@/platform/navigationBar';

/** What is asked for, the latest last. */
const wishes: { color: string }[] = [];

/** Gives Android's navigation bar a colour until a later one is asked for, and again once that one's screen has gone. */
export const useNavigationBar = (color: string) => {
  useEffect(() => {
    const wish = { color };
    wishes.push(wish);
    setNavigationBarColor(color);
    return () => {
      wishes.splice(wishes.indexOf(wish), 1);
      const last = wishes.at(-1);
      if (last) setNavigationBarColor(last.color);
    };
  }, [color]);
};
