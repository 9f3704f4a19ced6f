import { POST_UPDATE_LOCALE_ENDPOINT } from '@/api/endpoints';
import type { Locales } from '@/constants/locales';
import { getSafeLocale } from '@/i18n/getSafeLocale';
import { setI18nLanguage } from '@/i18n/translate';
import { getDeviceLocale } from '@/platform/getDeviceLocale';
import { getSecureStoreKey, SecureStoreKeys, setSecureStoreKey } from '@/platform/secureStore';
import type { AppThunk, RootState } from '@/store/store';
import { saveAccountSetting } from './saveAccountSetting';
import { setLocale } from './userSlice';

const locallyUpdateLocale =
  (locale: Locales): AppThunk =>
  async (dispatch) => {
    setI18nLanguage(locale); // before the store changes, because its subscribers read translated texts
    dispatch(setLocale(locale));
    await setSecureStoreKey(SecureStoreKeys.Locale, locale);
  };

/** Sets the language at startup to the one from the last run, or to the device's if none is stored. */
export const initializeLanguage = (): AppThunk => async (dispatch, getState) => {
  const storedLocale = await getSecureStoreKey(SecureStoreKeys.Locale);
  if (getState().user.locale) return; // the profile has already set it
  await dispatch(locallyUpdateLocale(getSafeLocale(storedLocale || getDeviceLocale())));
};

/** Changes the language once the server has saved it. An empty string as the response also counts as success. */
export const updateLocale = (locale: Locales) =>
  saveAccountSetting(POST_UPDATE_LOCALE_ENDPOINT, () => ({ value: locale }), locallyUpdateLocale(locale), {
    isAccepted: (data) => data !== null && data !== false,
  });

/**
 * Applies the language saved on the server. If there is none, `serverLocale` is empty, and the device's language is
 * used and saved, because the app's current one may have been chosen by a previous user.
 */
export const initializeLocaleWithServer =
  (serverLocale: string): AppThunk =>
  async (dispatch, getState) => {
    const { locale } = getState().user;
    const newLocale = getSafeLocale(serverLocale || getDeviceLocale());
    if (newLocale !== locale) await dispatch(locallyUpdateLocale(newLocale));
    if (serverLocale) return;
    // Earlier changes are saved first, and one of them may be another language that the user has chosen.
    const getBody = ({ user }: RootState) => ({ value: user.locale });
    const doNothing = () => Promise.resolve();
    await dispatch(saveAccountSetting(POST_UPDATE_LOCALE_ENDPOINT, getBody, doNothing, { hidesErrors: true }));
  };
