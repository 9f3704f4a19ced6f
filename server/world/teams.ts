import { BasicError } from '@/constants/apiErrors';
import { Sports } from '@/constants/sports';
import { refuse } from '../core/refusal';
import { BASEBALL_CLUBS, BASKETBALL_CLUBS, FOOTBALL_CLUBS, NATIONAL_TEAMS, type ClubRow } from './clubs';
import type { Sport } from './gameweeks';
import { INTERNATIONAL, MLB, NBA, type League } from './leagues';
import type { Game } from './types';

export interface Team extends ClubRow {
  sport: Sport;
  /** The slug of the league that it plays in. */
  league: string;
  isNational: boolean;
}

const inLeague =
  ({ slug, sport }: Pick<League, 'slug' | 'sport'>, isNational = false) =>
  (row: ClubRow): Team => ({ ...row, league: slug, sport, isNational });

export const TEAMS: Team[] = [
  ...Object.entries(FOOTBALL_CLUBS).flatMap(([slug, rows]) =>
    rows.map(inLeague({ slug, sport: Sports.VexaloFootball })),
  ),
  ...NATIONAL_TEAMS.map(inLeague(INTERNATIONAL, true)),
  ...BASKETBALL_CLUBS.map(inLeague(NBA)),
  ...BASEBALL_CLUBS.map(inLeague(MLB)),
];
const byId = new Map(TEAMS.map((team) => [team.id, team]));

export const clubsOf = (league: string) => TEAMS.filter((team) => team.league === league);

export const findTeam = (id = ''): Team => byId.get(id) ?? refuse(BasicError.NotFound, `There is no team "${id}"`);

/** Whom a team meets in a game. */
export const opponentOf = ({ home, away }: Game, team: string) => findTeam(home === team ? away : home);
