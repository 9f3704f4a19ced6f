import { CardSeasonTypes } from '@/constants/cards';
import type { PriceAlertPlayerRecord, PriceAlertRecord, PriceAlertsResponse } from '@/records/priceAlerts';
import type { PriceAlert } from '../saved/priceAlerts';
import { getPlayingStatus } from '../world/averages';
import { EXCHANGE_RATES } from '../world/exchangeRates';
import { clubIdAt, findPlayer } from '../world/players';
import { getFloorPrice, getPriceGroups, getValuation, type PriceGroup } from '../world/prices';
import { findTeam } from '../world/teams';
import type { Player } from '../world/types';
import { toIsoTime } from './date';
import { toPlayerLite, playerStatus } from './player';
import { toCurrencyValues } from './price';
import { teamLogo } from './team';

export const playerOf = ({ playerIds }: PriceAlert) => findPlayer(playerIds[0]);

const { Classic, InSeason } = CardSeasonTypes;
/**
 * Returns the price group that an alert watches, or `undefined` for scarcities without prices, such as custom series.
 */
const findPriceGroup = (alert: PriceAlert, season?: CardSeasonTypes) =>
  getPriceGroups(playerOf(alert), season).find(({ scarcity }) => scarcity === alert.scarcity);
export const getAlertFloorPrice = (alert: PriceAlert, now: number) => {
  const priceGroup = findPriceGroup(alert);
  return priceGroup ? getFloorPrice(priceGroup, now) : -1;
};
export const getAlertValuation = (alert: PriceAlert, now: number) => {
  const priceGroup = findPriceGroup(alert);
  return priceGroup ? getValuation(priceGroup, now).eth : -1;
};

/**
 * Returns the price in ETH below which an alert is sent. This is the lowest price of its conditions. It is 0 or -1 if
 * there are no conditions or a market price is missing.
 */
export const getAlertPrice = (alert: PriceAlert, now: number) => {
  const season =
    alert.seasons.length === 1 ? [Classic, InSeason].find((option) => option === alert.seasons[0]) : undefined;
  const priceGroup = findPriceGroup(alert, season);
  const prices = Object.values(alert.priceFilters).map((condition) => {
    if (condition.priceType === 'custom') return condition.price / EXCHANGE_RATES[condition.currency];
    if (!priceGroup) return -1;
    const marketPrice =
      condition.priceType === 'floor' ? getFloorPrice(priceGroup, now) : getValuation(priceGroup, now).eth;
    return marketPrice > 0 ? marketPrice * (1 - condition.pricePct / 100) : marketPrice;
  });
  return prices.length ? Math.min(...prices) : -1;
};

const toPriceAlertRecord = (alert: PriceAlert, now: number): PriceAlertRecord => {
  const { id, updated, sent, ...settings } = alert;
  return {
    alertConfigId: id,
    ...settings,
    computedPrice: toCurrencyValues(getAlertPrice(alert, now)),
    lastSent: sent ? toIsoTime(sent) : '',
    lastUpdated: toIsoTime(updated),
  };
};

const toAlertPlayer = (player: Player, now: number): PriceAlertPlayerRecord => {
  const club = clubIdAt(player, now);
  const team = club ? findTeam(club) : undefined;
  return {
    ...toPlayerLite(player, now),
    playingStatus: getPlayingStatus(player, now),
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

/**
 * Returns alerts with the players and prices that the app shows next to them. The players and prices are keyed by
 * player id.
 */
export const toPriceAlertsResponse = (alerts: PriceAlert[], now: number): PriceAlertsResponse => {
  const players = alerts.flatMap(({ playerIds }) => playerIds.map(findPlayer));
  const mapByPlayerId = <Value>(getValue: (player: Player) => Value) =>
    Object.fromEntries(players.map((player) => [player.id, getValue(player)]));
  const toPricesByScarcity = (getPrice: (priceGroup: PriceGroup) => number) => (player: Player) =>
    Object.fromEntries(
      getPriceGroups(player).flatMap((priceGroup) =>
        getPrice(priceGroup) > 0 ? [[priceGroup.scarcity, toCurrencyValues(getPrice(priceGroup))]] : [],
      ),
    );
  return {
    alertConfigs: alerts.map((alert) => toPriceAlertRecord(alert, now)),
    floorPrices: mapByPlayerId(toPricesByScarcity((priceGroup) => getFloorPrice(priceGroup, now))),
    latestValuations: mapByPlayerId(toPricesByScarcity((priceGroup) => getValuation(priceGroup, now).eth)),
    players: mapByPlayerId((player) => toAlertPlayer(player, now)),
  };
};
