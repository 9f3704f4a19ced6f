import { emptied } from '@/store/signOut';
import { gameweekPerformersSlice } from './gameweekPerformersSlice';
import { impactPlayersPrefSlice } from './impactPlayersPrefSlice';
import { impactPlayersSlice } from './impactPlayersSlice';
import { matchupsPrefSlice } from './matchupsPrefSlice';
import { matchupsSlice } from './matchupsSlice';
import { pickScorePrefSlice } from './pickScorePrefSlice';
import { pickScoresSlice } from './pickScoresSlice';

export const analysis = {
  gameweekPerformers: emptied(gameweekPerformersSlice),
  impactPlayers: emptied(impactPlayersSlice),
  impactPlayersPref: emptied(impactPlayersPrefSlice),
  matchups: emptied(matchupsSlice),
  matchupsPref: emptied(matchupsPrefSlice),
  pickScorePref: emptied(pickScorePrefSlice),
  pickScores: emptied(pickScoresSlice),
};
