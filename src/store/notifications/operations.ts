import {
  DISABLE_NOTIFICATIONS_ENDPOINT,
  ENABLE_NOTIFICATIONS_ENDPOINT,
  POST_RETRIEVE_NOTIFICATIONS_STATUS_BY_CHANNEL_ENDPOINT,
} from '@/api/endpoints';
import { hasError, QBApi, RestMethods } from '@/api/QBApi';
import { getSessionId } from '@/api/session';
import { GAMES_NOTIFICATIONS_CHANNEL_NAME, MARKET_NOTIFICATIONS_CHANNEL_NAME } from '@/constants/notifications';
import { secureStorage } from '@/platform/deviceStorage';
import {
  hasNotificationPermission,
  requestNotificationPermission,
  createNotificationChannel,
  getPushToken,
  canReceiveNotifications,
} from '@/platform/notifications';
import { isIos } from '@/platform/operatingSystem';
import { SecureStoreKeys, setSecureStoreKey } from '@/platform/secureStore';
import { trackChange } from '@/store/createQueue';
import { fetchUntilUnchanged, markAsChanged } from '@/store/latestRequest';
import type { AppThunk } from '@/store/store';
import { showMessage, showSaveError, hideSaveError } from '@/store/utils/messages';
import { withTimeout } from '@/utils/withTimeout';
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
const NOTIFICATION_CHANNEL_NAMES = [GAMES_NOTIFICATIONS_CHANNEL_NAME, MARKET_NOTIFICATIONS_CHANNEL_NAME];

/**
 * Sends a request and returns whether the response is truthy, or `undefined` if the request fails. An empty response
 * counts as `true`.
 */
const postForBoolean = async (endpoint: string, body: object) => {
  const result = await QBApi({ endpoint, method: RestMethods.Post, body });
  return hasError(result) ? undefined : !!result.data;
};

/** Returns the device's earlier push tokens, which the server should forget, and stores the current one. */
const getAndUpdateOldTokens = async (token: string): Promise<string[]> => {
  try {
    const text = await secureStorage.read(SecureStoreKeys.OldExpoPushTokens);
    const storedTokens = text ? (JSON.parse(text) as string[]) : [];
    const otherTokens = storedTokens.filter((storedToken) => storedToken !== token);
    if (otherTokens.length === storedTokens.length)
      void setSecureStoreKey(SecureStoreKeys.OldExpoPushTokens, JSON.stringify([...storedTokens, token]));
    return otherTokens;
  } catch (error) {
    console.error('[getAndUpdateOldTokens] failed to read from secure store', error);
    return [];
  }
};

/** Registers the device for push notifications, which also turns on notifications about games. */
export const enableNotifications =
  (token: string): AppThunk =>
  async (dispatch) => {
    const sessionId = getSessionId();
    const isOn = await postForBoolean(ENABLE_NOTIFICATIONS_ENDPOINT, {
      enabled_channel: GAMES_NOTIFICATIONS_CHANNEL_NAME,
      expo_push_token: token,
      old_known_expo_push_tokens: await getAndUpdateOldTokens(token),
      os,
    });
    if (sessionId !== getSessionId()) return; // after a sign-out, the next user registers the device again
    if (isOn === undefined) return void dispatch(notificationsFailed('registration'));
    dispatch(setAreNotificationsAllowed(isOn));
    if (isOn) dispatch(setToken(token));
  };

/** Clears the registration on the device only. The server keeps it. */
export const disableAllNotifications = (): AppThunk<void> => (dispatch) => {
  dispatch(setAreNotificationsAllowed(false));
  dispatch(setToken(''));
};

/**
 * Waits up to 15 seconds for a registration, because on iOS, the push service never responds without a network
 * connection. The registration then counts as failed, but a token that arrives later still registers the device.
 */
const waitForRegistration =
  (registration: Promise<unknown>): AppThunk =>
  async (dispatch) => {
    const sessionId = getSessionId();
    const completion = registration.then(() => true);
    const hasEnded = await withTimeout(15_000, completion).catch((error) => {
      console.error('[notifications] registration failed', error);
    });
    if (sessionId !== getSessionId()) return; // after a sign-out, `isRegistering` belongs to the next user's registration
    if (!hasEnded) dispatch(notificationsFailed('registration'));
    dispatch(setIsRegistering(false));
  };

/** Registers the device, unless the user signs out before the push service responds, which can take seconds. */
const registerDevice = (): AppThunk => (dispatch) => {
  const sessionId = getSessionId();
  const run = async () => {
    dispatch(setIsRegistering(true));
    const token = await getPushToken();
    if (sessionId === getSessionId()) await dispatch(enableNotifications(token));
  };
  // Also runs after a failed registration, because an earlier registration stays valid.
  const fetchMarketStatus = () => dispatch(getMarketNotificationsStatus());
  return dispatch(waitForRegistration(run().finally(fetchMarketStatus)));
};

