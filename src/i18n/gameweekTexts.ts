import { GameweekStatus, MATCHDAY } from '@/constants/gameweeks';
import type { Locales } from '@/constants/locales';
import { Sports } from '@/constants/sports';
import { localDay, localDayOfMonthShort, localMonth, localMonthAndYear } from '@/constants/time';
import type { GameweekRecord } from '@/records/gameweeks';
import type { getLocalizedDate } from '@/utils/dates';
import { write } from './translate';

// The texts call a future gameweek "incoming" and the current one "live".
const NAMES = {
  [GameweekStatus.current]: 'live',
  [GameweekStatus.next]: 'next',
  [GameweekStatus.previous]: 'previous',
  [GameweekStatus.future]: 'incoming',
  [GameweekStatus.past]: 'past',
} as const;

/** The key of the short text on a gameweek's tag. */
export const getGameweekLabelRef = (status: GameweekStatus) => `tags.${NAMES[status]}` as const;

export const getGameweekLabelTitle = (status: GameweekStatus, locale?: Locales) =>
  write(`gwCenter.gwTitle.${NAMES[status]}`, {}, locale);

/** A gameweek, or the little that a route says of one. */
export type WritableGameweek = Pick<GameweekRecord, 'GwNumber'> & Partial<GameweekRecord>;

const getLabel = ({ DisplayName, GwNumber, sport, VexaloGwNumber }: WritableGameweek) => {
  const shownNumber = VexaloGwNumber ?? GwNumber;
  const isMatchday = DisplayName?.includes(MATCHDAY);
  const matchday = isMatchday && DisplayName?.split(': ')[1];
  if (matchday) return matchday.toUpperCase();
  if (!shownNumber) return '';
  if (sport !== Sports.VexaloBaseball || isMatchday) return `GW ${shownNumber}`;
  return DisplayName?.slice(0, Math.max(0, DisplayName.indexOf(':'))) ?? '';
};

const getDates = (
  getDate: ReturnType<typeof getLocalizedDate>,
  { DisplayName, StartDate, EndDate }: WritableGameweek,
) => {
  if (!StartDate || !EndDate) return '';
  const isMatchday = DisplayName?.includes(MATCHDAY);
  const [start, end] = [new Date(StartDate), new Date(EndDate)];
  return start.getMonth() === end.getMonth()
    ? `${getDate(start, localDay)}-${getDate(end, localDay)} ${getDate(end, isMatchday ? localMonth : localMonthAndYear)}`
    : `${getDate(start, localDayOfMonthShort)}-${getDate(end, localDayOfMonthShort)} ${isMatchday ? '' : getDate(start, 'yyyy')}`;
};

/** "GW 512" and "5-8 Mar 2024". `getDate` comes from `getLocalizedDate` or its hook. */
export const getDisplayableGameweekText = (
  getDate: ReturnType<typeof getLocalizedDate>,
  gameweek?: WritableGameweek | null,
) => ({
  gameweekText: gameweek ? getLabel(gameweek) : '',
  datesText: gameweek ? getDates(getDate, gameweek) : '',
});
