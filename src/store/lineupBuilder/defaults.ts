import { CardSeasonTypes } from '@/constants/cards';
import { MAX_PERCENTAGE_SLIDER_VALUE } from '@/constants/filters';
import { LineupBuilderPickScore } from '@/constants/lineupBuilder';
import { PlayingStatusOptions } from '@/constants/playerStatuses';
import { BasketballPlayerMainPositionsOptions } from '@/constants/positions';
import { MAX_PLAYER_AVERAGE_SCORE } from '@/constants/scoreScales';
import type {
  LineupBuilderFiltersRecord,
  LineupBuilderPreferencesRecord,
  LineupBuilderScoreFilter,
} from '@/records/lineupBuilder';

const ANY_SCORE: [number, number] = [0, MAX_PLAYER_AVERAGE_SCORE];
const ANY_SHARE: [number, number] = [0, MAX_PERCENTAGE_SLIDER_VALUE];
const ANY_FORM: LineupBuilderScoreFilter = {
  aaRange: ANY_SCORE,
  scoreRange: ANY_SCORE,
  daRange: ANY_SCORE,
  gmsStarted: ANY_SHARE,
  gmsPlayed: ANY_SHARE,
  enabled: false,
};

export const DEFAULT_PLAYER_FILTERS: LineupBuilderFiltersRecord = {
  availabilityStatus: 'all',
  playerStatus: [],
  playerStatusProbability: [50, MAX_PERCENTAGE_SLIDER_VALUE],
  trustIndicator: [],
  positions: [],
  scarcities: [],
  leagues: ['all'],
  seasonType: CardSeasonTypes.All,
  showNgPlayers: false,
  scoreFiltersL5: ANY_FORM,
  scoreFiltersL15: ANY_FORM,
  scoreFiltersL40: ANY_FORM,
  basketballScoreFiltersL10: ANY_SCORE,
  basketballScoreFiltersL40: ANY_SCORE,
  basketballScoreFiltersSeason: ANY_SCORE,
  basketballScarcity: 'all',
  basketballPositions: BasketballPlayerMainPositionsOptions.All,
  playingStatus: PlayingStatusOptions.All,
};

/** How the manager sees his candidates until he chooses otherwise. */
export const LINEUP_BUILDER_PREFERENCES: LineupBuilderPreferencesRecord = {
  affordablePlayerOnly: false,
  alwaysShowCost: false,
  competitionAdjusted: false,
  currentTeamOnly: false,
  hideDuplicates: false,
  hidePlayerPicture: false,
  highlightSeasonCards: true,
  homeAwayAdjusted: false,
  pickScore: LineupBuilderPickScore.Global,
  powerAdjusted: false,
  showOngoingOfferPlayers: false,
  showPickedPlayers: false,
};
