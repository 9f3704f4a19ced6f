import { BaseballHalf, BaseballPlayersSummaryPosition as Role } from '@/constants/liveEvents';
import { BaseballPositionsShort as Position } from '@/constants/positions';
import type {
  BaseballGamePlayerRecord,
  BaseballTeamPlayers,
  BaseballSubstitutionRecord,
} from '@/records/baseballGames';
import type { LiveDetailsRecord } from '@/records/games';
import { getPlayerStatsByGameId } from '@/utils/footballStats';

// Lineups and lists contain the ids of the players' statistics. See `getPlayerStatsByGameId`.
type Players = readonly BaseballGamePlayerRecord[] | null | undefined;
const getStatsId = ({ player }: BaseballGamePlayerRecord, gameId: string) =>
  getPlayerStatsByGameId(player.PlayerId, gameId);

/** Ids of the starters by position. An id is empty if the position has no starter. */
export type BaseballFieldPlayersIdsRecord = Record<
  'LF' | 'CF' | 'RF' | 'SS' | 'B1' | 'B2' | 'B3' | 'SP' | 'C' | 'DH',
  string
> & {
  /** Substitutes who came into the game, highest score first. */
  benched: string[];
};

const getPlayerIdByPosition = (gameId: string, players: Players, position: string) => {
  const starter = players?.findLast((entry) => entry.Position === position && entry.Started);
  return starter ? getStatsId(starter, gameId) : '';
};
const getBenchedPlayersId = (gameId: string, hitters: Players, pitchers: Players) => {
  const players = [...(hitters ?? []), ...(pitchers ?? [])]
    .filter(({ Started }) => Started === false)
    .sort((a, b) => (b.Score ?? 0) - (a.Score ?? 0));
  return [...new Set(players.map((player) => getStatsId(player, gameId)))];
};

export const getBaseballFieldPlayerIds = (
  { hitters, pitchers }: BaseballTeamPlayers,
  gameId: string,
): BaseballFieldPlayersIdsRecord => {
  const getStarterId = (position: string) => getPlayerIdByPosition(gameId, hitters, position);
  return {
    LF: getStarterId(Position.LF),
    CF: getStarterId(Position.CF),
    RF: getStarterId(Position.RF),
    SS: getStarterId(Position.SS),
    B1: getStarterId(Position['1B']),
    B2: getStarterId(Position['2B']),
    B3: getStarterId(Position['3B']),
    SP: getPlayerIdByPosition(gameId, pitchers, Position.SP),
    C: getStarterId(Position.C),
    DH: getStarterId(Position.DH),
    benched: getBenchedPlayersId(gameId, hitters, pitchers),
  };
};

/** Returns the ids without duplicates, in the order in which the user pages through the players' statistics. */
export const getBaseballFieldPlayersIdsFlat = (ids: BaseballFieldPlayersIdsRecord) => {
  const { LF, CF, RF, SS, B2, B3, SP, B1, C, DH, benched } = ids;
  return [...new Set([LF, CF, RF, SS, B2, B3, SP, B1, C, DH, ...benched])].filter((id) => id);
};

/** Returns the id of the runner on the base, or an empty string if there is none. */
export const getPlayerIdAtBase = (details: LiveDetailsRecord | null | undefined, base: number) =>
  details?.runners?.findLast((runner) => runner.base === base)?.playerId ?? '';

const ROLE_BY_BASE: Partial<Record<number, Role>> = { 1: Role.FIRST_BASE, 2: Role.SECOND_BASE, 3: Role.THIRD_BASE };
const BATTING_ORDER_LENGTH = 9;

/** A player's current role in the game, if any. A runner stays a runner even while reported as the batter. */
export const getPlayerLivePosition = (
  playerId: string,
  lineupPosition: number | undefined,
  isHome: boolean,
  details: LiveDetailsRecord | null | undefined,
): Role | undefined => {
  if (!details) return undefined;
  const { atBat, pitching, runners, half, lineupPosition: batterPosition } = details;
  const isBatting = half === (isHome ? BaseballHalf.B : BaseballHalf.T);
  if (isBatting && batterPosition && lineupPosition === (batterPosition % BATTING_ORDER_LENGTH) + 1)
    return Role.ON_DECK;
  const base = runners?.findLast((runner) => runner.playerId === playerId && ROLE_BY_BASE[runner.base])?.base;
  if (base) return ROLE_BY_BASE[base];
  if (playerId === pitching) return Role.PITCHING;
  return playerId === atBat ? Role.AT_BAT : undefined;
};

/** A row in a live game's list of players. */
export interface BaseballPlayerSummaryRecord {
  id: string;
  position?: Role;
  /** Place in the batting order, or -1 if the player has none. */
  lineupPosition: number;
  substitutedIn?: boolean;
  substitutedOut?: boolean;
}

const NO_LINEUP_POSITION = -1;
/** A team's hitters in batting order, its pitchers and its bench. Replaced hitters come first. */
export const getPlayerSummaries = (
  { hitters, pitchers, hittersBench, pitchersBench }: BaseballTeamPlayers,
  gameId: string,
  isHome: boolean,
  details: LiveDetailsRecord | null | undefined,
  substitutions: readonly BaseballSubstitutionRecord[],
) => {
  const summarize = (players: Players) =>
    (players ?? []).map((entry): BaseballPlayerSummaryRecord => {
      const { player, LineupPosition } = entry;
      const position = getPlayerLivePosition(player.PlayerId, LineupPosition, isHome, details);
      return { id: getStatsId(entry, gameId), position, lineupPosition: LineupPosition || NO_LINEUP_POSITION };
    });
  const getSubstitutionsBy = (field: 'player_in' | 'player_out') =>
    new Map(substitutions.map((entry) => [getPlayerStatsByGameId(entry[field], gameId), entry]));
  const [substitutionsByPlayerIn, substitutionsByPlayerOut] = [
    getSubstitutionsBy('player_in'),
    getSubstitutionsBy('player_out'),
  ];
  const markSubstitutedOut = (row: BaseballPlayerSummaryRecord): BaseballPlayerSummaryRecord =>
    substitutionsByPlayerOut.has(row.id)
      ? { ...row, substitutedOut: true, position: Role.SUBSTITUTED, lineupPosition: NO_LINEUP_POSITION }
      : row;
  const markSubstitutedIn = (row: BaseballPlayerSummaryRecord): BaseballPlayerSummaryRecord => {
    const substitution = substitutionsByPlayerIn.get(row.id);
    return substitution
      ? { ...row, substitutedIn: true, lineupPosition: substitution.position || NO_LINEUP_POSITION }
      : row;
  };
  // A substitute stays on the bench until a response lists them among the active players.
  const isPlaying = (id: string) =>
    [...(hitters ?? []), ...(pitchers ?? [])].some((entry) => getStatsId(entry, gameId) === id);
  return {
    hitters: summarize(hitters)
      .map(markSubstitutedOut)
      .map(markSubstitutedIn)
      .sort((a, b) => a.lineupPosition - b.lineupPosition),
    pitchers: summarize(pitchers).map(markSubstitutedOut),
    bench: [...summarize(hittersBench), ...summarize(pitchersBench)].filter(
      ({ id }) => !(substitutionsByPlayerIn.has(id) && isPlaying(id)),
    ),
  };
};
