import {
  DISABLE_NOTIFICATIONS_ENDPOINT,
  ENABLE_NOTIFICATIONS_ENDPOINT,
  POST_RETRIEVE_NOTIFICATIONS_STATUS_BY_CHANNEL_ENDPOINT,
} from '@/api/endpoints';
import { hasError, QBApi, RestMethods } from '@/api/QBApi';
import { currentSession } from '@/api/session';
import { GAMES_NOTIFICATIONS_CHANNEL_NAME, MARKET_NOTIFICATIONS_CHANNEL_NAME } from '@/constants/notifications';
import { secureStorage } from '@/platform/deviceStorage';
import {
  areNotificationsGranted,
  askForNotifications,
  createNotificationChannel,
  getPushToken,
  isRealPhone,
} from '@/platform/notifications';
import { isIos } from '@/platform/operatingSystem';
import { SecureStoreKeys, setSecureStoreKey } from '@/platform/secureStore';
import { askUnchanged, noteChange } from '@/store/askNewest';
import type { PlainOperation } from '@/store/store';
import { tell, tellRefusal, withdrawRefusal } from '@/store/utils/tell';
import { within } from '@/utils/within';
import { getDefaultGameNotificationsSubscriptions } from './defaultOperations';
import {
  notificationsFailed,
  setAreMarketNotificationsAllowed,
  setAreNotificationsAllowed,
  setIsRegistering,
  setToken,
} from './notificationsSlice';
import { selectAreNotificationsAllowed, selectMarketNotificationsEnabled, selectNotificationsToken } from './selectors';

const os = isIos ? 'ios' : 'android';
const CHANNELS = [GAMES_NOTIFICATIONS_CHANNEL_NAME, MARKET_NOTIFICATIONS_CHANNEL_NAME];

/** Whether the answer says yes; nothing where there is none. */
const isAccepted = async (endpoint: string, body: object) => {
  const result = await QBApi({ endpoint, method: RestMethods.Post, body });
  return hasError(result) ? undefined : !!result.data;
};

/** The tokens that the phone had before this one, for the server to forget. */
const getAndUpdateOldTokens = async (token: string): Promise<string[]> => {
  try {
    const text = await secureStorage.read(SecureStoreKeys.OldExpoPushTokens);
    const known = text ? (JSON.parse(text) as string[]) : [];
    const others = known.filter((one) => one !== token);
    if (others.length === known.length)
      void setSecureStoreKey(SecureStoreKeys.OldExpoPushTokens, JSON.stringify([...known, token]));
    return others;
  } catch (error) {
    console.error('[getAndUpdateOldTokens] failed to read from secure store', error);
    return [];
  }
};

/** Registers the phone, whose notifications about games are on from then on. */
export const enableNotifications =
  (token: string): PlainOperation =>
  async (dispatch) => {
    const session = currentSession();
    const isOn = await isAccepted(ENABLE_NOTIFICATIONS_ENDPOINT, {
      enabled_channel: GAMES_NOTIFICATIONS_CHANNEL_NAME,
      expo_push_token: token,
      old_known_expo_push_tokens: await getAndUpdateOldTokens(token),
      os,
    });
    if (session !== currentSession()) return; // the phone registers anew for the next manager
    if (isOn === undefined) return void dispatch(notificationsFailed('registration'));
    dispatch(setAreNotificationsAllowed(isOn));
    if (isOn) dispatch(setToken(token));
  };

/** Forgets the registration here; the server keeps it. */
export const disableAllNotifications = (): PlainOperation<void> => (dispatch) => {
  dispatch(setAreNotificationsAllowed(false));
  dispatch(setToken(''));
};

/**
 * Waits for a registration, but not for ever: iPhones without a network get no word from the push service. After 15
 * seconds it has failed, though a token that comes later still registers the phone.
 */
const waitFor =
  (registration: Promise<unknown>): PlainOperation =>
  async (dispatch) => {
    const session = currentSession();
    const done = registration.then(() => true);
    const hasEnded = await within(15_000, done).catch((error) => {
      console.error('[notifications] this phone gets none', error);
    });
    if (session !== currentSession()) return; // the next manager waits for his own
    if (!hasEnded) dispatch(notificationsFailed('registration'));
    dispatch(setIsRegistering(false));
  };

