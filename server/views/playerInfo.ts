import { FootballFullPosition } from '@/constants/positions';
import type { PlayerAverages, PlayerInfoRecord } from '@/records/players';
import { remembered } from '../core/memory';
import { sumOf } from '../core/numbers';
import type { Asker } from '../core/route';
import { hasPriceAlerts } from '../saved/priceAlerts';
import { isFavorite } from '../saved/watchlists';
import { averagesOf, gamesOrMinutes, recentAverages } from '../world/averages';
import { supplyOf } from '../world/cards';
import { currentGameweek, type Sport } from '../world/gameweeks';
import { findLeague } from '../world/leagues';
import { clubAt, playersOf, under23End } from '../world/players';
import { lotsOf } from '../world/prices';
import { findTeam } from '../world/teams';
import type { Player } from '../world/types';
import { isoDay } from './date';
import { playerRecord, playerStatus } from './player';
import { priceSplit } from './price';
import { teamRecord } from './team';

const CODES: Record<string, string> = {
  [FootballFullPosition.gk]: 'GK',
  [FootballFullPosition.centreDef]: 'CB',
  [FootballFullPosition.leftDef]: 'LB',
  [FootballFullPosition.rightDef]: 'RB',
  [FootballFullPosition.centreDefMid]: 'CDM',
  [FootballFullPosition.centreMid]: 'CM',
  [FootballFullPosition.centreAttMid]: 'CAM',
  [FootballFullPosition.leftMid]: 'LM',
  [FootballFullPosition.rightMid]: 'RM',
  [FootballFullPosition.centreFwd]: 'CF',
  [FootballFullPosition.leftFwd]: 'LF',
  [FootballFullPosition.rightFwd]: 'RF',
};
const CARD_COUNTS: Record<string, string> = {
  Goalkeeper: 'gk_cards',
  Defender: 'def_cards',
  Midfielder: 'mid_cards',
  Forward: 'fw_cards',
};

/** All players of a sport, the best average of the last 15 games first. */
const ranking = remembered(
  3,
  (sport: Sport, now: number) =>
    playersOf(sport)
      .map((player) => ({ player, average: averagesOf(player, 15, now).total }))
      .sort((a, b) => b.average - a.average)
      .map(({ player }) => player),
  (sport, now) => `${sport} ${currentGameweek(sport, now).number}`,
);

export const averagesRecord = (player: Player, now: number): PlayerAverages => {
  const { five, fifteen, forty } = recentAverages(player, now);
  return {
    avg_5: five.total,
    avg_15: fifteen.total,
    avg_40: forty.total,
    gms_5: gamesOrMinutes(player, five),
    gms_15: gamesOrMinutes(player, fifteen),
    gms_40: gamesOrMinutes(player, forty),
  };
};

/** All that is known of a player. */
export const playerInfo = (player: Player, call: Asker): PlayerInfoRecord => {
  const { now } = call;
  const club = clubAt(player, now);
  const team = club ? findTeam(club) : undefined;
  const ranked = ranking(player.sport, now);
  const cards = sumOf(lotsOf(player), (lot) => supplyOf(lot, now));
  const counts = Object.entries(CARD_COUNTS).map(([position, name]) => [
    name,
    position === player.position ? cards : 0,
  ]);
  const eligibleUntil = under23End(player);
  return {
    player: playerRecord(player, now),
    team: team && teamRecord(team),
    leagueCountry: team && findLeague(team.league).country,
    availabilityStatus: playerStatus(player, now),
    averages: averagesRecord(player, now),
    prices: { split: priceSplit(player, now) },
    position: Object.fromEntries(counts),
    positionShortNames: player.places.map((place) => CODES[place] ?? place),
    contract_end: club ? isoDay(player.contractEnd) : null,
    u23_eligibility_end: eligibleUntil > now ? isoDay(eligibleUntil) : null,
    overall_ranking: ranked.indexOf(player) + 1,
    position_ranking: ranked.filter(({ position }) => position === player.position).indexOf(player) + 1,
    has_player_alerts: hasPriceAlerts(call, player.id),
    is_favorite: isFavorite(call, player.id),
  };
};
