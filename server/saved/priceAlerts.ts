import { BasicError } from '@/constants/apiErrors';
import type { CardSpecialAttributes } from '@/constants/cards';
import { Currencies } from '@/constants/currencies';
import { DurationsBeforeEnd, PriceAlertTypes, PurchaseOptions } from '@/constants/market';
import { TradableUppercaseScarcities } from '@/constants/scarcities';
import { ONE_DAY_AS_MS, ONE_HOUR_AS_MS } from '@/constants/time';
import type { PriceConditions } from '@/records/priceAlerts';
import { padded } from '../core/numbers';
import { refuse } from '../core/refusal';
import type { Asker } from '../core/route';
import { MAIN } from '../world/managers';

/** What a manager wants to be told of. */
export interface PriceAlertSettings {
  playerIds: string[];
  listingType: PriceAlertTypes;
  priceFilters: PriceConditions;
  durationsBeforeEnd: DurationsBeforeEnd[];
  editions: CardSpecialAttributes[];
  seasons: string[];
  scarcity: TradableUppercaseScarcities;
  acceptedCurrency: PurchaseOptions;
}
export interface PriceAlert extends PriceAlertSettings {
  id: string;
  updated: number;
  /** When it fired last. */
  sent?: number;
}

interface AccountAlerts {
  byId: Map<string, PriceAlert>;
  count: number;
  /** Those of the last deletion of all, under the id that takes it back. */
  deleted?: { undoId: string; alerts: PriceAlert[] };
}

const { Limited, Rare, SuperRare } = TradableUppercaseScarcities;
const atFixedPrice = (price: number, currency: Currencies = Currencies.eth): PriceConditions => ({
  custom: { priceType: 'custom', currency, price },
});
const belowFloor = (pricePct: number): PriceConditions => ({ floor: { priceType: 'floor', pricePct } });
const belowValuation = (pricePct: number): PriceConditions => ({ last_avg: { priceType: 'last_avg', pricePct } });

type First = Partial<PriceAlertSettings> & { playerIds: string[]; daysAgo: number; sentHoursAgo?: number };
const FIRST_ALERTS: Record<string, First[]> = {
  [MAIN]: [
    { playerIds: ['p00005'], priceFilters: belowFloor(0), daysAgo: 9, sentHoursAgo: 3 },
    {
      playerIds: ['p00005'],
      listingType: PriceAlertTypes.Auction,
      priceFilters: belowFloor(15),
      durationsBeforeEnd: [DurationsBeforeEnd['15m'], DurationsBeforeEnd.WhenListed],
      editions: ['serial_1', 'jersey_mint'],
      seasons: ['IN_SEASON', '2025'],
      scarcity: Rare,
      daysAgo: 2,
    },
    { playerIds: ['p00017'], priceFilters: atFixedPrice(0.02), daysAgo: 30, sentHoursAgo: 50 },
    {
      playerIds: ['p00045'],
      priceFilters: { ...atFixedPrice(120, Currencies.eur), ...belowValuation(10) },
      scarcity: SuperRare,
      acceptedCurrency: PurchaseOptions.Fiat,
      daysAgo: 1,
    },
    {
      playerIds: ['p00070'],
      listingType: PriceAlertTypes.Auction,
      durationsBeforeEnd: [DurationsBeforeEnd['5m']],
      daysAgo: 60,
      sentHoursAgo: 400,
    },
    { playerIds: ['p00031', 'p00032'], priceFilters: belowFloor(0), daysAgo: 4 },
  ],
  'noah-tressigny': [{ playerIds: ['p00017'], priceFilters: belowValuation(5), scarcity: Rare, daysAgo: 3 }],
};

const idOf = (number: number) => `a${padded(number)}`;

const alertsOf = ({ account, now, saved }: Asker) =>
  saved('priceAlerts', (): AccountAlerts => {
    const first = FIRST_ALERTS[account.managerSlug ?? ''] ?? [];
    const alerts = first.map(({ daysAgo, sentHoursAgo, ...settings }, i): PriceAlert => {
      return {
        id: idOf(i + 1),
        listingType: PriceAlertTypes.Offer,
        priceFilters: {},
        durationsBeforeEnd: [],
        editions: [],
        seasons: [],
        scarcity: Limited,
        acceptedCurrency: PurchaseOptions.All,
        ...settings,
        updated: now - daysAgo * ONE_DAY_AS_MS,
        sent: sentHoursAgo && now - sentHoursAgo * ONE_HOUR_AS_MS,
      };
    });
    return { byId: new Map(alerts.map((alert) => [alert.id, alert])), count: alerts.length };
  });

export const listPriceAlerts = (call: Asker) => [...alertsOf(call).byId.values()];

/** One that watches several players is the first one's. */
export const priceAlertsOn = (call: Asker, playerId: string) =>
  listPriceAlerts(call).filter(({ playerIds }) => playerIds[0] === playerId);
export const hasPriceAlerts = (call: Asker, playerId: string) => priceAlertsOn(call, playerId).length > 0;

const findPriceAlert = (call: Asker, id = '') =>
  alertsOf(call).byId.get(id) ?? refuse(BasicError.NotFound, `There is no price alert "${id}"`);

/** Changes the alert of that id, or makes one. */
export const savePriceAlert = (call: Asker, settings: PriceAlertSettings, id?: string): PriceAlert => {
  const alerts = alertsOf(call);
  const before = id === undefined ? { id: idOf(++alerts.count) } : findPriceAlert(call, id);
  const alert = { ...before, ...settings, updated: call.now };
  alerts.byId.set(alert.id, alert);
  return alert;
};

export const deletePriceAlert = (call: Asker, id = '') => alertsOf(call).byId.delete(findPriceAlert(call, id).id);

export const deletePriceAlertsOn = (call: Asker, playerId: string) => {
  for (const { id } of priceAlertsOn(call, playerId)) deletePriceAlert(call, id);
};

export const deleteAllPriceAlerts = (call: Asker) => {
  const alerts = alertsOf(call);
  const undoId = `u${padded(++alerts.count)}`;
  alerts.deleted = { undoId, alerts: listPriceAlerts(call) };
  alerts.byId.clear();
  return undoId;
};

export const restorePriceAlerts = (call: Asker, undoId: string) => {
  const { deleted, byId } = alertsOf(call);
  if (deleted?.undoId !== undoId) return refuse(BasicError.NotFound, `Nothing was deleted as "${undoId}"`);
  for (const alert of deleted.alerts) byId.set(alert.id, alert);
};
