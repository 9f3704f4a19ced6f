import { createAction } from '@reduxjs/toolkit';
import type { LineupBuilderCardRecord } from '@/records/lineupBuilder';
import type {
  SuggestionAnswerRecord,
  SuggestedBaseballPlayerRecord,
  SuggestedBasketballPlayerRecord,
} from '@/records/lineupSuggestion';
import { operationType } from '@/store/operation';

/** Its answer is of one sport. */
interface SuggestionAnswer {
  footballLineup?: SuggestionAnswerRecord;
  basketballLineup?: SuggestedBasketballPlayerRecord[];
  baseballLineup?: SuggestedBaseballPlayerRecord[];
  /** What the manager had in his lineup when he asked. */
  currentLineupCards: (LineupBuilderCardRecord | null)[];
}
export interface SuggestionQuestion {
  /** Nothing leads back to the lineup that was shown so far. */
  skipPreviousLineup?: boolean;
  /** Football: the shown lineup stays, and only what it may be exchanged for is new. */
  skipLineupUpdate?: boolean;
}
export const fetchLineupSuggestion = operationType<SuggestionAnswer, SuggestionQuestion>('lineupSuggestion/received');

/** The manager leaves the suggestion: the next one begins anew. */
export const resetLineupSuggestion = createAction('lineupSuggestion/resetLineupSuggestion');
