import type { PlayerHasPriceAlertsRecord, PlayerRecord } from '@/records/players';
import type { FavoritePlayerRecord } from '@/records/watchlists';

// Responses list players in rows. A row can also say whether the user has price alerts for the player or has added the
// player to a watchlist. The list of rows can be missing.

type Rows<Row> = readonly Row[] | null | undefined;
type RowsWithFlag<Flag extends string> = Rows<
  { player?: Pick<PlayerRecord, 'PlayerId'> } & { [name in Flag]?: boolean }
>;

export const extractPlayers = (rows: Rows<{ player?: PlayerRecord }>) => rows?.map(({ player }) => player);

/** Returns for each player whether the user has price alerts. `flag` is the name of the field that contains this. */
export const extractPriceAlertFlags = <Flag extends string = 'has_price_alerts'>(
  rows: RowsWithFlag<NoInfer<Flag>>,
  flag: Flag = 'has_price_alerts' as Flag,
) =>
  rows?.map((row): PlayerHasPriceAlertsRecord | undefined =>
    row.player ? { playerId: row.player.PlayerId, hasPriceAlerts: row[flag] } : undefined,
  );

/**
 * Returns for each player whether they are in one of the user's watchlists. `flag` is the name of the field that
 * contains this.
 */
export const extractFavoriteFlags = <Flag extends string = 'favorite'>(
  rows: RowsWithFlag<NoInfer<Flag>>,
  flag: Flag = 'favorite' as Flag,
) =>
  rows?.map((row): FavoritePlayerRecord | undefined =>
    row.player ? { id: row.player.PlayerId, isFavorite: row[flag] } : undefined,
  );

/** Returns the rows of a response that groups them, for example by position or game. */
export const flattenRows = <Row>(rowsByGroup: Record<string, Rows<Row>> | null | undefined) =>
  Object.values(rowsByGroup ?? {}).flatMap((rows) => rows ?? []);
