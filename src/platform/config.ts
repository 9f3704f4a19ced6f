import { getLocalApiUrl } from './localApi';

/**
 * Settings from the build's environment variables. They default to values for the local API. Native production builds
 * fail if one is missing, unless they use the local API, see `metro.config.js`. Android builds also need
 * `GOOGLE_SERVICES_FILE`, the path to the `google-services.json` of the Firebase project. Without it, no notifications
 * arrive on Android.
 */
export const config = {
  /** Root URL of the API and the website, with a trailing "/". */
  apiUrl: () => process.env.EXPO_PUBLIC_API_URL ?? getLocalApiUrl(),
  /** Root URL of the images that API responses don't link to, with a trailing "/". Defaults to the API's host. */
  pictureStorageUrl: () => process.env.EXPO_PUBLIC_PICTURE_STORAGE_URL || config.apiUrl(),
  /** The app's key at the real-time service. */
  realTimeKey: process.env.EXPO_PUBLIC_REAL_TIME_KEY ?? 'quillbit-local',
  /** Cluster of the real-time service, "eu" in production. If it is empty, events come from the API's host. */
  realTimeCluster: process.env.EXPO_PUBLIC_REAL_TIME_CLUSTER ?? '',
  /**
   * The app's id at the push notification service, 36 characters long. Without it, no notifications arrive. The service
   * also needs the notification keys of the app's Apple and Firebase accounts.
   */
  pushProjectId: process.env.EXPO_PUBLIC_PUSH_PROJECT_ID ?? '',
  /** URL of the crash reporting service, including the project's key. If it is empty, no reports are sent. */
  crashReportUrl: process.env.EXPO_PUBLIC_CRASH_REPORT_URL ?? '',
  /** URL of the build service's dashboard, which shows over-the-air updates, with a trailing "/". */
  buildDashboardUrl: process.env.EXPO_PUBLIC_BUILD_DASHBOARD_URL ?? '',
  /**
   * URL of Vexalo's website, without a trailing "/". The app loads flags from it. Defaults to the API's host, because
   * the local API serves these flags, too.
   */
  gameSiteUrl: () => process.env.EXPO_PUBLIC_GAME_URL || config.apiUrl().replace(/\/$/, ''),
  /** Root URL of Vexalo's assets, with a trailing "/". Only used for the world flag. Defaults to the API's host. */
  gameAssetsUrl: () => process.env.EXPO_PUBLIC_GAME_ASSETS_URL || config.apiUrl(),
  /** Identifies this app in links to cards on Vexalo. Omitted from the links if it is empty. */
  gameClickId: process.env.EXPO_PUBLIC_GAME_CLICK_ID ?? '',
  /** The app's id in the App Store. */
  appStoreId: process.env.EXPO_PUBLIC_APP_STORE_ID ?? '',
  /** URL of the page that plays hosted videos, to which the video's id is appended. Has a default. */
  videoPlayerUrl: process.env.EXPO_PUBLIC_VIDEO_PLAYER_URL || 'https://www.youtube-nocookie.com/embed/',
  /** URLs of the video that explains manager stats, in English and in French. */
  statsVideoUrl: () => process.env.EXPO_PUBLIC_STATS_VIDEO_URL ?? `${config.apiUrl()}videos/manager-stats`,
  statsVideoFrenchUrl: () =>
    process.env.EXPO_PUBLIC_STATS_VIDEO_FRENCH_URL ?? `${config.apiUrl()}videos/manager-stats-fr`,
  /** The website's address as it appears in texts. */
  websiteName: process.env.EXPO_PUBLIC_WEB_SITE ?? 'quillbit.example',
  supportEmail: process.env.EXPO_PUBLIC_SUPPORT_EMAIL ?? 'support@quillbit.example',
};
