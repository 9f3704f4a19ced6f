import { BasicError } from '@/constants/apiErrors';
import { Sports } from '@/constants/sports';
import { refuse } from '../core/refusal';
import type { Sport } from './gameweeks';
import type { FOOTBALL_CLUBS_BY_LEAGUE } from './teamData';

export interface League {
  slug: string;
  name: string;
  sport: Sport;
  /** Country code, such as "fr" or "gb-eng", or the continent of an international competition. */
  country: string;
  /** The league's value in the app's fixed list of leagues. Empty if the league isn't in the list. */
  filterValue: string;
}

const league = (
  slug: keyof typeof FOOTBALL_CLUBS_BY_LEAGUE,
  name: string,
  country: string,
  listValue: string,
): League => {
  return { slug, name, country, filterValue: listValue, sport: Sports.VexaloFootball };
};

/** The competition of national teams. */
export const NATIONS_TROPHY: League = {
  slug: 'nations-trophy',
  name: 'Nations Trophy',
  sport: Sports.VexaloFootball,
  country: 'Europe',
  filterValue: '',
};

export const FOOTBALL_LEAGUES: League[] = [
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
  filterValue: '',
};
export const MLB: League = { slug: 'mlb', name: 'MLB', sport: Sports.VexaloBaseball, country: 'us', filterValue: '' };

export const FILTER_LEAGUES = [...FOOTBALL_LEAGUES, NBA, MLB];

const hasName = (id: string) => (league: League) => [league.slug, league.name, league.filterValue].includes(id);

export const findLeague = (id = ''): League =>
  [...FILTER_LEAGUES, NATIONS_TROPHY].find(hasName(id)) ?? refuse(BasicError.NotFound, `There is no league "${id}"`);

/** Vexalo competitions that are restricted to certain leagues or ages. */
export const RESTRICTED_COMPETITIONS: { id: string; name: string; leagues: string[]; under23?: boolean }[] = [
  { id: 'champion-europe', name: 'Champion Europe', leagues: FOOTBALL_LEAGUES.slice(0, 5).map(({ slug }) => slug) },
  { id: 'champion-america', name: 'Champion America', leagues: ['major-league-soccer'] },
  { id: 'under-twenty-three', name: 'Under 23', leagues: FOOTBALL_LEAGUES.map(({ slug }) => slug), under23: true },
  ...FOOTBALL_LEAGUES.map(({ slug, name }) => ({ id: slug, name, leagues: [slug] })),
];

/**
 * Whether a league matches a filter value, which is a league's slug, its name or its value in the app's fixed list.
 * That list also contains groups of leagues, and leagues without players in the local API.
 */
export const matchesLeagueFilter = (value: string, slug = ''): boolean => {
  if (value === 'Global All-Star') return FOOTBALL_LEAGUES.some((league) => league.slug === slug);
  const group = RESTRICTED_COMPETITIONS.find(({ name }) => name === value);
  return group
    ? group.leagues.includes(slug)
    : FILTER_LEAGUES.some((league) => league.slug === slug && hasName(value)(league));
};
