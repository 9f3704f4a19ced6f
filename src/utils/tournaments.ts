import { Rarities, TradableUppercaseScarcities } from '@/constants/scarcities';
import { Sports } from '@/constants/sports';
import type {
  BasketballDivision,
  Division,
  FootballDivision,
  FootballTournamentRecord,
  GameweekRecord,
  GameweekTournamentRecord,
  TournamentOption,
} from '@/records/gameweeks';
import { getSafeGameweekId } from './gameweeks';
import { getRarityFromLabel } from './scarcities';

// A tournament's ids. The one in the store, from a record or from its parts:
export const getFullTournamentIdFromParams = (sport: Sports, divisionId: string) => `${sport}-${divisionId}`;
export const getFullTournamentId = ({ sport, divisionId }: Pick<GameweekTournamentRecord, 'sport' | 'divisionId'>) =>
  getFullTournamentIdFromParams(sport, divisionId);
/** Names the request for the tournaments of a gameweek and sport. */
export const getTournamentLoadingId = (gameweekNumber: number, sport: Sports) => `${sport}-${gameweekNumber}`;
/** What requests call the tournament with this short id in this gameweek. */
export const getCompleteTournamentId = (shortId: string, gameweek?: GameweekRecord | null) =>
  getSafeGameweekId(gameweek) + shortId;

const DEFAULT_TOURNAMENTS: Partial<Record<TradableUppercaseScarcities, string>> = {
  [TradableUppercaseScarcities.Rare]: '-global-all_star-division-4',
  [TradableUppercaseScarcities.SuperRare]: '-global-all_star-division-2',
  [TradableUppercaseScarcities.Unique]: '-global-all_star-division-1',
};
/** The short id of the football tournament that opens for a favourite scarcity. */
export const getDefaultTournamentFromScarcity = (scarcity?: TradableUppercaseScarcities | '' | null): string =>
  (scarcity && DEFAULT_TOURNAMENTS[scarcity]) || '-global-all_star-division-5';

export const isFootballFullTournament = (
  record?: GameweekTournamentRecord | null,
): record is FootballTournamentRecord => record?.sport === Sports.VexaloFootball;

/** Gives divisions the time and their ids. One without its own can't be kept apart from others, and is left out. */
export const getFullTournaments = (divisions: Division[], gameweek: GameweekRecord, sport: Sports) =>
  divisions.flatMap((division) => {
    const divisionId =
      sport === Sports.VexaloFootball
        ? (division as FootballDivision).DivisionId
        : (division as BasketballDivision).divisionId;
    if (!divisionId) return [];
    const shortId = divisionId.replace(getSafeGameweekId(gameweek), '');
    const progressAt = Date.now() < Date.parse(gameweek.StartDate) ? 0 : Date.now();
    const ids = { divisionId, gwNumber: gameweek.GwNumber, shortId, sport };
    return { ...division, ...ids, progressAt } as GameweekTournamentRecord;
  });

const PICKER_ORDER: readonly Rarities[] = [
  Rarities.Limited,
  Rarities.Rare,
  Rarities.SuperRare,
  Rarities.Unique,
  Rarities.Mix,
  Rarities.Common,
];

/** The entries of a tournament picker: those of the favourite rarity first, those of a rarity without place last. */
export const getGroupedTournaments = (
  tournaments: readonly GameweekTournamentRecord[],
  favorite: Rarities,
): TournamentOption[] => {
  const entries = tournaments
    .map((record) =>
      isFootballFullTournament(record)
        ? { record, name: record.divisionFullDisplayName, rarity: record.RarityType, logoUrl: record.LogoUrl }
        : { record, name: record.displayName, rarity: getRarityFromLabel(record.displayName), logoUrl: record.logo },
    )
    .filter(({ record, name }) => name !== 'Rookie League' && !('Enabled' in record && record.Enabled === false));
  const place = (rarity: Rarities) =>
    !PICKER_ORDER.includes(rarity) ? PICKER_ORDER.length : rarity === favorite ? -1 : PICKER_ORDER.indexOf(rarity);
  return entries
    .sort((a, b) => place(a.rarity) - place(b.rarity))
    .map(({ name, logoUrl, record }) => ({ name, value: record.shortId, logoUrl }));
};
