import { createAction } from '@reduxjs/toolkit';
import type { LineupBuilderCardRecord } from '@/records/lineupBuilder';
import type {
  SuggestionAnswerRecord,
  SuggestedBaseballPlayerRecord,
  SuggestedBasketballPlayerRecord,
} from '@/records/lineupSuggestion';
import { createOperationType } from '@/store/createOperation';

/** The suggestion for one sport. The lineups of other sports are `undefined`. */
interface SuggestionResponse {
  footballLineup?: SuggestionAnswerRecord;
  basketballLineup?: SuggestedBasketballPlayerRecord[];
  baseballLineup?: SuggestedBaseballPlayerRecord[];
  /** Cards in the open lineup when the request was sent. */
  currentLineupCards: (LineupBuilderCardRecord | null)[];
}
export interface SuggestionOptions {
  /** Drops the previous suggestion so that the user can't return to it. */
  skipPreviousLineup?: boolean;
  /** Keeps the displayed lineup and updates only its alternatives. Only for football competitions with a cap. */
  skipLineupUpdate?: boolean;
}
export const fetchLineupSuggestion = createOperationType<SuggestionResponse, SuggestionOptions>(
  'lineupSuggestion/received',
);

export const resetLineupSuggestion = createAction('lineupSuggestion/resetLineupSuggestion');
