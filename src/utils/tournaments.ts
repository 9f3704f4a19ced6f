import { Rarities, TradableUppercaseScarcities } from '@/constants/scarcities';
import { Sports } from '@/constants/sports';
import type {
  AmericanDivision,
  Division,
  FootballDivision,
  FootballTournamentRecord,
  GameweekRecord,
  GameweekTournamentRecord,
  TournamentOption,
} from '@/records/gameweeks';
import { getSafeGameweekId } from './gameweeks';
import { getRarityFromLabel } from './scarcities';

// Returns the id by which the store identifies a tournament. It consists of the sport and the division's id.
export const getFullTournamentIdFromParams = (sport: Sports, divisionId: string) => `${sport}-${divisionId}`;
export const getFullTournamentId = ({ sport, divisionId }: Pick<GameweekTournamentRecord, 'sport' | 'divisionId'>) =>
  getFullTournamentIdFromParams(sport, divisionId);
/** Returns the id by which the store tracks the request for a sport's tournaments in a gameweek. */
export const getTournamentLoadingId = (gameweekNumber: number, sport: Sports) => `${sport}-${gameweekNumber}`;
/** Returns the tournament id that requests need, which is the gameweek's id followed by the tournament's short id. */
export const getCompleteTournamentId = (shortId: string, gameweek?: GameweekRecord | null) =>
  getSafeGameweekId(gameweek) + shortId;

const DEFAULT_TOURNAMENT_SHORT_IDS: Partial<Record<TradableUppercaseScarcities, string>> = {
  [TradableUppercaseScarcities.Rare]: '-global-all_star-division-4',
  [TradableUppercaseScarcities.SuperRare]: '-global-all_star-division-2',
  [TradableUppercaseScarcities.Unique]: '-global-all_star-division-1',
};
/** Returns the short id of the football tournament that is selected by default if the user prefers this scarcity. */
export const getDefaultTournamentFromScarcity = (scarcity?: TradableUppercaseScarcities | '' | null): string =>
  (scarcity && DEFAULT_TOURNAMENT_SHORT_IDS[scarcity]) || '-global-all_star-division-5';

export const isFootballFullTournament = (
  record?: GameweekTournamentRecord | null,
): record is FootballTournamentRecord => record?.sport === Sports.VexaloFootball;

/** Converts divisions to tournament records. Leaves out divisions without an id, because they can't be told apart. */
export const getFullTournaments = (divisions: Division[], gameweek: GameweekRecord, sport: Sports) =>
  divisions.flatMap((division) => {
    const divisionId =
      sport === Sports.VexaloFootball
        ? (division as FootballDivision).DivisionId
        : (division as AmericanDivision).divisionId;
    if (!divisionId) return [];
    const shortId = divisionId.replace(getSafeGameweekId(gameweek), '');
    const progressAt = Date.now() < Date.parse(gameweek.StartDate) ? 0 : Date.now();
    const identifyingFields = { divisionId, gwNumber: gameweek.GwNumber, shortId, sport };
    return { ...division, ...identifyingFields, progressAt } as GameweekTournamentRecord;
  });

const PICKER_RARITY_ORDER: readonly Rarities[] = [
  Rarities.Limited,
  Rarities.Rare,
  Rarities.SuperRare,
  Rarities.Unique,
  Rarities.Mix,
  Rarities.Common,
];

/**
 * Returns the options of the tournament picker, without disabled tournaments and the Rookie League. The favorite rarity
 * comes first, and rarities that aren't in `PICKER_RARITY_ORDER` come last.
 */
export const getGroupedTournaments = (
  tournaments: readonly GameweekTournamentRecord[],
  favoriteRarity: Rarities,
): TournamentOption[] => {
  const namedTournaments = tournaments
    .map((record) =>
      isFootballFullTournament(record)
        ? { record, name: record.divisionFullDisplayName, rarity: record.RarityType, logoUrl: record.LogoUrl }
        : { record, name: record.displayName, rarity: getRarityFromLabel(record.displayName), logoUrl: record.logo },
    )
    .filter(({ record, name }) => name !== 'Rookie League' && !('Enabled' in record && record.Enabled === false));
  const getRank = (rarity: Rarities) =>
    !PICKER_RARITY_ORDER.includes(rarity)
      ? PICKER_RARITY_ORDER.length
      : rarity === favoriteRarity
        ? -1
        : PICKER_RARITY_ORDER.indexOf(rarity);
  return namedTournaments
    .sort((a, b) => getRank(a.rarity) - getRank(b.rarity))
    .map(({ name, logoUrl, record }) => ({ name, value: record.shortId, logoUrl }));
};
