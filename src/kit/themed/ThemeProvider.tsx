import type { ReactNode } from 'react';
import { useColorScheme } from 'react-native';
import { LocaleContext } from '@/hooks/useLocale';
import { ThemeContext } from '@/hooks/useSafeTheme';
import { useAppSelector } from '@/store/store';
import { selectLocale } from '@/store/user/selectors';
import { selectSafeTheme } from '@/store/utils/selectors';

/** Everything below it follows the manager's language and his choice of theme, or else the phone's. */
export const ThemeProvider = ({ children }: { children: ReactNode }) => {
  const deviceScheme = useColorScheme();
  const theme = useAppSelector((state) => selectSafeTheme(state, deviceScheme));
  return (
    <LocaleContext value={useAppSelector(selectLocale)}>
      <ThemeContext value={theme}>{children}</ThemeContext>
    </LocaleContext>
  );
};