/**
 * Prompts for the notification permission and returns whether it was granted. Returns `undefined` if the prompt itself
 * fails, so that callers change nothing.
 */
const promptForPermission = async () => {
  try {
    return await requestNotificationPermission();
  } catch (error) {
    console.error('[promptForPermission]', error);
    return undefined;
  }
};

/**
 * Registers the device for notifications if necessary, which may prompt for permission. For buttons that open anything
 * related to notifications.
 */
export const checkAndPromptNotificationsPermissions = (): AppThunk => async (dispatch, getState) => {
  if (selectAreNotificationsAllowed(getState()) || !canReceiveNotifications()) return;
  if (await promptForPermission()) await dispatch(registerDevice());
};

/** Checks the permission even if it was granted before, because the user may have changed it in the system settings. */
export const forceCheckNotificationsPermissions = (): AppThunk => async (dispatch) => {
  const isGranted = await promptForPermission();
  if (isGranted === undefined) return;
  if (isGranted && canReceiveNotifications()) await dispatch(registerDevice());
  else dispatch(disableAllNotifications());
};

const MARKET_NOTIFICATION_CHANGES_KEY = 'marketNotifications';

/**
 * Fetches whether market notifications are on. A response of `false` doesn't turn them off in the app. `token` is only
 * needed while the device is still being registered with it.
 */
export const getMarketNotificationsStatus =
  (token = ''): AppThunk =>
  async (dispatch, getState) => {
    const expo_token = token || selectNotificationsToken(getState());
    if (!expo_token) return;
    const sessionId = getSessionId();
    const body = { enabled_channel: MARKET_NOTIFICATIONS_CHANNEL_NAME, expo_token };
    const fetchStatus = () => postForBoolean(POST_RETRIEVE_NOTIFICATIONS_STATUS_BY_CHANNEL_ENDPOINT, body);
    const isOn = await fetchUntilUnchanged(MARKET_NOTIFICATION_CHANGES_KEY, fetchStatus);
    if (sessionId !== getSessionId()) return;
    if (isOn === undefined) return void dispatch(notificationsFailed('market'));
    dispatch(setAreMarketNotificationsAllowed(isOn || selectMarketNotificationsEnabled(getState())));
  };

/** Turns notifications about the market on or off, and shows an error if that fails. */
const setMarketNotificationsEnabled =
  (isOn: boolean): AppThunk =>
  async (dispatch, getState) => {
    hideSaveError();
    const token = selectNotificationsToken(getState());
    if (!token) return;
    const sessionId = getSessionId();
    const channelField = { enabled_channel: MARKET_NOTIFICATIONS_CHANNEL_NAME };
    const isAccepted = await trackChange(
      isOn
        ? postForBoolean(ENABLE_NOTIFICATIONS_ENDPOINT, { ...channelField, expo_push_token: token, os })
        : postForBoolean(DISABLE_NOTIFICATIONS_ENDPOINT, { ...channelField, expo_token: token }),
    );
    if (!isAccepted) return dispatch(showSaveError(sessionId));
    markAsChanged(MARKET_NOTIFICATION_CHANGES_KEY);
    dispatch(setAreMarketNotificationsAllowed(isOn));
    if (isOn) dispatch(showMessage('notifications.marketNotificationsEnabled'));
  };
export const enableMarketNotifications = () => setMarketNotificationsEnabled(true);
export const toggleMarketNotifications = (): AppThunk => (dispatch, getState) =>
  dispatch(setMarketNotificationsEnabled(!selectMarketNotificationsEnabled(getState())));

/** Registers the device if notifications are already allowed. Never prompts the user. */
export const registerDeviceIfAllowed =
  (lightColor: string): AppThunk =>
  (dispatch, getState) => {
    const sessionId = getSessionId();
    const run = async () => {
      if (!canReceiveNotifications()) return dispatch(disableAllNotifications());
      // Android can't prompt for the permission until the channels exist, so they are created before the permission is
      // checked.
      for (const name of NOTIFICATION_CHANNEL_NAMES) await createNotificationChannel(name, lightColor);
      if (!(await hasNotificationPermission())) return dispatch(disableAllNotifications());
      dispatch(setIsRegistering(true));
      const token = await getPushToken();
      if (sessionId !== getSessionId() || selectAreNotificationsAllowed(getState())) return;
      await Promise.all([dispatch(enableNotifications(token)), dispatch(getMarketNotificationsStatus(token))]);
    };
    return dispatch(waitForRegistration(run()));
  };

/** Loads everything that the notification settings show. May prompt for the permission. */
export const refreshNotificationSettings = (): AppThunk => async (dispatch) => {
  const sessionId = getSessionId();
  await dispatch(forceCheckNotificationsPermissions());
  if (sessionId === getSessionId()) await dispatch(getDefaultGameNotificationsSubscriptions());
};
