import { BasicError } from '@/constants/apiErrors';
import { Sports } from '@/constants/sports';
import { refuse } from '../core/refusal';
import type { Sport } from './gameweeks';
import { NATIONS_TROPHY, MLB, NBA, type League } from './leagues';
import { BASEBALL_CLUBS, BASKETBALL_CLUBS, FOOTBALL_CLUBS_BY_LEAGUE, NATIONAL_TEAMS, type TeamData } from './teamData';
import type { Game } from './types';

export interface Team extends TeamData {
  sport: Sport;
  /** Slug of the team's league. */
  league: string;
  isNational: boolean;
}

const createTeamMapper =
  ({ slug, sport }: Pick<League, 'slug' | 'sport'>, isNational = false) =>
  (row: TeamData): Team => ({ ...row, league: slug, sport, isNational });

export const TEAMS: Team[] = [
  ...Object.entries(FOOTBALL_CLUBS_BY_LEAGUE).flatMap(([slug, rows]) =>
    rows.map(createTeamMapper({ slug, sport: Sports.VexaloFootball })),
  ),
  ...NATIONAL_TEAMS.map(createTeamMapper(NATIONS_TROPHY, true)),
  ...BASKETBALL_CLUBS.map(createTeamMapper(NBA)),
  ...BASEBALL_CLUBS.map(createTeamMapper(MLB)),
];
const teamsById = new Map(TEAMS.map((team) => [team.id, team]));

export const clubsOf = (league: string) => TEAMS.filter((team) => team.league === league);

export const findTeam = (id = ''): Team => teamsById.get(id) ?? refuse(BasicError.NotFound, `There is no team "${id}"`);

export const opponentOf = ({ home, away }: Game, team: string) => findTeam(home === team ? away : home);
