import { config } from '@/platform/config';

/** Parts of the API, as paths relative to its root, and the environment named in crash reports. */
export const apiConfig = {
  mainApi: 'apiv2/',
  decisionApi: 'decision-api/',
  searchApi: 'search-api/',
  suggestionApi: 'suggestions/',
  crashReportEnvironment: 'production',
} as const;

export type ApiPart = 'apiv2/' | 'decision-api/' | 'search-api/' | 'suggestions/';

/** Returns the website's URL without a trailing slash, for paths such as `TERMS_OF_USE_ENDPOINT`. */
export const webappUrl = () => config.apiUrl().replace(/\/$/, '');
