import { CardSeasonTypes } from '@/constants/cards';
import { Sports } from '@/constants/sports';
import type { PlayerFinderResultRecord } from '@/records/scouting';
import type { WatchlistPlayerRecord } from '@/records/watchlists';
import { getShownGameweekNumber } from '@/utils/gameweekNumber';
import type { Asker } from '../core/route';
import { hasPriceAlerts } from '../saved/priceAlerts';
import { isFavorite } from '../saved/watchlists';
import { averagesIn, gamesOrMinutes } from '../world/averages';
import { floorOf, lotsOf } from '../world/prices';
import type { CardScarcity } from '../world/scarcities';
import type { Player } from '../world/types';
import { nextGamesOf } from './nextGame';
import { playerRecord, playerStatus } from './player';
import { marketPrice } from './price';
import { clubRecord, teamLogo } from './team';

const nextGameLite = (player: Player, now: number) => {
  const [next] = player.sport === Sports.VexaloFootball ? nextGamesOf(player, now) : [];
  if (!next) return null;
  return {
    vexaloGwNumber: getShownGameweekNumber(next.game.gameweek),
    home: next.isHome,
    opponentCode: next.opponent.code,
    opponentLogo: teamLogo(next.opponent),
  };
};

/** A player whom a search by filters has found, with the floor prices of one scarcity. */
export const foundPlayer = (
  player: Player,
  scarcity: CardScarcity,
  call: Asker,
): PlayerFinderResultRecord & WatchlistPlayerRecord => {
  const { now } = call;
  const scores = (window: 5 | 15 | 40) => {
    const averages = averagesIn(player, window, now);
    return { AverageNoDnp: averages.total, GamesPlayed: gamesOrMinutes(player, averages) };
  };
  const floors = Object.values(CardSeasonTypes).flatMap((season) => {
    const price = floorOf({ player, scarcity, season }, now);
    return price > 0 ? [[season, { ...marketPrice(price), Scarcity: scarcity }] as const] : [];
  });
  const [bmp_limited, bmp_rare, bmp_sr, bmp_u] = lotsOf(player).map((lot) => marketPrice(floorOf(lot, now)));
  return {
    player: playerRecord(player, now),
    team: clubRecord(player, now),
    availability_status: playerStatus(player, now),
    scores_5: scores(5),
    scores_15: scores(15),
    scores_40: scores(40),
    floorPrice: Object.fromEntries(floors),
    bmp_limited,
    bmp_rare,
    bmp_sr,
    bmp_u,
    nextGameLite: nextGameLite(player, now),
    has_price_alerts: hasPriceAlerts(call, player.id),
    favorite: isFavorite(call, player.id),
  };
};
