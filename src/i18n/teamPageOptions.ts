import { HOME_AWAY_OPTIONS } from '@/constants/filters';
import { RosterPlayersDisplayed } from '@/constants/teamPage';
import { toOption } from './toOption';

export const getRosterPlayersDisplayed = () => [
  toOption(RosterPlayersDisplayed.Starters, 'teamPage.rosterPlayers.starters'),
  toOption(RosterPlayersDisplayed.All, 'teamPage.rosterPlayers.all'),
];

export const getHomeAwayOptions = () => HOME_AWAY_OPTIONS.map((value) => toOption(value, `games.${value}`));
