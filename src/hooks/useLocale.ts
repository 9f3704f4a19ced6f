import { createContext, useContext } from 'react';
import { Locales } from '@/constants/locales';

/**
 * The user's language. `ThemeProvider` provides it, so that the many texts in lists don't each subscribe to the store.
 */
export const LocaleContext = createContext<Locales>(Locales.enGb);

/** Returns the user's language. */
export const useLocale = () => useContext(LocaleContext);
