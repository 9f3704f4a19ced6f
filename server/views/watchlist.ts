import type { WatchlistCharacteristicsRecord, WatchlistPlayerRecord, WatchlistRecord } from '@/records/watchlists';
import { countByValue } from '../core/groups';
import type { RequestContext } from '../core/route';
import { isOwned, getWatchlistType, type Watchlist } from '../saved/watchlists';
import { findLeague } from '../world/leagues';
import { ageOf, clubIdAt, findPlayer } from '../world/players';
import { getPriceGroups, getValuation } from '../world/prices';
import { CARD_SCARCITIES } from '../world/scarcities';
import { findTeam } from '../world/teams';
import type { Player } from '../world/types';
import { toIsoTime } from './date';
import { toPublicManagerProfile } from './manager';
import { toPlayerSearchResult } from './playerSearchResult';
import { toAveragePrice } from './price';

export const toWatchlistRecord = (list: Watchlist, context: RequestContext): WatchlistRecord => ({
  id: list.id,
  name: list.name,
  privacy: list.privacy,
  sport: list.sport,
  type: getWatchlistType(list),
  enabled: list.enabled,
  isOwned: isOwned(list, context),
  isFollowed: list.isFollowed,
  isPinned: list.isPinned,
  isDefault: false,
  nbFollowers: list.followers,
  nbItems: list.items.length,
  owner: list.owner.slug,
  ownerDisplayName: list.owner.nickname,
  pictureUrl: toPublicManagerProfile(list.owner).PictureUrl,
  created: toIsoTime(list.created),
  updated: toIsoTime(list.updated),
});

const AGE_GROUPS = ['U23', '23-28', '29+'];
const getAgeGroup = (age: number) => (age < 23 ? AGE_GROUPS[0] : age < 29 ? AGE_GROUPS[1] : AGE_GROUPS[2]);

/** Counts the players in each group, largest group first. */
const countByGroup = (players: Player[], getGroup: (player: Player) => string | undefined) =>
  [...countByValue(players.flatMap((player) => getGroup(player) ?? []))]
    .map(([name, amount]) => ({ name, shortName: name, amount }))
    .sort((a, b) => b.amount - a.amount);

export const toWatchlistCharacteristics = ({ items }: Watchlist, now: number): WatchlistCharacteristicsRecord => {
  const players = items.map(findPlayer);
  const getLeagueName = (player: Player) => {
    const club = clubIdAt(player, now);
    return club && findLeague(findTeam(club).league).name;
  };
  return {
    positions: countByGroup(players, ({ position }) => position),
    competitions: countByGroup(players, getLeagueName),
    ages: countByGroup(players, (player) => getAgeGroup(ageOf(player, now))),
  };
};

export const toWatchlistPlayer = (player: Player, context: RequestContext): WatchlistPlayerRecord => {
  const [real_time_limited, real_time_rare, real_time_super_rare, real_time_unique] = getPriceGroups(player).map(
    (priceGroup) => {
      const { eth, origin } = getValuation(priceGroup, context.now);
      return { ...toAveragePrice(eth), ValuationOrigin: origin, ValuationOriginFiat: origin };
    },
  );
  return {
    ...toPlayerSearchResult(player, CARD_SCARCITIES[0], context),
    real_time_limited,
    real_time_rare,
    real_time_super_rare,
    real_time_unique,
  };
};
