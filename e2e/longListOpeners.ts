import type { Page } from '@playwright/test';
import { openRoute } from './openRoute';

/**
 * Functions that open a long list from the app's first screen, by the list's name. Used by tests and `npm run bench`.
 * Some wait another second, because the text that they look for may appear before the rows.
 */
export const longListOpeners: Record<string, (page: Page) => Promise<unknown>> = {
  'Live auctions': async (page) => {
    await page.getByRole('tab', { name: 'Market' }).click();
    await page.getByText('Floor').first().waitFor();
  },
  'Community watchlists': async (page) => {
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
  'Watchlist players': async (page) => {
    await page.getByRole('tab', { name: 'Scout' }).click();
    await page.getByRole('link', { name: /^Everyone worth/ }).click();
    await page.getByText('Next opponent').first().waitFor();
  },
  'Player scores': async (page) => {
    await page.getByRole('tab', { name: 'Scout' }).click();
    await page.getByRole('button', { name: 'Filters' }).click();
    await page.getByRole('button', { name: 'Search', exact: true }).last().click();
    await page.getByText('Next game').first().click();
    await page.getByRole('tab', { name: 'Scores' }).click();
    await page.getByRole('radio', { name: 'ALL' }).click();
    await page.getByText('Score breakdown').waitFor();
    await page.waitForTimeout(1000);
  },
  'Similar players': async (page) => {
    await page.getByRole('tab', { name: 'Market' }).click();
    const params = { screen: 'SelectedPlayer', params: { id: 'p00005' } };
    await openRoute(page, 'BottomTabNavigator', { screen: 'MarketNavigator', params });
    await page.getByRole('tab', { name: 'Similar players' }).click();
    await page.getByText('Next game').nth(1).waitFor();
  },
  'Club squad': async (page) => {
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
  'Player search results': async (page) => {
    await page.getByRole('tab', { name: 'Scout' }).click();
    await page.getByRole('button', { name: 'Filters' }).click();
    await page.getByRole('button', { name: 'Search', exact: true }).last().click();
    await page.getByText('Next game').first().waitFor();
  },
  'Gallery cards': async (page) => {
    await page.getByRole('tab', { name: 'My club' }).click();
    await page.getByRole('button', { name: 'Gallery management' }).click();
    await page.getByText('Floor').first().waitFor();
  },
  'Won cards': async (page) => {
    await page.getByRole('tab', { name: 'My club' }).click();
    await page.getByRole('button', { name: 'Gaming statistics' }).click();
    await page.getByText('Rank in div').first().waitFor({ state: 'attached' });
  },
  'Card utility': async (page) => {
    await page.getByRole('tab', { name: 'My club' }).click();
    await page.getByRole('button', { name: 'Gaming statistics' }).click();
    await page.getByRole('tab', { name: 'Cards utility' }).click();
    await page.getByText('%Pick').first().waitFor();
  },
  'Roster prices': async (page) => {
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
  'Saturday games': async (page) => {
    const saturdayTab = page.getByRole('tab', { name: /^Sat/ });
    const openPreviousGames = async () => {
      await page.getByRole('button', { name: 'Previous gameweek' }).click();
      await page.getByRole('link', { name: /^Games/ }).click();
      await saturdayTab.or(page.getByRole('tab', { name: /^Tue/ })).waitFor();
    };
    await openPreviousGames();
    if (!(await saturdayTab.count())) {
      await page.goBack(); // on weekends, the previous gameweek is a midweek one without Saturday games
      await openPreviousGames();
    }
    await saturdayTab.click();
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
  'Football game': async (page) => {
    await page
      .getByRole('link', { name: /Full time/ })
      .first()
      .click();
    await page.getByText('Out of squads').waitFor();
  },
  'Football lineups with cards': async (page) => {
    await page.getByRole('link', { name: /^Vexalo results/ }).click();
    await page.getByText('Detailed view').waitFor();
  },
  'Basketball lineups with cards': async (page) => {
    await page.getByRole('button', { name: 'Sport' }).click();
    await page.getByRole('radio', { name: 'Basketball' }).click();
    await page.getByRole('tab', { name: 'Lineups' }).click();
    await page.getByText('Detailed view').waitFor();
  },
  'Leaderboard with lineups': async (page) => {
    await page.getByRole('link', { name: /^Leaderboards/ }).click();
    await page.getByRole('button', { name: 'Preferences' }).click();
    await page.getByRole('switch', { name: 'Show lineups details' }).click();
    await page.goBack();
    await page.getByText('#4', { exact: true }).waitFor();
    await page.waitForTimeout(1000);
  },
  'Gameweek rewards': async (page) => {
    await page.getByRole('button', { name: 'Previous gameweek' }).click();
    await page.getByRole('link', { name: /distributed/ }).click();
    await page.getByText('T3', { exact: true }).first().waitFor();
  },
  'Tournament managers': async (page) => {
    await page.getByRole('link', { name: /^Manager watchlists/ }).click();
    await page.getByRole('button', { name: 'All tournaments' }).click();
    await page.getByRole('radio', { name: 'Global Cap 240 Limited' }).click();
    await page.getByText('#4', { exact: true }).waitFor();
    await page.waitForTimeout(1000);
  },
  'Lineup candidates': async (page) => {
    await page.getByRole('tab', { name: 'LU Builder' }).click();
    await page.getByRole('button', { name: 'Add new lineup: Global All Star Limited' }).click();
    await page.getByRole('button', { name: /^Harbour Reserves/ }).click();
    await page.getByRole('button', { name: /^Defender/ }).click();
    await page.getByText('DEF · CB').first().waitFor();
  },
};
