import { MAX_AGE_TO_FILTER_ON } from '@/constants/filters';
import { BasketballPlayingStatus, FootballPlayingStatus, PlayingStatus } from '@/constants/playerStatuses';
import { Sports } from '@/constants/sports';
import { foldAccents } from '@/utils/foldAccents';
import type { Fields, Range } from '../core/fields';
import { averagesIn, playingStatusOf } from './averages';
import { lotOf, type Card } from './cards';
import { playsInDays } from './games';
import { gameweekOf } from './gameweeks';
import { ELIGIBLE_COMPETITIONS, isLeagueAsked } from './leagues';
import { ageOf, clubAt, under23End } from './players';
import { floorOf, valuationOf } from './prices';
import { findTeam } from './teams';
import type { Player } from './types';

/** The filters that many lists share. A missing one, an empty one, "all" and "0" restrict nothing. */
export interface PlayerFilters {
  /** Codes or words, in any case. */
  positions?: string[];
  /** Slugs, names or values of the fixed list. */
  leagues?: string[];
  teams?: string[];
  /** Ids of the eligible competitions. */
  competitions?: string[];
  playingStatuses?: string[];
  /** The highest age that can be asked for is open. */
  ages?: Range;
  under23?: boolean;
  /** The number of a football gameweek in whose days he has a game. */
  gameweek?: number;
  /** By how many of his last games. */
  scores?: Partial<Record<5 | 15 | 40, ScoreFilter>>;
  search?: string;
}

/** What he did on average; it only counts when it is switched on. */
interface ScoreFilter {
  enabled: boolean;
  total: Range;
  decisive: Range;
  allAround: Range;
  /** In how many of the games he played and started, in per cent. */
  played?: Range;
  started?: Range;
}

export const scoreFilter = (window: Fields): ScoreFilter => ({
  enabled: window.flag('enabled'),
  total: window.range('average_range'),
  decisive: window.range('decisive_range'),
  allAround: window.range('all_around_range'),
});

export interface CardFilters extends PlayerFilters {
  scarcities?: string[];
  /** Years, or a part of the seasons. */
  seasons?: string[];
  /** In ETH. */
  floor?: Range;
  valuation?: Range;
}

const OPEN = new Set(['all', '0', '']);
/** Whether a value is among those asked for. */
export const isAsked = (asked: string[] | undefined, fits: (one: string) => boolean) =>
  !asked?.some((one) => !OPEN.has(one)) || asked.some((one) => OPEN.has(one) || fits(one));

export const isWithin = (value: number, [from = -Infinity, to = Infinity]: Range = [undefined, undefined]) =>
  from <= value && value <= to;

export const containsText = (text: string, search = '') => foldAccents(text).includes(foldAccents(search.trim()));

/** Basketball's filter has words of its own. */
const BASKETBALL_STATUSES: Record<string, string> = {
  [PlayingStatus.Starter]: BasketballPlayingStatus.KeyPlayer,
  [PlayingStatus.Substitute]: BasketballPlayingStatus.RolePlayer,
  [PlayingStatus.NotPlaying]: BasketballPlayingStatus.ReservePlayer,
};

export const fitsFilters = (player: Player, filters: PlayerFilters, now: number) => {
  const club = clubAt(player, now);
  const league = club && findTeam(club).league;
  const age = ageOf(player, now);
  const [from, to = MAX_AGE_TO_FILTER_ON] = filters.ages ?? [];
  const { scores = {}, gameweek } = filters;
  const hasScores = ([window, { enabled, ...ranges }]: [string, ScoreFilter]) => {
    if (!enabled) return true;
    const { games, played, started, ...scores } = averagesIn(player, Number(window) as 5 | 15 | 40, now);
    const share = (part: number) => (games ? (100 * part) / games : 0);
    const figures = { ...scores, played: share(played), started: share(started) };
    return Object.entries(ranges).every(([name, range]) => isWithin(figures[name as keyof typeof ranges], range));
  };
  const hasStatus = (asked: string) => {
    const status = club ? playingStatusOf(player, now) : FootballPlayingStatus.NoClub;
    return [status, BASKETBALL_STATUSES[status]].some((one) => one?.toLowerCase() === asked.toLowerCase());
  };
  const isEligible = (id: string) => {
    const competition = ELIGIBLE_COMPETITIONS.find((one) => one.id === id);
    return !!league && !!competition?.leagues.includes(league) && (!competition.under23 || under23End(player) > now);
  };
  const positions = [player.position, ...player.places, ...(player.otherPositions ?? [])].map((position) =>
    position.toLowerCase(),
  );
  return (
    isAsked(filters.positions, (one) => positions.includes(one.toLowerCase())) &&
    isAsked(filters.leagues, (one) => isLeagueAsked(one, league)) &&
    isAsked(filters.teams, (one) => one === club) &&
    isAsked(filters.competitions, isEligible) &&
    isAsked(filters.playingStatuses, hasStatus) &&
    isWithin(age, [from, to < MAX_AGE_TO_FILTER_ON ? to : undefined]) &&
    (!filters.under23 || under23End(player) > now) &&
    (!gameweek || playsInDays(player, gameweekOf(Sports.VexaloFootball, gameweek), now)) &&
    Object.entries(scores).every(hasScores) &&
    containsText(player.name, filters.search)
  );
};

export const fitsCardFilters = (card: Card, filters: CardFilters, now: number) => {
  const lot = lotOf(card, now);
  return (
    isAsked(filters.scarcities, (one) => one.toUpperCase() === card.scarcity) &&
    isAsked(filters.seasons, (one) => one === String(card.season) || one === lot.season) &&
    (!filters.floor || isWithin(floorOf(lot, now), filters.floor)) &&
    (!filters.valuation || isWithin(valuationOf(lot, now).eth, filters.valuation)) &&
    fitsFilters(card.player, filters, now)
  );
};
