import { BasicError } from '@/constants/apiErrors';
import type { CardSpecialAttributes } from '@/constants/cards';
import { Currencies } from '@/constants/currencies';
import { DurationsBeforeEnd, PriceAlertTypes, PurchaseOptions } from '@/constants/market';
import { TradableUppercaseScarcities } from '@/constants/scarcities';
import { ONE_DAY_AS_MS, ONE_HOUR_AS_MS } from '@/constants/time';
import type { PriceConditions } from '@/records/priceAlerts';
import { zeroPad } from '../core/numbers';
import { refuse } from '../core/refusal';
import type { RequestContext } from '../core/route';
import { MAIN_ACCOUNT_SLUG } from '../world/managers';

/** The conditions under which a manager wants to be notified. */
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
  /** Timestamp of the last notification. */
  sent?: number;
}

interface AccountAlerts {
  byId: Map<string, PriceAlert>;
  /** Number of ids created so far, including those of deleted alerts. */
  count: number;
  /** The alerts that the last "delete all" request removed, and the id that restores them. */
  deleted?: { undoId: string; alerts: PriceAlert[] };
}

const { Limited, Rare, SuperRare } = TradableUppercaseScarcities;
const atFixedPrice = (price: number, currency: Currencies = Currencies.eth): PriceConditions => ({
  custom: { priceType: 'custom', currency, price },
});
const belowFloor = (pricePct: number): PriceConditions => ({ floor: { priceType: 'floor', pricePct } });
const belowValuation = (pricePct: number): PriceConditions => ({ last_avg: { priceType: 'last_avg', pricePct } });

type First = Partial<PriceAlertSettings> & { playerIds: string[]; daysAgo: number; sentHoursAgo?: number };
const INITIAL_PRICE_ALERTS: Record<string, First[]> = {
  [MAIN_ACCOUNT_SLUG]: [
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

const toAlertId = (number: number) => `a${zeroPad(number)}`;

const getAccountAlerts = ({ account, now, saved }: RequestContext) =>
  saved('priceAlerts', (): AccountAlerts => {
    const initialAlerts = INITIAL_PRICE_ALERTS[account.managerSlug ?? ''] ?? [];
    const alerts = initialAlerts.map(({ daysAgo, sentHoursAgo, ...settings }, i): PriceAlert => {
      return {
        id: toAlertId(i + 1),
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

export const listPriceAlerts = (context: RequestContext) => [...getAccountAlerts(context).byId.values()];

/** Returns the alerts for a player. An alert for several players only counts for the first of them. */
export const getPlayerPriceAlerts = (context: RequestContext, playerId: string) =>
  listPriceAlerts(context).filter(({ playerIds }) => playerIds[0] === playerId);
export const hasPriceAlerts = (context: RequestContext, playerId: string) =>
  getPlayerPriceAlerts(context, playerId).length > 0;

const findPriceAlert = (context: RequestContext, id = '') =>
  getAccountAlerts(context).byId.get(id) ?? refuse(BasicError.NotFound, `There is no price alert "${id}"`);

/** Updates the alert with the given id, or creates an alert if there is no id. */
export const savePriceAlert = (context: RequestContext, settings: PriceAlertSettings, id?: string): PriceAlert => {
  const alerts = getAccountAlerts(context);
  const previous = id === undefined ? { id: toAlertId(++alerts.count) } : findPriceAlert(context, id);
  const alert = { ...previous, ...settings, updated: context.now };
  alerts.byId.set(alert.id, alert);
  return alert;
};

export const deletePriceAlert = (context: RequestContext, id = '') =>
  getAccountAlerts(context).byId.delete(findPriceAlert(context, id).id);

export const deletePlayerPriceAlerts = (context: RequestContext, playerId: string) => {
  for (const { id } of getPlayerPriceAlerts(context, playerId)) deletePriceAlert(context, id);
};

export const deleteAllPriceAlerts = (context: RequestContext) => {
  const alerts = getAccountAlerts(context);
  const undoId = `u${zeroPad(++alerts.count)}`;
  alerts.deleted = { undoId, alerts: listPriceAlerts(context) };
  alerts.byId.clear();
  return undoId;
};

export const restorePriceAlerts = (context: RequestContext, undoId: string) => {
  const { deleted, byId } = getAccountAlerts(context);
  if (deleted?.undoId !== undoId)
    return refuse(BasicError.NotFound, `There are no deleted price alerts to restore for "${undoId}"`);
  for (const alert of deleted.alerts) byId.set(alert.id, alert);
};
