import { localApiUrl } from './localApi';

/**
 * What a build is given by its environment, with the local API's values as defaults.
 * A phone build for the stores stops when one is missing: see `metro.config.js`. For Android it also wants
 * `GOOGLE_SERVICES_FILE`, the path of the file `google-services.json` from the Firebase project that brings notifications
 * to Android phones: without it none arrive there.
 */
export const config = {
  /** The root of the API and of the web site, ending in "/". */
  apiUrl: () => process.env.EXPO_PUBLIC_API_URL ?? localApiUrl(),
  /** Where the app's own pictures lie that no answer names, ending in "/"; the API's own host unless one is given. */
  pictureStorageUrl: () => process.env.EXPO_PUBLIC_PICTURE_STORAGE_URL || config.apiUrl(),
  /** The key that live events are followed with. */
  realTimeKey: process.env.EXPO_PUBLIC_REAL_TIME_KEY ?? 'quillbit-local',
  /** The cluster of the live-event service, "eu" for the real one; none: the API's own host. */
  realTimeCluster: process.env.EXPO_PUBLIC_REAL_TIME_CLUSTER ?? '',
  /** The app's id, 36 characters long, at the service that sends its notifications. Without it none arrive. */
  pushProjectId: process.env.EXPO_PUBLIC_PUSH_PROJECT_ID ?? '',
  /** Where crash reports go: the address, with its key, that the service gives a project. Empty: none are sent. */
  crashReportUrl: process.env.EXPO_PUBLIC_CRASH_REPORT_URL ?? '',
  /** Where the build service shows an over-the-air update, ending in "/". */
  buildDashboard: process.env.EXPO_PUBLIC_BUILD_DASHBOARD_URL ?? '',
  /** The outside game's web site, without a "/" at its end. The local API stands in for its flags. */
  gameSite: () => process.env.EXPO_PUBLIC_GAME_URL ?? config.apiUrl().replace(/\/$/, ''),
  /** Where the outside game keeps the world's flag, ending in "/"; the API's own host unless one is given. */
  gameAssetsUrl: () => process.env.EXPO_PUBLIC_GAME_ASSETS_URL || config.apiUrl(),
  /** Tells the outside game's web site who has led a manager to a card; nothing, unless one is given. */
  gameClickId: process.env.EXPO_PUBLIC_GAME_CLICK_ID ?? '',
  /** The app's number in the iOS store. */
  appStoreId: process.env.EXPO_PUBLIC_APP_STORE_ID ?? '',
  /** The page that plays a hosted video, once the video's id follows it. */
  videoPlayer: process.env.EXPO_PUBLIC_VIDEO_PLAYER_URL ?? 'https://www.youtube-nocookie.com/embed/',
  /** A video that explains a manager's figures, in English and in French. */
  statsVideo: () => process.env.EXPO_PUBLIC_STATS_VIDEO_URL ?? `${config.apiUrl()}videos/manager-stats`,
  statsVideoFrench: () => process.env.EXPO_PUBLIC_STATS_VIDEO_FRENCH_URL ?? `${config.apiUrl()}videos/manager-stats-fr`,
  /** What texts call the web site. */
  webSite: process.env.EXPO_PUBLIC_WEB_SITE ?? 'quillbit.example',
  supportEmail: process.env.EXPO_PUBLIC_SUPPORT_EMAIL ?? 'support@quillbit.example',
};
