import { FootballFullPosition } from '@/constants/positions';
import type { PlayerAverages, PlayerInfoRecord } from '@/records/players';
import { memoize } from '../core/memory';
import { sumBy } from '../core/numbers';
import type { RequestContext } from '../core/route';
import { hasPriceAlerts } from '../saved/priceAlerts';
import { isFavorite } from '../saved/watchlists';
import { averagesOf, getGamesOrMinutes, getRecentAverages } from '../world/averages';
import { countReleasedCards } from '../world/cards';
import { getCurrentGameweek, type Sport } from '../world/gameweeks';
import { findLeague } from '../world/leagues';
import { clubIdAt, playersOf, getUnder23EndDate } from '../world/players';
import { getPriceGroups } from '../world/prices';
import { findTeam } from '../world/teams';
import type { Player } from '../world/types';
import { toIsoDate } from './date';
import { toPlayerRecord, playerStatus } from './player';
import { toPricesByScarcityAndSeason } from './price';
import { toTeamRecord } from './team';

const POSITION_CODES: Record<string, string> = {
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
const CARD_COUNT_FIELDS: Record<string, string> = {
  Goalkeeper: 'gk_cards',
  Defender: 'def_cards',
  Midfielder: 'mid_cards',
  Forward: 'fw_cards',
};

/** Returns a sport's players, sorted by their average over the last 15 games, highest first. */
const rankPlayers = memoize(
  3,
  (sport: Sport, now: number) =>
    playersOf(sport)
      .map((player) => ({ player, average: averagesOf(player, 15, now).total }))
      .sort((a, b) => b.average - a.average)
      .map(({ player }) => player),
  (sport, now) => `${sport} ${getCurrentGameweek(sport, now).number}`,
);

export const toPlayerAverages = (player: Player, now: number): PlayerAverages => {
  const { five, fifteen, forty } = getRecentAverages(player, now);
  return {
    avg_5: five.total,
    avg_15: fifteen.total,
    avg_40: forty.total,
    gms_5: getGamesOrMinutes(player, five),
    gms_15: getGamesOrMinutes(player, fifteen),
    gms_40: getGamesOrMinutes(player, forty),
  };
};

export const playerInfo = (player: Player, context: RequestContext): PlayerInfoRecord => {
  const { now } = context;
  const club = clubIdAt(player, now);
  const team = club ? findTeam(club) : undefined;
  const rankedPlayers = rankPlayers(player.sport, now);
  const cardCount = sumBy(getPriceGroups(player), (priceGroup) => countReleasedCards(priceGroup, now));
  const cardCountFields = Object.entries(CARD_COUNT_FIELDS).map(([position, name]) => [
    name,
    position === player.position ? cardCount : 0,
  ]);
  const eligibleUntil = getUnder23EndDate(player);
  return {
    player: toPlayerRecord(player, now),
    team: team && toTeamRecord(team),
    leagueCountry: team && findLeague(team.league).country,
    availabilityStatus: playerStatus(player, now),
    averages: toPlayerAverages(player, now),
    prices: { split: toPricesByScarcityAndSeason(player, now) },
    position: Object.fromEntries(cardCountFields),
    positionShortNames: player.places.map((place) => POSITION_CODES[place] ?? place),
    contract_end: club ? toIsoDate(player.contractEnd) : null,
    u23_eligibility_end: eligibleUntil > now ? toIsoDate(eligibleUntil) : null,
    overall_ranking: rankedPlayers.indexOf(player) + 1,
    position_ranking: rankedPlayers.filter(({ position }) => position === player.position).indexOf(player) + 1,
    has_player_alerts: hasPriceAlerts(context, player.id),
    is_favorite: isFavorite(context, player.id),
  };
};