/** The push service can take seconds: by then the manager may have signed out. */
const register = (): PlainOperation => (dispatch) => {
  const session = currentSession();
  const run = async () => {
    dispatch(setIsRegistering(true));
    const token = await getPushToken();
    if (session === currentSession()) await dispatch(enableNotifications(token));
  };
  // Who was registered before is so still, whatever comes of it.
  const askMarket = () => dispatch(getMarketNotificationsStatus());
  return dispatch(waitFor(run().finally(askMarket)));
};

/** Gives nothing where the question itself fails: then all stays as it is. */
const askManager = async () => {
  try {
    return await askForNotifications();
  } catch (error) {
    console.error('[askManager]', error);
    return undefined;
  }
};

/** For buttons that open something about notifications: asks the manager to allow them, where they are not. */
export const checkAndPromptNotificationsPermissions = (): PlainOperation => async (dispatch, getState) => {
  if (selectAreNotificationsAllowed(getState()) || !isRealPhone()) return;
  if (await askManager()) await dispatch(register());
};

/** Asks whatever is known so far, since the manager may have changed it in the phone's settings. */
export const forceCheckNotificationsPermissions = (): PlainOperation => async (dispatch) => {
  const isGranted = await askManager();
  if (isGranted === undefined) return;
  if (isGranted && isRealPhone()) await dispatch(register());
  else dispatch(disableAllNotifications());
};

const MARKET = 'marketNotifications';

/** `token` is that of a registration that is still on its way. */
export const getMarketNotificationsStatus =
  (token = ''): PlainOperation =>
  async (dispatch, getState) => {
    const expo_token = token || selectNotificationsToken(getState());
    if (!expo_token) return;
    const session = currentSession();
    const body = { enabled_channel: MARKET_NOTIFICATIONS_CHANNEL_NAME, expo_token };
    const ask = () => isAccepted(POST_RETRIEVE_NOTIFICATIONS_STATUS_BY_CHANNEL_ENDPOINT, body);
    const isOn = await askUnchanged(MARKET, ask);
    if (session !== currentSession()) return;
    if (isOn === undefined) return void dispatch(notificationsFailed('market'));
    dispatch(setAreMarketNotificationsAllowed(isOn || selectMarketNotificationsEnabled(getState())));
  };

/** A refusal is told. */
const switchMarket =
  (isOn: boolean): PlainOperation =>
  async (dispatch, getState) => {
    withdrawRefusal();
    const token = selectNotificationsToken(getState());
    if (!token) return;
    const channel = { enabled_channel: MARKET_NOTIFICATIONS_CHANNEL_NAME };
    const accepted = isOn
      ? await isAccepted(ENABLE_NOTIFICATIONS_ENDPOINT, { ...channel, expo_push_token: token, os })
      : await isAccepted(DISABLE_NOTIFICATIONS_ENDPOINT, { ...channel, expo_token: token });
    if (!accepted) return dispatch(tellRefusal());
    noteChange(MARKET);
    dispatch(setAreMarketNotificationsAllowed(isOn));
    if (isOn) dispatch(tell('notifications.marketNotificationsEnabled'));
  };
export const enableMarketNotifications = () => switchMarket(true);
export const toggleMarketNotifications = (): PlainOperation => (dispatch, getState) =>
  dispatch(switchMarket(!selectMarketNotificationsEnabled(getState())));

/** At start, and when the manager comes back to an app that is not registered. It never asks him for anything. */
export const registerUnasked =
  (lightColor: string): PlainOperation =>
  (dispatch, getState) => {
    const session = currentSession();
    const run = async () => {
      if (!isRealPhone()) return dispatch(disableAllNotifications());
      // Whatever he has allowed: Android wants them there before he is asked.
      for (const name of CHANNELS) await createNotificationChannel(name, lightColor);
      if (!(await areNotificationsGranted())) return dispatch(disableAllNotifications());
      dispatch(setIsRegistering(true));
      const token = await getPushToken();
      if (session !== currentSession() || selectAreNotificationsAllowed(getState())) return;
      await Promise.all([dispatch(enableNotifications(token)), dispatch(getMarketNotificationsStatus(token))]);
    };
    return dispatch(waitFor(run()));
  };

/** For a screen that shows what is on. */
export const refreshNotificationSettings = (): PlainOperation => async (dispatch) => {
  const session = currentSession();
  await dispatch(forceCheckNotificationsPermissions());
  if (session === currentSession()) await dispatch(getDefaultGameNotificationsSubscriptions());
};
