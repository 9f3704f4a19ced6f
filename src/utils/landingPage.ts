import { LANDING_PAGE_TILES_REFRESH_COOLDOWN } from '@/constants/gameweeks';
import { ONE_HOUR_AS_MS } from '@/constants/time';
import type { GameweekRecord } from '@/records/gameweeks';

type End = Pick<GameweekRecord, 'EndDate'>;
/** Nothing changes any more 36 hours after a gameweek's end. */
const isLongOver = ({ EndDate }: End) => Date.now() - 36 * ONE_HOUR_AS_MS > Date.parse(EndDate);
const isOlderThan = (age: number, time: string) => Date.now() - age > Date.parse(time);

/** Whether to ask for a gameweek's landing page. Times are ISO texts; none where it was not asked for yet. */
export const getShouldRefreshLandingPage = (
  tilesLastFetchTime: string | undefined,
  gameweek: End,
  hasLandingPage: boolean,
  coolDown: number,
): boolean => {
  if (!hasLandingPage) return true;
  if (isLongOver(gameweek)) return false;
  return !tilesLastFetchTime || isOlderThan(coolDown, tilesLastFetchTime);
};

/** Whether to ask for all that its tiles show, not only for what changes while games are on. */
export const getShouldRefreshLandingPageFullData = (
  dataLastFetchTime: string | undefined,
  gameweek: End | null | undefined,
  hasGames: boolean,
): boolean => {
  if (!dataLastFetchTime || !gameweek || !hasGames) return true;
  return !isLongOver(gameweek) && isOlderThan(LANDING_PAGE_TILES_REFRESH_COOLDOWN, dataLastFetchTime);
};
