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

const FULL_SCORE_RANGE: [number, number] = [0, MAX_PLAYER_AVERAGE_SCORE];
const FULL_PERCENTAGE_RANGE: [number, number] = [0, MAX_PERCENTAGE_SLIDER_VALUE];
const DEFAULT_SCORE_FILTER: LineupBuilderScoreFilter = {
  aaRange: FULL_SCORE_RANGE,
  scoreRange: FULL_SCORE_RANGE,
  daRange: FULL_SCORE_RANGE,
  gmsStarted: FULL_PERCENTAGE_RANGE,
  gmsPlayed: FULL_PERCENTAGE_RANGE,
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
  scoreFiltersL5: DEFAULT_SCORE_FILTER,
  scoreFiltersL15: DEFAULT_SCORE_FILTER,
  scoreFiltersL40: DEFAULT_SCORE_FILTER,
  basketballScoreFiltersL10: FULL_SCORE_RANGE,
  basketballScoreFiltersL40: FULL_SCORE_RANGE,
  basketballScoreFiltersSeason: FULL_SCORE_RANGE,
  basketballScarcity: 'all',
  basketballPositions: BasketballPlayerMainPositionsOptions.All,
  playingStatus: PlayingStatusOptions.All,
};

/** Default preferences for the candidate list. */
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
