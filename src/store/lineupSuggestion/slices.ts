import { clearOnSignOut } from '@/store/signOut';
import { lineupSuggestionSlice } from './lineupSuggestionSlice';
import { suggestedPlayersSlice } from './suggestedPlayersSlice';

export const lineupSuggestion = {
  lineupSuggestion: clearOnSignOut(lineupSuggestionSlice),
  suggestedPlayers: clearOnSignOut(suggestedPlayersSlice),
};
