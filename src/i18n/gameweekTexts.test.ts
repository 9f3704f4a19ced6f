import { DateLocales } from '@/constants/locales';
import { Sports } from '@/constants/sports';
import { buildGameweek } from '@/testing/gameweeks';
import { getLocalizedDate } from '@/utils/dates';
import { getDisplayableGameweekText } from './gameweekTexts';

const write = getLocalizedDate(DateLocales.enGb);
const march = [new Date(2024, 2, 5, 18), new Date(2024, 2, 8, 12)];
const overNewYear = [new Date(2024, 11, 28), new Date(2025, 0, 3)];

test.each([
  [march, {}, 'GW 512', '5-8 Mar 2024'],
  [overNewYear, { VexaloGwNumber: 11 }, 'GW 11', '28 Dec-3 Jan 2024'],
  [march, { VexaloGwNumber: 0 }, '', '5-8 Mar 2024'],
  [march, { sport: Sports.VexaloBaseball, DisplayName: 'Week 4: May' }, 'Week 4', '5-8 Mar 2024'],
  [march, { sport: Sports.VexaloBaseball, DisplayName: 'Week 4' }, '', '5-8 Mar 2024'],
  [march, { sport: Sports.VexaloBaseball, DisplayName: 'Week 4: Matchday 3' }, 'MATCHDAY 3', '5-8 Mar'],
  [overNewYear, { DisplayName: 'Matchday 3' }, 'GW 512', '28 Dec-3 Jan '],
])('%s with %s is written "%s" and "%s"', ([start, end], fields, gameweekText, datesText) => {
  const gameweek = buildGameweek(512, (start as Date).toISOString(), (end as Date).toISOString(), fields);
  expect(getDisplayableGameweekText(write, gameweek)).toEqual({ gameweekText, datesText });
});
