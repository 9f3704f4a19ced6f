import type { ReactNode } from 'react';
import { useColorScheme } from 'react-native';
import { ThemeContext } from '@/hooks/useSafeTheme';
import { useAppSelector } from '@/store/store';
import { selectSafeTheme } from '@/store/utils/selectors';

/** Everything below it follows the manager's choice of theme, or else the phone's. */
export const ThemeProvider = ({ children }: { children: ReactNode }) => {
  const deviceScheme = useColorScheme();
  const theme = useAppSelector((state) => selectSafeTheme(state, deviceScheme));
  return <ThemeContext value={theme}>{children}</ThemeContext>;
};
