import { createContext, useContext } from 'react';
import { Themes } from '@/theme/themes';

/** `ThemeProvider` keeps it. Colours stand in every row of every list: none of them may listen to the store itself. */
export const ThemeContext = createContext<Themes>(Themes.light);

/** The theme in force, followed at once when the manager or the phone changes it. */
export const useSafeTheme = () => useContext(ThemeContext);
