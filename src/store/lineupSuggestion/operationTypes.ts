import { createAction } from '@reduxjs/toolkit';
import type { LineupBuilderCardRecord } from '@/records/lineupBuilder';
import type {
  SuggestionAnswerRecord,
  SuggestedBaseballPlayerRecord,
  SuggestedBasketballPlayerRecord,
} from '@/records/lineupSuggestion';
import { createOperationType } from '@/store/createOperation';

/** Only the lineup of the requested sport is set. */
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
  /** Football only. Keeps the displayed lineup and updates only its alternatives. */
  skipLineupUpdate?: boolean;
}
export const fetchLineupSuggestion = createOperationType<SuggestionResponse, SuggestionOptions>(
  'lineupSuggestion/received',
);

/** Clears the suggestion when the user closes it. */
export const resetLineupSuggestion = createAction('lineupSuggestion/resetLineupSuggestion');
