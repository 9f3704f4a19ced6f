import { POST_UPDATE_LOCALE_ENDPOINT } from '@/api/endpoints';
import type { Locales } from '@/constants/locales';
import { getSafeLocale } from '@/i18n/getSafeLocale';
import { setI18nLanguage } from '@/i18n/translate';
import { deviceLocale } from '@/platform/deviceLocale';
import { getSecureStoreKey, SecureStoreKeys, setSecureStoreKey } from '@/platform/secureStore';
import type { PlainOperation } from '@/store/store';
import { save } from './save';
import { setLocale } from './userSlice';

const locallyUpdateLocale =
  (locale: Locales): PlainOperation =>
  async (dispatch) => {
    setI18nLanguage(locale); // first: what listens to the store reads texts
    dispatch(setLocale(locale));
    await setSecureStoreKey(SecureStoreKeys.Locale, locale);
  };

/** At start: the language of the last run, else the phone's. */
export const initializeLanguage = (): PlainOperation => async (dispatch, getState) => {
  const stored = await getSecureStoreKey(SecureStoreKeys.Locale);
  if (getState().user.locale) return; // the profile was faster
  await dispatch(locallyUpdateLocale(getSafeLocale(stored || deviceLocale())));
};

/** Counts once the server has it. Here an empty answer is a yes, too. */
export const updateLocale = (locale: Locales, options?: { isUnseen: boolean }) =>
  save(POST_UPDATE_LOCALE_ENDPOINT, () => ({ value: locale }), locallyUpdateLocale(locale), {
    ...options,
    isYes: (answer) => answer !== null && answer !== false,
  });

/**
 * `lang` is what the server has saved. Where it has nothing, it is told the phone's: what the app speaks until then can
 * be the choice of a manager who has signed out.
 */
export const initializeLocaleWithServer =
  (lang: string): PlainOperation =>
  async (dispatch, getState) => {
    const { locale } = getState().user;
    const spoken = getSafeLocale(lang || deviceLocale());
    if (spoken !== locale) await dispatch(locallyUpdateLocale(spoken));
    if (!lang) await dispatch(updateLocale(spoken, { isUnseen: true }));
  };
