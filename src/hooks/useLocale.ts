import { createContext, useContext } from 'react';
import { Locales } from '@/constants/locales';

/** `ThemeProvider` keeps it. Texts stand in every row of every list: none of them may listen to the store itself. */
export const LocaleContext = createContext<Locales>(Locales.enGb);

/** The manager's language. */
export const useLocale = () => useContext(LocaleContext);
