import { CardSeasonTypes } from '@/constants/cards';
import { Sports } from '@/constants/sports';
import type { PlayerFinderResultRecord } from '@/records/scouting';
import type { WatchlistPlayerRecord } from '@/records/watchlists';
import { getDisplayedGameweekNumber } from '@/utils/gameweekNumber';
import type { RequestContext } from '../core/route';
import { hasPriceAlerts } from '../saved/priceAlerts';
import { isFavorite } from '../saved/watchlists';
import { getWindowAverages, getGamesOrMinutes } from '../world/averages';
import { getFloorPrice, getPriceGroups } from '../world/prices';
import type { CardScarcity } from '../world/scarcities';
import type { Player } from '../world/types';
import { getNextGames } from './nextGame';
import { toPlayerRecord, playerStatus } from './player';
import { marketPrice } from './price';
import { toClubRecord, teamLogo } from './team';

const nextGameLite = (player: Player, now: number) => {
  const [nextGame] = player.sport === Sports.VexaloFootball ? getNextGames(player, now) : [];
  if (!nextGame) return null;
  return {
    vexaloGwNumber: getDisplayedGameweekNumber(nextGame.game.gameweek),
    home: nextGame.isHome,
    opponentCode: nextGame.opponent.code,
    opponentLogo: teamLogo(nextGame.opponent),
  };
};

/** Returns a player as a search result, with the floor prices of the given scarcity. */
export const toPlayerSearchResult = (
  player: Player,
  scarcity: CardScarcity,
  context: RequestContext,
): PlayerFinderResultRecord & WatchlistPlayerRecord => {
  const { now } = context;
  const toAverageRecord = (window: 5 | 15 | 40) => {
    const averages = getWindowAverages(player, window, now);
    return { AverageNoDnp: averages.total, GamesPlayed: getGamesOrMinutes(player, averages) };
  };
  const floorPrices = Object.values(CardSeasonTypes).flatMap((season) => {
    const price = getFloorPrice({ player, scarcity, season }, now);
    return price > 0 ? [[season, { ...marketPrice(price), Scarcity: scarcity }] as const] : [];
  });
  const [bmp_limited, bmp_rare, bmp_sr, bmp_u] = getPriceGroups(player).map((priceGroup) =>
    marketPrice(getFloorPrice(priceGroup, now)),
  );
  return {
    player: toPlayerRecord(player, now),
    team: toClubRecord(player, now),
    availability_status: playerStatus(player, now),
    scores_5: toAverageRecord(5),
    scores_15: toAverageRecord(15),
    scores_40: toAverageRecord(40),
    floorPrice: Object.fromEntries(floorPrices),
    bmp_limited,
    bmp_rare,
    bmp_sr,
    bmp_u,
    nextGameLite: nextGameLite(player, now),
    has_price_alerts: hasPriceAlerts(context, player.id),
    favorite: isFavorite(context, player.id),
  };
};
