import { CardSpecialAttributes } from '@/constants/cards';
import { DurationsBeforeEnd, PriceAlertTypes, PurchaseOptions } from '@/constants/market';
import { PriceAlertTypesLocal } from '@/constants/priceAlerts';
import { TradableUppercaseScarcities } from '@/constants/scarcities';
import { Sports } from '@/constants/sports';
import { applySortOrder } from '../core/applySortOrder';
import { serve, type HandlerContext } from '../core/route';
import {
  deleteAllPriceAlerts,
  deletePriceAlert,
  deletePlayerPriceAlerts,
  listPriceAlerts,
  getPlayerPriceAlerts,
  restorePriceAlerts,
  savePriceAlert,
  type PriceAlert,
  type PriceAlertSettings,
} from '../saved/priceAlerts';
import { toIsoTime } from '../views/date';
import {
  getAlertPrice,
  getAlertFloorPrice,
  playerOf,
  toPriceAlertsResponse,
  getAlertValuation,
} from '../views/priceAlert';
import { matchesPlayerFilters, matchesFilter } from '../world/filters';
import { findPlayer } from '../world/players';

/** Returns the values that are part of the enum. */
const filterEnumValues = <Value extends string>(values: string[], enumValues: Record<string, Value>) =>
  Object.values(enumValues).filter((value) => values.includes(value));

const readPriceAlertSettings = ({ body }: HandlerContext): PriceAlertSettings => {
  body.ignore('sendMobile', 'sendWeb');
  return {
    playerIds: body.list('playerIds').map((id) => findPlayer(id).id),
    listingType: body.choice('listingType', PriceAlertTypes) ?? PriceAlertTypes.Offer,
    priceFilters: body.record('priceFilters').all as PriceAlertSettings['priceFilters'],
    durationsBeforeEnd: filterEnumValues(body.list('durationsBeforeEnd'), DurationsBeforeEnd),
    editions: filterEnumValues(body.list('editions'), CardSpecialAttributes),
    seasons: body.list('seasons'),
    scarcity: body.choice('scarcity', TradableUppercaseScarcities) ?? TradableUppercaseScarcities.Limited,
    acceptedCurrency: body.choice('acceptedCurrency', PurchaseOptions) ?? PurchaseOptions.All,
  };
};

/** Whether an alert's values include a requested one. An alert without values applies to all. */
const matchesAlertValues = (alertValues: readonly string[], requestedValues: string[]) =>
  !alertValues.length || matchesFilter(requestedValues, (value) => alertValues.includes(value));

const findPriceAlerts = (context: HandlerContext) => {
  const { now, query } = context;
  const type = query.choice('type', PriceAlertTypesLocal) ?? PriceAlertTypesLocal.All;
  const sport = query.choice('sport', Sports);
  const [editions, seasons] = [query.list('editions'), query.list('season')];
  const playerFilters = {
    positions: query.list('position'),
    teams: query.list('teamId'),
    competitions: query.list('competitionEligible'),
    playingStatuses: query.list('playingStatus'),
  };
  const alerts = listPriceAlerts(context).filter(
    (alert) =>
      (type === PriceAlertTypesLocal.All || type === alert.listingType) &&
      playerOf(alert).sport === sport &&
      matchesAlertValues(alert.editions, editions) &&
      matchesAlertValues(alert.seasons, seasons) &&
      matchesPlayerFilters(playerOf(alert), playerFilters, now),
  );
  const values = {
    last_trigger: ({ sent }: PriceAlert) => sent,
    updated_at: ({ updated }: PriceAlert) => updated,
    alert_price: (alert: PriceAlert) => getAlertPrice(alert, now),
    floor_price: (alert: PriceAlert) => getAlertFloorPrice(alert, now),
    last_avg: (alert: PriceAlert) => getAlertValuation(alert, now),
  };
  return applySortOrder(alerts, query.text('sort'), values, ({ id }) => id);
};

export default [
  serve('GET', 'GET_PRICE_ALERTS_ENDPOINT', '', (context) => {
    const player = context.query.text('playerId');
    const alerts = player ? getPlayerPriceAlerts(context, player) : findPriceAlerts(context);
    return toPriceAlertsResponse(alerts, context.now);
  }),
  serve(
    'POST',
    'POST_CREATE_PRICE_ALERT_ENDPOINT',
    '',
    (context) => void savePriceAlert(context, readPriceAlertSettings(context)),
  ),
  serve('PUT', 'PRICE_ALERT_ENDPOINT', '', (context) => ({
    LastUpdated: toIsoTime(
      savePriceAlert(context, readPriceAlertSettings(context), context.params.alertConfigId).updated,
    ),
  })),
  serve(
    'DELETE',
    'PRICE_ALERT_ENDPOINT',
    '',
    (context) => void deletePriceAlert(context, context.params.alertConfigId),
  ),
  serve('DELETE', 'DELETE_PLAYER_PRICE_ALERTS_ENDPOINT', '', (context) =>
    deletePlayerPriceAlerts(context, findPlayer(context.params.playerId).id),
  ),
  serve('DELETE', 'DELETE_ALL_PRICE_ALERTS_ENDPOINT', '', (context) => ({ undoId: deleteAllPriceAlerts(context) })),
  serve('PUT', 'PUT_CANCEL_DELETE_ALL_PRICE_ALERTS_ENDPOINT', '', (context) =>
    restorePriceAlerts(context, context.query.text('id')),
  ),
];
