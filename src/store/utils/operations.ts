import { GET_PRICE_INFO_ENDPOINT } from '@/api/endpoints';
import { QBApi, recordOf } from '@/api/QBApi';
import type { LocalThemes } from '@/constants/filters';
import { ONE_MINUTE_AS_MS } from '@/constants/time';
import { AsyncStorageKeys, setAsyncStorageKey } from '@/platform/asyncStorage';
import { hideSplash } from '@/platform/splashScreen';
import type { PriceInfo } from '@/records/prices';
import type { PlainOperation } from '@/store/store';
import { selectPriceInfo } from './selectors';
import { tell } from './tell';
import { setPriceInfo, setPriceInfoLastUpdateTime, setSplashScreenDismissed, setTheme } from './utilsSlice';

const PRICE_INFO_LIFE = 10 * ONE_MINUTE_AS_MS;

/** What cannot be had leaves the rates as they were: an old rate is better than none. Gives whether they came. */
export const getPriceInfo = (): PlainOperation<Promise<boolean>> => async (dispatch) => {
  const priceInfo = recordOf(await QBApi<PriceInfo>({ endpoint: GET_PRICE_INFO_ENDPOINT }));
  if (!priceInfo) return false;
  dispatch(setPriceInfo(priceInfo));
  dispatch(setPriceInfoLastUpdateTime(new Date().toISOString()));
  return true;
};

/** Asks for the rates when there are none, or old ones. Gives whether there are fresh ones. */
export const updatePriceInfo = (): PlainOperation<Promise<boolean>> => async (dispatch, getState) => {
  const { priceInfo, priceInfoLastUpdateTime } = getState().utils;
  const isFresh = Math.abs(Date.now() - Date.parse(priceInfoLastUpdateTime)) <= PRICE_INFO_LIFE;
  return (!!priceInfo && isFresh) || dispatch(getPriceInfo());
};

/** For whatever cannot be asked without rates: only then does it wait for them. */
export const ensurePriceInfo = (): PlainOperation => async (dispatch, getState) => {
  if (!selectPriceInfo(getState())) await dispatch(updatePriceInfo());
};

/** Prices stay in their currency while they can't be converted. It says so, and asks for the rates: the next try may have them. */
export const missRates = (): PlainOperation<void> => (dispatch) => {
  dispatch(tell('filters.error'));
  void dispatch(ensurePriceInfo());
};

/** For the first screen, once it is laid out. Tried again at its next layout when the phone refuses. */
export const hideSplashScreen = (): PlainOperation => async (dispatch, getState) => {
  if (getState().utils.splashScreenDismissed) return;
  try {
    await hideSplash();
    dispatch(setSplashScreenDismissed(true));
  } catch (error) {
    console.error('SplashScreen.hideAsync() failed', error);
  }
};

/** Counts at once, and at the next start. */
export const chooseTheme =
  (theme: LocalThemes): PlainOperation<void> =>
  (dispatch) => {
    dispatch(setTheme(theme));
    void setAsyncStorageKey(AsyncStorageKeys.Theme, theme);
  };
