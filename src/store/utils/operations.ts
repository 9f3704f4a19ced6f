import { GET_PRICE_INFO_ENDPOINT } from '@/api/endpoints';
import { QBApi, getData } from '@/api/QBApi';
import type { LocalThemes } from '@/constants/filters';
import { ONE_MINUTE_AS_MS } from '@/constants/time';
import { AsyncStorageKeys, setAsyncStorageKey } from '@/platform/asyncStorage';
import { hideSplash } from '@/platform/splashScreen';
import type { EthExchangeRates } from '@/records/prices';
import type { AppThunk } from '@/store/store';
import { showMessage } from './messages';
import { selectPriceInfo } from './selectors';
import { setPriceInfo, setPriceInfoLastUpdateTime, setSplashScreenDismissed, setTheme } from './utilsSlice';

const PRICE_INFO_MAX_AGE_MS = 10 * ONE_MINUTE_AS_MS;

/** Fetches the exchange rates and resolves to whether that succeeded. If not, the old rates are kept. */
export const getPriceInfo = (): AppThunk<Promise<boolean>> => async (dispatch) => {
  const priceInfo = getData(await QBApi<EthExchangeRates>({ endpoint: GET_PRICE_INFO_ENDPOINT }));
  if (!priceInfo) return false;
  dispatch(setPriceInfo(priceInfo));
  dispatch(setPriceInfoLastUpdateTime(new Date().toISOString()));
  return true;
};

/** Fetches the exchange rates if they are missing or old. Resolves to whether the rates are up to date. */
export const updatePriceInfo = (): AppThunk<Promise<boolean>> => async (dispatch, getState) => {
  const { priceInfo, priceInfoLastUpdateTime } = getState().utils;
  const isFresh = Math.abs(Date.now() - Date.parse(priceInfoLastUpdateTime)) <= PRICE_INFO_MAX_AGE_MS;
  return (!!priceInfo && isFresh) || dispatch(getPriceInfo());
};

/** Fetches the exchange rates if none are loaded, for example before a request that needs them. */
export const ensurePriceInfo = (): AppThunk => async (dispatch, getState) => {
  if (!selectPriceInfo(getState())) await dispatch(updatePriceInfo());
};

/** Shows an error because prices can't be converted, and fetches the missing exchange rates for the next attempt. */
export const reportMissingExchangeRates = (): AppThunk<void> => (dispatch) => {
  dispatch(showMessage('filters.error'));
  void dispatch(ensurePriceInfo());
};

/** Hides the splash screen unless it's already hidden. */
export const hideSplashScreen = (): AppThunk => async (dispatch, getState) => {
  if (getState().utils.splashScreenDismissed) return;
  try {
    await hideSplash();
    dispatch(setSplashScreenDismissed(true));
  } catch (error) {
    console.error('SplashScreen.hideAsync() failed', error);
  }
};

/** Applies a theme and stores it for the next start. */
export const chooseTheme =
  (theme: LocalThemes): AppThunk<void> =>
  (dispatch) => {
    dispatch(setTheme(theme));
    void setAsyncStorageKey(AsyncStorageKeys.Theme, theme);
  };
