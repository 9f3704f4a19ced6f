import type { FootballSuggestionTypes, GamesImportance, PreferredProjection } from '@/constants/lineupBuilder';
import type { SuggestedPlayers } from '@/constants/lineupSuggestion';
import type { LineupBuilderPlayerPositions } from '@/constants/positions';
import type {
  BasketballCandidateRecord,
  PlacedBaseballCandidateRecord,
  FootballCandidateRecord,
} from './lineupBuilder';

export interface SuggestedFootballPlayerRecord extends FootballCandidateRecord {
  /** Suitability as captain. The higher, the better. */
  score_for_captain?: number;
}
export type SuggestedBasketballPlayerRecord = BasketballCandidateRecord;
export interface SuggestedBaseballPlayerRecord extends PlacedBaseballCandidateRecord {
  /** Baseball cards have no cost. */
  cost?: undefined;
}
export type SuggestedPlayerRecord =
  | SuggestedFootballPlayerRecord
  | SuggestedBasketballPlayerRecord
  | SuggestedBaseballPlayerRecord;

/**
 * Token ids of a lineup's cards, keyed by slot. In football and baseball, slots are positions. In basketball, they are
 * "0" to "4".
 */
export type CardIdsBySlot = Readonly<Record<string, string | null>>;

export interface SuggestionRequestRecord {
  division: string;
  /** Players to exclude, as ids created by `getDiscardedFootballPlayerId`. */
  discarded_cards: readonly string[];
  len_result: number;
  len_subset: number;
  /** Token ids of the cards that every suggestion must keep, by position. */
  locked_cards: Readonly<Record<string, string>>;
  draft_id: string;
  /** Empty if the lineup isn't saved. */
  lineup_id: string;
  user_vexalo_id: string;
}

type ByPosition<Value> = Partial<Record<LineupBuilderPlayerPositions, Value>>;
export interface FootballCardCombination {
  TokenIds: ByPosition<string | null>;
}
export interface SuggestionAnswerRecord {
  /** Whether the server suggests whole lineups (`discard`) or cards for each position (`browse`). */
  type: FootballSuggestionTypes;
  /** Best lineup first. */
  combinations?: FootballCardCombination[] | null;
  /** Details of the suggested cards, keyed by token id. */
  cards?: Record<string, SuggestedFootballPlayerRecord> | null;
  cards_by_position?: ByPosition<string[]> | null;
  /** Whether more cards are available for a position than `combinations` contains. */
  has_more_players_combinations?: ByPosition<boolean> | null;
  /** Pick scores, keyed by player id, then by position. */
  pick_score_map?: Record<string, Record<string, string | undefined>> | null;
}

/** Settings for basketball suggestions. */
export interface SuggestionSettingsRecord {
  /** The default is a number, but options selected by the user are stored as strings. */
  gamesImportance: GamesImportance | `${GamesImportance}`;
  preferredProjection: PreferredProjection;
  suggestedPlayers: SuggestedPlayers[];
}
