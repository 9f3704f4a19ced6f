import type { PlayerHasPriceAlertsRecord, PlayerRecord } from '@/records/players';
import type { FavoritePlayerRecord } from '@/records/watchlists';

// Answers list players in rows, each with flags of what the signed-in manager has for him. Rows can be missing.

type Rows<Row> = readonly Row[] | null | undefined;
type Flagged<Flag extends string> = Rows<{ player?: Pick<PlayerRecord, 'PlayerId'> } & { [name in Flag]?: boolean }>;

export const playersIn = (rows: Rows<{ player?: PlayerRecord }>) => rows?.map(({ player }) => player);

/** `flag` is what the list calls the manager's price alerts on a player. */
export const alertsIn = <Flag extends string = 'has_price_alerts'>(
  rows: Flagged<NoInfer<Flag>>,
  flag: Flag = 'has_price_alerts' as Flag,
) =>
  rows?.map((row): PlayerHasPriceAlertsRecord | undefined =>
    row.player ? { playerId: row.player.PlayerId, hasPriceAlerts: row[flag] } : undefined,
  );

/** `flag` is what the list calls a player in one of the manager's watchlists. */
export const favouritesIn = <Flag extends string = 'favorite'>(
  rows: Flagged<NoInfer<Flag>>,
  flag: Flag = 'favorite' as Flag,
) =>
  rows?.map((row): FavoritePlayerRecord | undefined =>
    row.player ? { id: row.player.PlayerId, isFavorite: row[flag] } : undefined,
  );

/** The rows of an answer that has them in groups, such as by position or by game. */
export const rowsOf = <Row>(groups: Record<string, Rows<Row>> | null | undefined) =>
  Object.values(groups ?? {}).flatMap((rows) => rows ?? []);
