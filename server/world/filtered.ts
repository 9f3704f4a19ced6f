import { MAX_AGE_TO_FILTER_ON } from '@/constants/filters';
import { ELIGIBLE_COMPETITIONS, findLeague } from './leagues';
import { ageOf, clubAt, under23End, type Player } from './players';
import { findTeam } from './teams';

/** The filters that many lists share. A missing one, an empty one, "all" and "0" restrict nothing. */
export interface PlayerFilters {
  /** Codes or words, in any case. */
  positions?: string[];
  /** Slugs, names or values of the fixed list. */
  leagues?: string[];
  teams?: string[];
  /** Ids of the eligible competitions. */
  competitions?: string[];
  /** The highest age that can be asked for is open. */
  ages?: [from: number | undefined, to: number | undefined];
  search?: string;
}

const OPEN = new Set(['all', '0', '']);
/** Whether a value is among those asked for. */
export const isAsked = (asked: string[] | undefined, fits: (one: string) => boolean) =>
  !asked?.some((one) => !OPEN.has(one)) || asked.some((one) => OPEN.has(one) || fits(one));

/** A text without its accents and capitals. */
const plain = (text: string) => text.normalize('NFD').replace(/\p{M}/gu, '').toLowerCase();
export const containsText = (text: string, search = '') => plain(text).includes(plain(search.trim()));

export const fitsFilters = (player: Player, filters: PlayerFilters, now: number) => {
  const club = clubAt(player, now);
  const league = club && findTeam(club).league;
  const age = ageOf(player, now);
  const [from = 0, to = MAX_AGE_TO_FILTER_ON] = filters.ages ?? [];
  const isEligible = (id: string) => {
    const competition = ELIGIBLE_COMPETITIONS.find((one) => one.id === id);
    return !!league && !!competition?.leagues.includes(league) && (!competition.under23 || under23End(player) > now);
  };
  const positions = [player.position, ...player.places].map((position) => position.toLowerCase());
  return (
    isAsked(filters.positions, (one) => positions.includes(one.toLowerCase())) &&
    isAsked(filters.leagues, (one) => findLeague(one).slug === league) &&
    isAsked(filters.teams, (one) => one === club) &&
    isAsked(filters.competitions, isEligible) &&
    age >= from &&
    (age <= to || to >= MAX_AGE_TO_FILTER_ON) &&
    containsText(player.name, filters.search)
  );
};

/** What is left of a list of players, or of something that belongs to players. */
export const filtered = <Item>(
  list: readonly Item[],
  filters: PlayerFilters,
  now: number,
  playerOf: (item: Item) => Player,
) => list.filter((item) => fitsFilters(playerOf(item), filters, now));
