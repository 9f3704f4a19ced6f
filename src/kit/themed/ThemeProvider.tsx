import type { ReactNode } from 'react';
import { useColorScheme } from 'react-native';
import { LocaleContext } from '@/hooks/useLocale';
import { ThemeContext } from '@/hooks/useSafeTheme';
import { useAppSelector } from '@/store/store';
import { selectLocale } from '@/store/user/selectors';
import { selectSafeTheme } from '@/store/utils/selectors';

/** Provides the app's language and theme. The theme is the one chosen by the user or, by default, the device's. */
export const ThemeProvider = ({ children }: { children: ReactNode }) => {
  const deviceColorScheme = useColorScheme();
  const theme = useAppSelector((state) => selectSafeTheme(state, deviceColorScheme));
  return (
    <LocaleContext value={useAppSelector(selectLocale)}>
      <ThemeContext value={theme}>{children}</ThemeContext>
    </LocaleContext>
  );
};
