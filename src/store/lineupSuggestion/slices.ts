import { emptied } from '@/store/signOut';
import { lineupSuggestionSlice } from './lineupSuggestionSlice';
import { suggestedPlayersSlice } from './suggestedPlayersSlice';

export const lineupSuggestion = {
  lineupSuggestion: emptied(lineupSuggestionSlice),
  suggestedPlayers: emptied(suggestedPlayersSlice),
};
