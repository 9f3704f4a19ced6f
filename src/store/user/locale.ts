import { POST_UPDATE_LOCALE_ENDPOINT } from '@/api/endpoints';
import type { Locales } from '@/constants/locales';
import { getSafeLocale } from '@/i18n/getSafeLocale';
import { setI18nLanguage } from '@/i18n/translate';
import { getDeviceLocale } from '@/platform/getDeviceLocale';
import { getSecureStoreKey, SecureStoreKeys, setSecureStoreKey } from '@/platform/secureStore';
import type { AppThunk } from '@/store/store';
import { saveAccountSetting } from './saveAccountSetting';
import { setLocale } from './userSlice';

const locallyUpdateLocale =
  (locale: Locales): AppThunk =>
  async (dispatch) => {
    setI18nLanguage(locale); // before the store changes, because its subscribers read translated texts
    dispatch(setLocale(locale));
    await setSecureStoreKey(SecureStoreKeys.Locale, locale);
  };

/** Sets the language at startup: the one from the last run, otherwise the device's. */
export const initializeLanguage = (): AppThunk => async (dispatch, getState) => {
  const storedLocale = await getSecureStoreKey(SecureStoreKeys.Locale);
  if (getState().user.locale) return; // the profile has already set it
  await dispatch(locallyUpdateLocale(getSafeLocale(storedLocale || getDeviceLocale())));
};

/** Changes the language once the server has saved it. An empty response also counts as success. */
export const updateLocale = (locale: Locales, options?: { hidesErrors: boolean }) =>
  saveAccountSetting(POST_UPDATE_LOCALE_ENDPOINT, () => ({ value: locale }), locallyUpdateLocale(locale), {
    ...options,
    isAccepted: (data) => data !== null && data !== false,
  });

/**
 * `serverLocale` is empty if the server has no language saved. In that case, the device's language is used and saved,
 * because the app's current one may have been chosen by a previous user.
 */
export const initializeLocaleWithServer =
  (serverLocale: string): AppThunk =>
  async (dispatch, getState) => {
    const { locale } = getState().user;
    const newLocale = getSafeLocale(serverLocale || getDeviceLocale());
    if (newLocale !== locale) await dispatch(locallyUpdateLocale(newLocale));
    if (!serverLocale) await dispatch(updateLocale(newLocale, { hidesErrors: true }));
  };
