import { HOME_AWAY_OPTIONS } from '@/constants/filters';
import { RosterPlayersDisplayed } from '@/constants/teamPage';
import { optionOf } from './optionOf';

export const getRosterPlayersDisplayed = () => [
  optionOf(RosterPlayersDisplayed.Starters, 'teamPage.rosterPlayers.starters'),
  optionOf(RosterPlayersDisplayed.All, 'teamPage.rosterPlayers.all'),
];

export const getHomeAwayOptions = () => HOME_AWAY_OPTIONS.map((value) => optionOf(value, `games.${value}`));
