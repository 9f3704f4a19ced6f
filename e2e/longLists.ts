import type { Page } from '@playwright/test';
import { openRoute } from './openRoute';

/** What `npm run bench` scrolls: a name, and the steps from the app's first screen to the long list. */
export const longLists: Record<string, (page: Page) => Promise<unknown>> = {
  'Live auctions': async (page) => {
    await page.getByRole('tab', { name: 'Market' }).click();
    await page.getByText('Floor').first().waitFor();
  },
  'Watchlists of the community': async (page) => {
    await page.getByRole('tab', { name: 'Scout' }).click();
    await page.getByRole('tab', { name: 'Players watchlists' }).click();
    await page.getByRole('radio', { name: 'Community' }).click();
    await page.getByRole('switch', { name: 'Favorite' }).first().waitFor();
  },
  'Player rankings': async (page) => {
    await page.getByRole('tab', { name: 'Scout' }).click();
    await page.getByRole('tab', { name: 'Player rankings' }).click();
    await page.getByText('games started').first().waitFor();
  },
  'Players of a watchlist': async (page) => {
    await page.getByRole('tab', { name: 'Scout' }).click();
    await page.getByRole('link', { name: /^Everyone worth/ }).click();
    await page.getByText('Next opponent').first().waitFor();
  },
  'Scores of a player': async (page) => {
    await page.getByRole('tab', { name: 'Scout' }).click();
    await page.getByRole('button', { name: 'Filters' }).click();
    await page.getByRole('button', { name: 'Search', exact: true }).last().click();
    await page.getByText('Next game').first().click();
    await page.getByRole('tab', { name: 'Scores' }).click();
    await page.getByRole('radio', { name: 'ALL' }).click();
    await page.getByText('Score breakdown').waitFor();
    await page.waitForTimeout(1000);
  },
  'Players like another one': async (page) => {
    await page.getByRole('tab', { name: 'Market' }).click();
    const params = { screen: 'SelectedPlayer', params: { id: 'p00005' } };
    await openRoute(page, 'BottomTabNavigator', { screen: 'MarketNavigator', params });
    await page.getByRole('tab', { name: 'Similar players' }).click();
    await page.getByText('Next game').nth(1).waitFor();
  },
  'Squad of a club': async (page) => {
    const params = { screen: 'TeamPage', initial: false, params: { teamId: 'arsenal-london' } };
    await page.getByRole('tab', { name: 'Scout' }).click();
    await page.getByRole('button', { name: 'Filters' }).waitFor();
    await openRoute(page, 'BottomTabNavigator', { screen: 'ScoutNavigator', params });
    await page.getByRole('tab', { name: /Squad|Roster/ }).click();
    await page.getByRole('radio', { name: 'All players' }).click();
    await page
      .getByText(/^Goalkeepers?$/)
      .first()
      .waitFor();
  },
  'Players found by filters': async (page) => {
    await page.getByRole('tab', { name: 'Scout' }).click();
    await page.getByRole('button', { name: 'Filters' }).click();
    await page.getByRole('button', { name: 'Search', exact: true }).last().click();
    await page.getByText('Next game').first().waitFor();
  },
  'Cards of the gallery': async (page) => {
    await page.getByRole('tab', { name: 'My club' }).click();
    await page.getByRole('button', { name: 'Gallery management' }).click();
    await page.getByText('Floor').first().waitFor();
  },
  'Cards that were won': async (page) => {
    await page.getByRole('tab', { name: 'My club' }).click();
    await page.getByRole('button', { name: 'Gaming statistics' }).click();
    await page.getByText('Rank in div').first().waitFor({ state: 'attached' });
  },
  'Cards by their use': async (page) => {
    await page.getByRole('tab', { name: 'My club' }).click();
    await page.getByRole('button', { name: 'Gaming statistics' }).click();
    await page.getByRole('tab', { name: 'Cards utility' }).click();
    await page.getByText('%Pick').first().waitFor();
  },
  'Prices of the roster': async (page) => {
    await page.getByRole('tab', { name: 'My club' }).click();
    await page.getByRole('button', { name: 'Gallery management' }).click();
    await page.getByRole('tab', { name: 'Roster price' }).click();
    await page.getByText('7 days').first().waitFor();
  },
  Collections: async (page) => {
    await page.getByRole('tab', { name: 'My club' }).click();
    await page.getByRole('button', { name: 'My collections' }).click();
    await page.getByText('Bonus').first().waitFor();
  },
  'Games of a Saturday': async (page) => {
    const saturday = page.getByRole('tab', { name: /^Sat/ });
    const openLastGames = async () => {
      await page.getByRole('button', { name: 'Previous gameweek' }).click();
      await page.getByRole('link', { name: /^Games/ }).click();
      await saturday.or(page.getByRole('tab', { name: /^Tue/ })).waitFor();
    };
    await openLastGames();
    if (!(await saturday.count())) {
      await page.goBack(); // at the weekend, the last gameweek was one of weekdays
      await openLastGames();
    }
    await saturday.click();
    await page.getByText('Full time').last().waitFor();
    await page.waitForTimeout(1000);
  },
  'Pick scores': async (page) => {
    await page.getByRole('button', { name: 'Next gameweek' }).click();
    await page.getByRole('link', { name: /^Pick scores/ }).click();
    await page.getByRole('button', { name: /^Pick\b/ }).waitFor();
    await page.waitForTimeout(1000);
  },
  'Match-ups': async (page) => {
    await page.getByRole('button', { name: 'Next gameweek' }).click();
    await page.getByRole('link', { name: /^Matchup/ }).click();
    await page.getByText('LaLiga').last().waitFor();
    await page.waitForTimeout(1000);
  },
  'A football game': async (page) => {
    await page
      .getByRole('link', { name: /Full time/ })
      .first()
      .click();
    await page.getByText('Out of squads').waitFor();
  },
  'Football lineups with their cards': async (page) => {
    await page.getByRole('link', { name: /^Vexalo results/ }).click();
    await page.getByText('Detailed view').waitFor();
  },
  'Basketball lineups with their cards': async (page) => {
    await page.getByRole('button', { name: 'Sport' }).click();
    await page.getByRole('radio', { name: 'Basketball' }).click();
    await page.getByRole('tab', { name: 'Lineups' }).click();
    await page.getByText('Detailed view').waitFor();
  },
  'A leaderboard with its lineups': async (page) => {
    await page.getByRole('link', { name: /^Leaderboards/ }).click();
    await page.getByRole('button', { name: 'Preferences' }).click();
    await page.getByRole('switch', { name: 'Show lineups details' }).click();
    await page.goBack();
    await page.getByText('#4', { exact: true }).waitFor();
    await page.waitForTimeout(1000);
  },
  'Rewards of a gameweek': async (page) => {
    await page.getByRole('button', { name: 'Previous gameweek' }).click();
    await page.getByRole('link', { name: /distributed/ }).click();
    await page.getByText('T3', { exact: true }).first().waitFor();
  },
  'Managers in a tournament': async (page) => {
    await page.getByRole('link', { name: /^Manager watchlists/ }).click();
    await page.getByRole('button', { name: 'All tournaments' }).click();
    await page.getByRole('radio', { name: 'Global Cap 240 Limited' }).click();
    await page.getByText('#4', { exact: true }).waitFor();
    await page.waitForTimeout(1000);
  },
  'Candidates for a lineup': async (page) => {
    await page.getByRole('tab', { name: 'LU Builder' }).click();
    await page.getByRole('button', { name: 'Add new lineup: Global All Star Limited' }).click();
    await page.getByRole('button', { name: /^Harbour Reserves/ }).click();
    await page.getByRole('button', { name: /^Defender/ }).click();
    await page.getByText('DEF · CB').first().waitFor();
  },
};
