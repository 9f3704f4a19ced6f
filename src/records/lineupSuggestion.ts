import type { FootballSuggestionTypes, GamesImportance, PreferredProjection } from '@/constants/lineupBuilder';
import type { SuggestedPlayers } from '@/constants/lineupSuggestion';
import type { LineupBuilderPlayerPositions } from '@/constants/positions';
import type {
  BasketballCandidateRecord,
  PlacedBaseballCandidateRecord,
  FootballCandidateRecord,
} from './lineupBuilder';

export interface SuggestedFootballPlayerRecord extends FootballCandidateRecord {
  /** The card with the highest one should be captain. */
  score_for_captain?: number;
}
export type SuggestedBasketballPlayerRecord = BasketballCandidateRecord;
export interface SuggestedBaseballPlayerRecord extends PlacedBaseballCandidateRecord {
  /** Baseball's cards cost nothing. */
  cost?: undefined;
}
export type SuggestedPlayerRecord =
  | SuggestedFootballPlayerRecord
  | SuggestedBasketballPlayerRecord
  | SuggestedBaseballPlayerRecord;

/** The cards of a lineup by their slots: football's and baseball's positions, or "0" to "4" in basketball. */
export type SlotCards = Readonly<Record<string, string | null>>;

export interface SuggestionRequestRecord {
  division: string;
  /** See `getDiscardedFootballPlayerId`. */
  discarded_cards: readonly string[];
  len_result: number;
  len_subset: number;
  /** By position. */
  locked_cards: Readonly<Record<string, string>>;
  draft_id: string;
  /** Empty for a lineup that is not saved. */
  lineup_id: string;
  user_vexalo_id: string;
}

type ByPosition<Value> = Partial<Record<LineupBuilderPlayerPositions, Value>>;
export interface FootballCombination {
  TokenIds: ByPosition<string | null>;
}
export interface SuggestionAnswerRecord {
  /** Either whole lineups to choose from, or cards for each position to browse. */
  type: FootballSuggestionTypes;
  /** The best lineup first. */
  combinations?: FootballCombination[] | null;
  /** All that the other fields name, by token id. */
  cards?: Record<string, SuggestedFootballPlayerRecord> | null;
  cards_by_position?: ByPosition<string[]> | null;
  /** The server would have others for a position. */
  has_more_players_combinations?: ByPosition<boolean> | null;
  /** The grades of a player by position. */
  pick_score_map?: Record<string, Record<string, string | undefined>> | null;
}

/** Of basketball alone. */
export interface SuggestionSettingsRecord {
  /** As a number at first, and as the text of an option once it was chosen. */
  gamesImportance: GamesImportance | `${GamesImportance}`;
  preferredProjection: PreferredProjection;
  suggestedPlayers: SuggestedPlayers[];
}
