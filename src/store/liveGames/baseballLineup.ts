import { BaseballHalf, BaseballPlayersSummaryPosition as Role } from '@/constants/liveEvents';
import { BaseballPositionsShort as Position } from '@/constants/positions';
import type {
  BaseballGamePlayerRecord,
  BaseballPositionsLists,
  BaseballSubstitutionRecord,
} from '@/records/baseballGames';
import type { LiveDetailsRecord } from '@/records/games';
import { getPlayerStatsByGameId } from '@/utils/footballStats';

// Ids of players on the field are those of their statistics, see `getPlayerStatsByGameId`.
type Players = readonly BaseballGamePlayerRecord[] | null | undefined;
const idOf = ({ player }: BaseballGamePlayerRecord, gameId: string) => getPlayerStatsByGameId(player.PlayerId, gameId);

/** Who stands where when his side is in the field; empty where nobody does. */
export type BaseballFieldPlayersIdsRecord = Record<
  'LF' | 'CF' | 'RF' | 'SS' | 'B1' | 'B2' | 'B3' | 'SP' | 'C' | 'DH',
  string
> & {
  /** Who came on later, the best score first. */
  benched: string[];
};

const getPlayerIdByPosition = (gameId: string, players: Players, position: string) => {
  const found = players?.findLast((one) => one.Position === position && one.Started);
  return found ? idOf(found, gameId) : '';
};
const getBenchedPlayersId = (gameId: string, hitters: Players, pitchers: Players) => {
  const players = [...(hitters ?? []), ...(pitchers ?? [])]
    .filter(({ Started }) => Started === false)
    .sort((a, b) => (b.Score ?? 0) - (a.Score ?? 0));
  return [...new Set(players.map((player) => idOf(player, gameId)))];
};

export const getBaseballFieldPlayersIds = (
  { hitters, pitchers }: BaseballPositionsLists,
  gameId: string,
): BaseballFieldPlayersIdsRecord => {
  const at = (position: string) => getPlayerIdByPosition(gameId, hitters, position);
  return {
    LF: at(Position.LF),
    CF: at(Position.CF),
    RF: at(Position.RF),
    SS: at(Position.SS),
    B1: at(Position['1B']),
    B2: at(Position['2B']),
    B3: at(Position['3B']),
    SP: getPlayerIdByPosition(gameId, pitchers, Position.SP),
    C: at(Position.C),
    DH: at(Position.DH),
    benched: getBenchedPlayersId(gameId, hitters, pitchers),
  };
};

/** Each once, in the order in which the statistics page through them: from the outfield in, then the bench. */
export const getBaseballFieldPlayersIdsFlat = (ids: BaseballFieldPlayersIdsRecord) => {
  const { LF, CF, RF, SS, B2, B3, SP, B1, C, DH, benched } = ids;
  return [...new Set([LF, CF, RF, SS, B2, B3, SP, B1, C, DH, ...benched])].filter((id) => id);
};

/** The player on a base, or nobody. */
export const getPlayerIdAtBase = (details: LiveDetailsRecord | null | undefined, base: number) =>
  details?.runners?.findLast((runner) => runner.base === base)?.playerId ?? '';

const BASES: Partial<Record<number, Role>> = { 1: Role.FIRST_BASE, 2: Role.SECOND_BASE, 3: Role.THIRD_BASE };
const LAST_IN_ORDER = 9;

/** What a player does right now, if anything. A runner is one also while he is named at bat. */
export const getPlayerLivePosition = (
  playerId: string,
  lineupPosition: number | undefined,
  isHome: boolean,
  details: LiveDetailsRecord | null | undefined,
): Role | undefined => {
  if (!details) return undefined;
  const { atBat, pitching, runners, half, lineupPosition: batting } = details;
  const isBatting = half === (isHome ? BaseballHalf.B : BaseballHalf.T);
  if (isBatting && batting && lineupPosition === (batting % LAST_IN_ORDER) + 1) return Role.ON_DECK;
  const base = runners?.findLast((runner) => runner.playerId === playerId && BASES[runner.base])?.base;
  if (base) return BASES[base];
  if (playerId === pitching) return Role.PITCHING;
  return playerId === atBat ? Role.AT_BAT : undefined;
};

/** A row of the players list. */
export interface BaseballPlayerSummaryRecord {
  id: string;
  position?: Role;
  /** The place in the batting order; -1 without one. */
  lineupPosition: number;
  substitutedIn?: boolean;
  substitutedOut?: boolean;
}

const WITHOUT_PLACE = -1;
/** One side's batting order, its pitchers and its bench, as the game stands. */
export const getPlayersSummaries = (
  { hitters, pitchers, hittersBench, pitchersBench }: BaseballPositionsLists,
  gameId: string,
  isHome: boolean,
  details: LiveDetailsRecord | null | undefined,
  substitutions: readonly BaseballSubstitutionRecord[],
) => {
  const summarise = (players: Players) =>
    (players ?? []).map((one): BaseballPlayerSummaryRecord => {
      const { player, LineupPosition } = one;
      const position = getPlayerLivePosition(player.PlayerId, LineupPosition, isHome, details);
      return { id: idOf(one, gameId), position, lineupPosition: LineupPosition || WITHOUT_PLACE };
    });
  const idsOf = (end: 'player_in' | 'player_out') =>
    new Map(substitutions.map((one) => [getPlayerStatsByGameId(one[end], gameId), one]));
  const [cameIn, wentOut] = [idsOf('player_in'), idsOf('player_out')];
  const markOut = (row: BaseballPlayerSummaryRecord): BaseballPlayerSummaryRecord =>
    wentOut.has(row.id)
      ? { ...row, substitutedOut: true, position: Role.SUBSTITUTED, lineupPosition: WITHOUT_PLACE }
      : row;
  const markIn = (row: BaseballPlayerSummaryRecord): BaseballPlayerSummaryRecord => {
    const change = cameIn.get(row.id);
    return change ? { ...row, substitutedIn: true, lineupPosition: change.position || WITHOUT_PLACE } : row;
  };
  // Only an answer puts who came on among the others: until then he stays where he was.
  const isPlaying = (id: string) => [...(hitters ?? []), ...(pitchers ?? [])].some((one) => idOf(one, gameId) === id);
  return {
    hitters: summarise(hitters)
      .map(markOut)
      .map(markIn)
      .sort((a, b) => a.lineupPosition - b.lineupPosition),
    pitchers: summarise(pitchers).map(markOut),
    bench: [...summarise(hittersBench), ...summarise(pitchersBench)].filter(
      ({ id }) => !(cameIn.has(id) && isPlaying(id)),
    ),
  };
};
