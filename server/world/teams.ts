import { BasicError } from '@/constants/apiErrors';
import { Sports } from '@/constants/sports';
import { refuse } from '../core/refusal';
import { FOOTBALL_CLUBS, NATIONAL_TEAMS, type ClubRow } from './clubs';
import type { Sport } from './gameweeks';
import { INTERNATIONAL } from './leagues';

export interface Team extends ClubRow {
  sport: Sport;
  /** The slug of the league that it plays in. */
  league: string;
  isNational: boolean;
}

const football =
  (league: string, isNational = false) =>
  (row: ClubRow) => {
    return { ...row, league, isNational, sport: Sports.VexaloFootball };
  };

export const TEAMS: Team[] = [
  ...Object.entries(FOOTBALL_CLUBS).flatMap(([league, rows]) => rows.map(football(league))),
  ...NATIONAL_TEAMS.map(football(INTERNATIONAL.slug, true)),
];
const byId = new Map(TEAMS.map((team) => [team.id, team]));

export const clubsOf = (league: string) => TEAMS.filter((team) => team.league === league);

export const findTeam = (id = ''): Team => byId.get(id) ?? refuse(BasicError.NotFound, `There is no team "${id}"`);
