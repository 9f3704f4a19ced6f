import { GameweekStatus, MATCHDAY_KEYWORD } from '@/constants/gameweeks';
import type { Locales } from '@/constants/locales';
import { Sports } from '@/constants/sports';
import { localDay, localDayOfMonthShort, localMonth, localMonthAndYear } from '@/constants/time';
import type { GameweekRecord } from '@/records/gameweeks';
import type { getLocalizedDate } from '@/utils/dates';
import { t } from './translate';

// Names of the gameweek statuses in translation keys, where a future gameweek is "incoming" and the current one is
// "live".
const GAMEWEEK_STATUS_KEYS = {
  [GameweekStatus.current]: 'live',
  [GameweekStatus.next]: 'next',
  [GameweekStatus.previous]: 'previous',
  [GameweekStatus.future]: 'incoming',
  [GameweekStatus.past]: 'past',
} as const;

/** Returns the translation key for the tag that shows a gameweek's status. */
export const getGameweekLabelRef = (status: GameweekStatus) => `tags.${GAMEWEEK_STATUS_KEYS[status]}` as const;

export const getGameweekLabelTitle = (status: GameweekStatus, locale?: Locales) =>
  t(`gwCenter.gwTitle.${GAMEWEEK_STATUS_KEYS[status]}`, {}, locale);

/** A gameweek that may be incomplete. Only its number is required. */
export type DisplayableGameweek = Pick<GameweekRecord, 'GwNumber'> & Partial<GameweekRecord>;

const getGameweekText = ({ DisplayName, GwNumber, sport, VexaloGwNumber }: DisplayableGameweek) => {
  const displayedNumber = VexaloGwNumber ?? GwNumber;
  const isMatchday = DisplayName?.includes(MATCHDAY_KEYWORD);
  const matchdayName = isMatchday && DisplayName?.split(': ')[1];
  if (matchdayName) return matchdayName.toUpperCase();
  if (!displayedNumber) return '';
  if (sport !== Sports.VexaloBaseball || isMatchday) return `GW ${displayedNumber}`;
  return DisplayName?.slice(0, Math.max(0, DisplayName.indexOf(':'))) ?? '';
};

const getDatesText = (
  formatDate: ReturnType<typeof getLocalizedDate>,
  { DisplayName, StartDate, EndDate }: DisplayableGameweek,
) => {
  if (!StartDate || !EndDate) return '';
  const isMatchday = DisplayName?.includes(MATCHDAY_KEYWORD);
  const [start, end] = [new Date(StartDate), new Date(EndDate)];
  return start.getMonth() === end.getMonth()
    ? `${formatDate(start, localDay)}-${formatDate(end, localDay)} ${formatDate(end, isMatchday ? localMonth : localMonthAndYear)}`
    : `${formatDate(start, localDayOfMonthShort)}-${formatDate(end, localDayOfMonthShort)} ${isMatchday ? '' : formatDate(start, 'yyyy')}`;
};

/**
 * Returns texts such as "GW 512" and "5-8 Mar 2024". `formatDate` comes from `getLocalizedDate` or
 * `useGetLocalizedDate`.
 */
export const getDisplayableGameweekText = (
  formatDate: ReturnType<typeof getLocalizedDate>,
  gameweek?: DisplayableGameweek | null,
) => ({
  gameweekText: gameweek ? getGameweekText(gameweek) : '',
  datesText: gameweek ? getDatesText(formatDate, gameweek) : '',
});
