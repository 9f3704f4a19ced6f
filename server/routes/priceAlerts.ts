import { CardSpecialAttributes } from '@/constants/cards';
import { DurationsBeforeEnd, PriceAlertTypes, PurchaseOptions } from '@/constants/market';
import { PriceAlertTypesLocal } from '@/constants/priceAlerts';
import { TradableUppercaseScarcities } from '@/constants/scarcities';
import { Sports } from '@/constants/sports';
import { serve, type Call } from '../core/route';
import { sorted } from '../core/sorted';
import {
  deleteAllPriceAlerts,
  deletePriceAlert,
  deletePriceAlertsOn,
  listPriceAlerts,
  priceAlertsOn,
  restorePriceAlerts,
  savePriceAlert,
  type PriceAlert,
  type PriceAlertSettings,
} from '../saved/priceAlerts';
import { isoTime } from '../views/date';
import { alertPriceOf, floorOfAlert, playerOf, priceAlertsAnswer, valuationOfAlert } from '../views/priceAlert';
import { fitsFilters, isAsked } from '../world/filters';
import { findPlayer } from '../world/players';

/** Of a list of values, those that an enumeration knows. */
const known = <Value extends string>(values: string[], all: Record<string, Value>) =>
  Object.values(all).filter((value) => values.includes(value));

const settingsOf = ({ body }: Call): PriceAlertSettings => {
  body.ignore('sendMobile', 'sendWeb');
  return {
    playerIds: body.list('playerIds').map((id) => findPlayer(id).id),
    listingType: body.choice('listingType', PriceAlertTypes) ?? PriceAlertTypes.Offer,
    priceFilters: body.record('priceFilters').all as PriceAlertSettings['priceFilters'],
    durationsBeforeEnd: known(body.list('durationsBeforeEnd'), DurationsBeforeEnd),
    editions: known(body.list('editions'), CardSpecialAttributes),
    seasons: body.list('seasons'),
    scarcity: body.choice('scarcity', TradableUppercaseScarcities) ?? TradableUppercaseScarcities.Limited,
    acceptedCurrency: body.choice('acceptedCurrency', PurchaseOptions) ?? PurchaseOptions.All,
  };
};

/** An alert that is limited to nothing fits whatever is asked for. */
const fits = (own: readonly string[], asked: string[]) => !own.length || isAsked(asked, (one) => own.includes(one));

const list = (call: Call) => {
  const { now, query } = call;
  const type = query.choice('type', PriceAlertTypesLocal) ?? PriceAlertTypesLocal.All;
  const sport = query.choice('sport', Sports);
  const [editions, seasons] = [query.list('editions'), query.list('season')];
  const players = {
    positions: query.list('position'),
    teams: query.list('teamId'),
    competitions: query.list('competitionEligible'),
    playingStatuses: query.list('playingStatus'),
  };
  const alerts = listPriceAlerts(call).filter(
    (alert) =>
      (type === PriceAlertTypesLocal.All || type === alert.listingType) &&
      playerOf(alert).sport === sport &&
      fits(alert.editions, editions) &&
      fits(alert.seasons, seasons) &&
      fitsFilters(playerOf(alert), players, now),
  );
  const values = {
    last_trigger: ({ sent }: PriceAlert) => sent,
    updated_at: ({ updated }: PriceAlert) => updated,
    alert_price: (alert: PriceAlert) => alertPriceOf(alert, now),
    floor_price: (alert: PriceAlert) => floorOfAlert(alert, now),
    last_avg: (alert: PriceAlert) => valuationOfAlert(alert, now),
  };
  return sorted(alerts, query.text('sort'), values, ({ id }) => id);
};

export default [
  serve('GET', 'GET_PRICE_ALERTS_ENDPOINT', '', (call) => {
    const player = call.query.text('playerId');
    const alerts = player ? priceAlertsOn(call, player) : list(call);
    return priceAlertsAnswer(alerts, call.now);
  }),
  serve('POST', 'POST_CREATE_PRICE_ALERT_ENDPOINT', '', (call) => void savePriceAlert(call, settingsOf(call))),
  serve('PUT', 'PRICE_ALERT_ENDPOINT', '', (call) => ({
    LastUpdated: isoTime(savePriceAlert(call, settingsOf(call), call.params.alertConfigId).updated),
  })),
  serve('DELETE', 'PRICE_ALERT_ENDPOINT', '', (call) => void deletePriceAlert(call, call.params.alertConfigId)),
  serve('DELETE', 'DELETE_PLAYER_PRICE_ALERTS_ENDPOINT', '', (call) =>
    deletePriceAlertsOn(call, findPlayer(call.params.playerId).id),
  ),
  serve('DELETE', 'DELETE_ALL_PRICE_ALERTS_ENDPOINT', '', (call) => ({ undoId: deleteAllPriceAlerts(call) })),
  serve('PUT', 'PUT_CANCEL_DELETE_ALL_PRICE_ALERTS_ENDPOINT', '', (call) =>
    restorePriceAlerts(call, call.query.text('id')),
  ),
];
