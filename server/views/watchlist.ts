import type { WatchlistCharacteristicsRecord, WatchlistPlayerRecord, WatchlistRecord } from '@/records/watchlists';
import type { Asker } from '../core/route';
import { isOwned, typeOf, type Watchlist } from '../saved/watchlists';
import { findLeague } from '../world/leagues';
import { ageOf, clubAt, findPlayer } from '../world/players';
import { valuationOf, lotsOf } from '../world/prices';
import { CARD_SCARCITIES } from '../world/scarcities';
import { findTeam } from '../world/teams';
import type { Player } from '../world/types';
import { isoTime } from './date';
import { foundPlayer } from './foundPlayer';
import { managerEntry } from './manager';
import { averagePrice } from './price';

export const watchlistRecord = (list: Watchlist, call: Asker): WatchlistRecord => ({
  id: list.id,
  name: list.name,
  privacy: list.privacy,
  sport: list.sport,
  type: typeOf(list),
  enabled: list.enabled,
  isOwned: isOwned(list, call),
  isFollowed: list.isFollowed,
  isPinned: list.isPinned,
  isDefault: false,
  nbFollowers: list.followers,
  nbItems: list.items.length,
  owner: list.owner.slug,
  ownerDisplayName: list.owner.nickname,
  pictureUrl: managerEntry(list.owner).PictureUrl,
  created: isoTime(list.created),
  updated: isoTime(list.updated),
});

const AGES = ['U23', '23-28', '29+'];
const ageGroupOf = (age: number) => (age < 23 ? AGES[0] : age < 29 ? AGES[1] : AGES[2]);

/** How many of the players belong to each group, the largest group first. */
const groups = (players: Player[], groupOf: (player: Player) => string | undefined) => {
  const counts = new Map<string, number>();
  for (const player of players) {
    const name = groupOf(player);
    if (name) counts.set(name, (counts.get(name) ?? 0) + 1);
  }
  return [...counts].map(([name, amount]) => ({ name, shortName: name, amount })).sort((a, b) => b.amount - a.amount);
};

export const characteristics = ({ items }: Watchlist, now: number): WatchlistCharacteristicsRecord => {
  const players = items.map(findPlayer);
  const leagueOf = (player: Player) => {
    const club = clubAt(player, now);
    return club && findLeague(findTeam(club).league).name;
  };
  return {
    positions: groups(players, ({ position }) => position),
    competitions: groups(players, leagueOf),
    ages: groups(players, (player) => ageGroupOf(ageOf(player, now))),
  };
};

export const playerInWatchlist = (player: Player, call: Asker): WatchlistPlayerRecord => {
  const [real_time_limited, real_time_rare, real_time_super_rare, real_time_unique] = lotsOf(player).map((lot) => {
    const { eth, origin } = valuationOf(lot, call.now);
    return { ...averagePrice(eth), ValuationOrigin: origin, ValuationOriginFiat: origin };
  });
  return {
    ...foundPlayer(player, CARD_SCARCITIES[0], call),
    real_time_limited,
    real_time_rare,
    real_time_super_rare,
    real_time_unique,
  };
};
