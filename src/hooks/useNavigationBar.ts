import { useEffect } from 'react';
import { setNavigationBarColor } from '@/platform/navigationBar';

/** Gives Android's navigation bar a colour for as long as no later one is asked for. */
export const useNavigationBar = (color: string) => {
  useEffect(() => setNavigationBarColor(color), [color]);
};
