import { CardSeasonTypes } from '@/constants/cards';
import type { PlayerOfAlertsRecord, PriceAlertRecord, PriceAlertsAnswer } from '@/records/priceAlerts';
import type { PriceAlert } from '../saved/priceAlerts';
import { playingStatusOf } from '../world/averages';
import { findPlayer, clubAt } from '../world/players';
import { floorOf, valuationOf, type Lot, lotsOf } from '../world/prices';
import { RATES } from '../world/rates';
import { findTeam } from '../world/teams';
import type { Player } from '../world/types';
import { isoTime } from './date';
import { playerLite, playerStatus } from './player';
import { amounts } from './price';
import { teamLogo } from './team';

export const playerOf = ({ playerIds }: PriceAlert) => findPlayer(playerIds[0]);

const { Classic, InSeason } = CardSeasonTypes;
/** No price for a scarcity that has none, such as a custom series. */
const lotOf = (alert: PriceAlert, season?: CardSeasonTypes) =>
  lotsOf(playerOf(alert), season).find(({ scarcity }) => scarcity === alert.scarcity);
export const floorOfAlert = (alert: PriceAlert, now: number) => {
  const lot = lotOf(alert);
  return lot ? floorOf(lot, now) : -1;
};
export const valuationOfAlert = (alert: PriceAlert, now: number) => {
  const lot = lotOf(alert);
  return lot ? valuationOf(lot, now).eth : -1;
};

/** What a price has to stay under, in ETH: the lowest of its conditions; -1 without any. */
export const alertPriceOf = (alert: PriceAlert, now: number) => {
  const season = alert.seasons.length === 1 ? [Classic, InSeason].find((one) => one === alert.seasons[0]) : undefined;
  const lot = lotOf(alert, season);
  const prices = Object.values(alert.priceFilters).map((condition) => {
    if (condition.priceType === 'custom') return condition.price / RATES[condition.currency];
    if (!lot) return -1;
    const market = condition.priceType === 'floor' ? floorOf(lot, now) : valuationOf(lot, now).eth;
    return market > 0 ? market * (1 - condition.pricePct / 100) : market;
  });
  return prices.length ? Math.min(...prices) : -1;
};

const priceAlertRecord = (alert: PriceAlert, now: number): PriceAlertRecord => {
  const { id, updated, sent, ...settings } = alert;
  return {
    alertConfigId: id,
    ...settings,
    computedPrice: amounts(alertPriceOf(alert, now)),
    lastSent: sent ? isoTime(sent) : '',
    lastUpdated: isoTime(updated),
  };
};

const watchedPlayer = (player: Player, now: number): PlayerOfAlertsRecord => {
  const club = clubAt(player, now);
  const team = club ? findTeam(club) : undefined;
  return {
    ...playerLite(player, now),
    playingStatus: playingStatusOf(player, now),
    status: playerStatus(player, now),
    team: team && {
      teamId: team.id,
      displayName: team.shortName,
      shortName: team.shortName,
      pictureUrl: teamLogo(team),
      league: team.league,
      international: team.isNational,
    },
  };
};

/** Alerts, and by player id what the app shows beside them. */
export const priceAlertsAnswer = (alerts: PriceAlert[], now: number): PriceAlertsAnswer => {
  const players = alerts.flatMap(({ playerIds }) => playerIds.map(findPlayer));
  const byPlayer = <Value>(make: (player: Player) => Value) =>
    Object.fromEntries(players.map((player) => [player.id, make(player)]));
  const byScarcity = (priceOf: (lot: Lot) => number) => (player: Player) =>
    Object.fromEntries(
      lotsOf(player).flatMap((lot) => (priceOf(lot) > 0 ? [[lot.scarcity, amounts(priceOf(lot))]] : [])),
    );
  return {
    alertConfigs: alerts.map((alert) => priceAlertRecord(alert, now)),
    floorPrices: byPlayer(byScarcity((lot) => floorOf(lot, now))),
    latestValuations: byPlayer(byScarcity((lot) => valuationOf(lot, now).eth)),
    players: byPlayer((player) => watchedPlayer(player, now)),
  };
};
