import { createContext, useContext } from 'react';
import { Themes } from '@/theme/themes';

/**
 * The current theme. `ThemeProvider` provides it, so that the many colored views in lists don't each subscribe to the
 * store.
 */
export const ThemeContext = createContext<Themes>(Themes.light);

/** Returns the current theme. Re-renders when the user or the device changes it. */
export const useSafeTheme = () => useContext(ThemeContext);
