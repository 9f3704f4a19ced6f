import { HOME_AWAY_OPTIONS } from '@/constants/filters';
import { RosterPlayersDisplayed } from '@/constants/teamPage';
import { upperFirst } from '@/utils/upperFirst';
import { translate } from './translate';

export const getRosterPlayersDisplayed = () => [
  { name: upperFirst(translate('teamPage.rosterPlayers.starters')), value: RosterPlayersDisplayed.Starters },
  { name: upperFirst(translate('teamPage.rosterPlayers.all')), value: RosterPlayersDisplayed.All },
];

export const getHomeAwayOptions = () =>
  HOME_AWAY_OPTIONS.map((value) => ({ name: upperFirst(translate(`games.${value}`)), value }));
