import { MAX_AGE_TO_FILTER_ON } from '@/constants/filters';
import { BasketballPlayingStatus, FootballPlayingStatus, PlayingStatus } from '@/constants/playerStatuses';
import { Sports } from '@/constants/sports';
import { foldAccents } from '@/utils/foldAccents';
import type { Fields, Range } from '../core/fields';
import { getWindowAverages, getPlayingStatus } from './averages';
import { toPriceGroup, type Card } from './cards';
import { hasGameDuring } from './games';
import { getGameweek } from './gameweeks';
import { RESTRICTED_COMPETITIONS, matchesLeagueFilter } from './leagues';
import { ageOf, clubIdAt, getUnder23EndDate } from './players';
import { getFloorPrice, getValuation } from './prices';
import { findTeam } from './teams';
import type { Player } from './types';

/** Filters that many lists share. A filter that is missing, empty, "all" or "0" matches every player. */
export interface PlayerFilters {
  /** Short codes or full names, in upper or lower case. */
  positions?: string[];
  /** Slugs or names of leagues, or values from the app's list of leagues. */
  leagues?: string[];
  teams?: string[];
  /** Ids of `RESTRICTED_COMPETITIONS`. */
  competitions?: string[];
  playingStatuses?: string[];
  /** An upper limit of `MAX_AGE_TO_FILTER_ON` means no limit. */
  ages?: Range;
  under23?: boolean;
  /** Number of a football gameweek. Only players who have a game during it match. */
  gameweek?: number;
  /**
   * Filters for the player's averages over their last 5, 15 or 40 games. In basketball, these keys stand for longer
   * periods: see `getWindowAverages`.
   */
  scores?: Partial<Record<5 | 15 | 40, ScoreFilter>>;
  search?: string;
}

/** Ranges for a player's averages. They only apply if `enabled` is set. */
interface ScoreFilter {
  enabled: boolean;
  total: Range;
  decisive: Range;
  allAround: Range;
  /** Percentages of the games that the player took part in and that they started. */
  played?: Range;
  started?: Range;
}

export const toScoreFilter = (window: Fields): ScoreFilter => ({
  enabled: window.flag('enabled'),
  total: window.range('average_range'),
  decisive: window.range('decisive_range'),
  allAround: window.range('all_around_range'),
});

export interface CardFilters extends PlayerFilters {
  scarcities?: string[];
  /** Years or season types. */
  seasons?: string[];
  /** Price ranges in ETH. */
  floor?: Range;
  valuation?: Range;
}

const UNSET_FILTER_VALUES = new Set(['all', '0', '']);
/** Whether a filter is unset or one of its values matches. */
export const matchesFilter = (wanted: string[] | undefined, matchesOption: (option: string) => boolean) =>
  !wanted?.some((option) => !UNSET_FILTER_VALUES.has(option)) ||
  wanted.some((option) => UNSET_FILTER_VALUES.has(option) || matchesOption(option));

export const isWithin = (value: number, [from = -Infinity, to = Infinity]: Range = [undefined, undefined]) =>
  from <= value && value <= to;

export const containsText = (text: string, search = '') => foldAccents(text).includes(foldAccents(search.trim()));

/** Names that the basketball filter uses for the playing statuses. */
const BASKETBALL_STATUSES: Record<string, string> = {
  [PlayingStatus.Starter]: BasketballPlayingStatus.KeyPlayer,
  [PlayingStatus.Substitute]: BasketballPlayingStatus.RolePlayer,
  [PlayingStatus.NotPlaying]: BasketballPlayingStatus.ReservePlayer,
};

export const matchesPlayerFilters = (player: Player, filters: PlayerFilters, now: number) => {
  const club = clubIdAt(player, now);
  const league = club && findTeam(club).league;
  const age = ageOf(player, now);
  const [from, to = MAX_AGE_TO_FILTER_ON] = filters.ages ?? [];
  const { scores = {}, gameweek } = filters;
  const matchesScoreFilter = ([window, { enabled, ...ranges }]: [string, ScoreFilter]) => {
    if (!enabled) return true;
    const { games, played, started, ...averageScores } = getWindowAverages(player, Number(window) as 5 | 15 | 40, now);
    const toPercent = (count: number) => (games ? (100 * count) / games : 0);
    const averages = { ...averageScores, played: toPercent(played), started: toPercent(started) };
    return Object.entries(ranges).every(([name, range]) => isWithin(averages[name as keyof typeof ranges], range));
  };
  const matchesStatus = (wanted: string) => {
    const status = club ? getPlayingStatus(player, now) : FootballPlayingStatus.NoClub;
    return [status, BASKETBALL_STATUSES[status]].some((option) => option?.toLowerCase() === wanted.toLowerCase());
  };
  const isEligibleFor = (id: string) => {
    const competition = RESTRICTED_COMPETITIONS.find((option) => option.id === id);
    return (
      !!league && !!competition?.leagues.includes(league) && (!competition.under23 || getUnder23EndDate(player) > now)
    );
  };
  const positions = [player.position, ...player.places, ...(player.otherPositions ?? [])].map((position) =>
    position.toLowerCase(),
  );
  return (
    matchesFilter(filters.positions, (option) => positions.includes(option.toLowerCase())) &&
    matchesFilter(filters.leagues, (option) => matchesLeagueFilter(option, league)) &&
    matchesFilter(filters.teams, (option) => option === club) &&
    matchesFilter(filters.competitions, isEligibleFor) &&
    matchesFilter(filters.playingStatuses, matchesStatus) &&
    isWithin(age, [from, to < MAX_AGE_TO_FILTER_ON ? to : undefined]) &&
    (!filters.under23 || getUnder23EndDate(player) > now) &&
    (!gameweek || hasGameDuring(player, getGameweek(Sports.VexaloFootball, gameweek), now)) &&
    Object.entries(scores).every(matchesScoreFilter) &&
    containsText(player.name, filters.search)
  );
};

export const matchesCardFilters = (card: Card, filters: CardFilters, now: number) => {
  const priceGroup = toPriceGroup(card, now);
  return (
    matchesFilter(filters.scarcities, (option) => option.toUpperCase() === card.scarcity) &&
    matchesFilter(filters.seasons, (option) => option === String(card.season) || option === priceGroup.season) &&
    (!filters.floor || isWithin(getFloorPrice(priceGroup, now), filters.floor)) &&
    (!filters.valuation || isWithin(getValuation(priceGroup, now).eth, filters.valuation)) &&
    matchesPlayerFilters(card.player, filters, now)
  );
};
