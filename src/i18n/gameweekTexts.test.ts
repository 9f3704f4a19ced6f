import { DateLocales } from '@/constants/locales';
import { Sports } from '@/constants/sports';
import { buildGameweek } from '@/testing/gameweeks';
import { getLocalizedDate } from '@/utils/dates';
import { getDisplayableGameweekText } from './gameweekTexts';

const formatDate = getLocalizedDate(DateLocales.enGb);
const marchDates = [new Date(2024, 2, 5, 18), new Date(2024, 2, 8, 12)];
const newYearDates = [new Date(2024, 11, 28), new Date(2025, 0, 3)];

test.each([
  [marchDates, {}, 'GW 512', '5-8 Mar 2024'],
  [newYearDates, { VexaloGwNumber: 11 }, 'GW 11', '28 Dec-3 Jan 2024'],
  [marchDates, { VexaloGwNumber: 0 }, '', '5-8 Mar 2024'],
  [marchDates, { sport: Sports.VexaloBaseball, DisplayName: 'Week 4: May' }, 'Week 4', '5-8 Mar 2024'],
  [marchDates, { sport: Sports.VexaloBaseball, DisplayName: 'Week 4' }, '', '5-8 Mar 2024'],
  [marchDates, { sport: Sports.VexaloBaseball, DisplayName: 'Week 4: Matchday 3' }, 'MATCHDAY 3', '5-8 Mar'],
  [newYearDates, { DisplayName: 'Matchday 3' }, 'GW 512', '28 Dec-3 Jan '],
])('formats %s with %s as "%s" and "%s"', ([start, end], gameweekFields, gameweekText, datesText) => {
  const gameweek = buildGameweek(512, (start as Date).toISOString(), (end as Date).toISOString(), gameweekFields);
  expect(getDisplayableGameweekText(formatDate, gameweek)).toEqual({ gameweekText, datesText });
});
