import { clearOnSignOut } from '@/store/signOut';
import { gameweekPerformersSlice } from './gameweekPerformersSlice';
import { impactPlayersPrefSlice } from './impactPlayersPrefSlice';
import { impactPlayersSlice } from './impactPlayersSlice';
import { matchupsPrefSlice } from './matchupsPrefSlice';
import { matchupsSlice } from './matchupsSlice';
import { pickScorePrefSlice } from './pickScorePrefSlice';
import { pickScoresSlice } from './pickScoresSlice';

export const analysis = {
  gameweekPerformers: clearOnSignOut(gameweekPerformersSlice),
  impactPlayers: clearOnSignOut(impactPlayersSlice),
  impactPlayersPref: clearOnSignOut(impactPlayersPrefSlice),
  matchups: clearOnSignOut(matchupsSlice),
  matchupsPref: clearOnSignOut(matchupsPrefSlice),
  pickScorePref: clearOnSignOut(pickScorePrefSlice),
  pickScores: clearOnSignOut(pickScoresSlice),
};
