import { BasicError } from '@/constants/apiErrors';
import { Sports } from '@/constants/sports';
import { refuse } from '../core/refusal';
import type { FOOTBALL_CLUBS } from './clubs';
import type { Sport } from './gameweeks';

export interface League {
  slug: string;
  name: string;
  sport: Sport;
  /** ISO code, or one of the British ones such as "gb-eng"; a continent for what is played across countries. */
  country: string;
  /** Its value in the app's fixed list of leagues. */
  listed: string;
}

const league = (slug: keyof typeof FOOTBALL_CLUBS, name: string, country: string, listed: string): League => {
  return { slug, name, country, listed, sport: Sports.VexaloFootball };
};

/** National teams meet here. */
export const INTERNATIONAL: League = {
  slug: 'nations-trophy',
  name: 'Nations Trophy',
  sport: Sports.VexaloFootball,
  country: 'Europe',
  listed: '',
};

/** Of football. */
export const LEAGUES: League[] = [
  league('premier-league', 'Premier League', 'gb-eng', 'English Premier League'),
  league('laliga', 'LaLiga', 'es', 'LaLiga Santander'),
  league('bundesliga', 'Bundesliga', 'de', 'Bundesliga'),
  league('ligue-1', 'Ligue 1', 'fr', 'French League 1'),
  league('serie-a', 'Serie A', 'it', 'Serie A'),
  league('major-league-soccer', 'Major League Soccer', 'us', 'Major League Soccer'),
];

export const NBA: League = {
  slug: 'nba',
  name: 'NBA',
  sport: Sports.VexaloBasketball,
  country: 'us',
  listed: '',
};
export const MLB: League = { slug: 'mlb', name: 'MLB', sport: Sports.VexaloBaseball, country: 'us', listed: '' };

/** What filters offer. */
export const LISTED_LEAGUES = [...LEAGUES, NBA, MLB];

const isCalled = (id: string) => (league: League) => [league.slug, league.name, league.listed].includes(id);

export const findLeague = (id = ''): League =>
  [...LISTED_LEAGUES, INTERNATIONAL].find(isCalled(id)) ?? refuse(BasicError.NotFound, `There is no league "${id}"`);

/** Competitions of the outside game that only some players may enter. */
export const ELIGIBLE_COMPETITIONS: { id: string; name: string; leagues: string[]; under23?: boolean }[] = [
  { id: 'champion-europe', name: 'Champion Europe', leagues: LEAGUES.slice(0, 5).map(({ slug }) => slug) },
  { id: 'champion-america', name: 'Champion America', leagues: ['major-league-soccer'] },
  { id: 'under-twenty-three', name: 'Under 23', leagues: LEAGUES.map(({ slug }) => slug), under23: true },
  ...LEAGUES.map(({ slug, name }) => ({ id: slug, name, leagues: [slug] })),
];

/**
 * Whether a filter lets a league through. It names one by slug, name or value in the fixed list, which has groups of
 * leagues as well, and leagues in which nobody plays here.
 */
export const isLeagueAsked = (asked: string, slug = ''): boolean => {
  if (asked === 'Global All-Star') return LEAGUES.some((league) => league.slug === slug);
  const group = ELIGIBLE_COMPETITIONS.find(({ name }) => name === asked);
  return group ? group.leagues.includes(slug) : LISTED_LEAGUES.some((one) => one.slug === slug && isCalled(asked)(one));
};
