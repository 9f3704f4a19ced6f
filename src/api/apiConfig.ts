import { config } from '@/platform/config';

/** The parts of the API, each a path below its root. */
export const apiConfig = {
  mainApi: 'apiv2/',
  decisionApi: 'decision-api/',
  searchApi: 'search-api/',
  suggestionApi: 'suggestions/',
  crashReportEnvironment: 'production',
} as const;

export type ApiPart = 'apiv2/' | 'decision-api/' | 'search-api/' | 'suggestions/';

/** The root of the web site: pages such as `TERMS_OF_USE_ENDPOINT` follow it. */
export const webappUrl = () => config.apiUrl().replace(/\/$/, '');
