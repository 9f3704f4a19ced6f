import { CardSeasonTypes } from '@/constants/cards';
import { LineupBuilderSelectionTrust } from '@/constants/lineupBuilder';
import { LineupBuilderPlayerStatus } from '@/constants/playerStatuses';
import { LineupBuilderPlayerPositions, type LineupBaseballPositions } from '@/constants/positions';
import type { LineupBuilderFiltersRecord, LineupBuilderPreferencesRecord } from '@/records/lineupBuilder';
import { getDivisionShortName } from '@/utils/lineupBuilderIds';

interface FootballCandidateParameters {
  competitionId: string;
  draftId: string;
  gameweekNumber: number;
  vexaloId: string;
  positionSelected: LineupBuilderPlayerPositions;
  filters: LineupBuilderFiltersRecord;
  preferences: LineupBuilderPreferencesRecord;
  /** Empty if the lineup isn't saved. */
  lineupId: string;
}

export const getFilterFootballPlayersPostBody = ({
  competitionId,
  draftId,
  gameweekNumber,
  vexaloId,
  positionSelected,
  filters,
  preferences,
  lineupId,
}: FootballCandidateParameters) => {
  const { availabilityStatus, leagues, playerStatus, seasonType, trustIndicator } = filters;
  // The position filter only applies to the extra position, because no other position takes players from several
  // positions.
  const positions = positionSelected === LineupBuilderPlayerPositions.Extra ? filters.positions : [];
  const { Pick, Doubt, Miss, Out } = LineupBuilderPlayerStatus;
  const { Low, Medium, High } = LineupBuilderSelectionTrust;
  return {
    division_full_id: competitionId,
    draft_id: draftId,
    gwNumber: gameweekNumber,
    lineupPosition: positionSelected,
    lineup_id: lineupId,
    userVexaloId: vexaloId,
    season: 0,
    availabilityStatuses: availabilityStatus === 'all' ? [] : [availabilityStatus],
    communityProjections: {
      status: {
        enabled: {
          starter: playerStatus.includes(Pick),
          doubtful: playerStatus.includes(Doubt),
          substitute: playerStatus.includes(Miss),
          outOfSquad: playerStatus.includes(Out),
        },
        probability: filters.playerStatusProbability,
      },
      reliability: {
        low: trustIndicator.includes(Low),
        medium: trustIndicator.includes(Medium),
        high: trustIndicator.includes(High),
      },
    },
    l15: filters.scoreFiltersL15,
    l40: filters.scoreFiltersL40,
    l5: filters.scoreFiltersL5,
    not_playing: filters.showNgPlayers,
    leagues: !leagues[0] || leagues[0] === 'all' ? [] : leagues,
    positions: positions.length ? positions : [positionSelected],
    scarcities: filters.scarcities,
    seasonType: seasonType === CardSeasonTypes.All ? '' : seasonType,
    affordable_player_only: preferences.affordablePlayerOnly,
    competition_adjusted: preferences.competitionAdjusted,
    field_adjusted: preferences.homeAwayAdjusted,
    include_picked_players: preferences.showPickedPlayers,
    pickScore: preferences.pickScore,
    power_adjusted: preferences.powerAdjusted,
    team_adjusted: preferences.currentTeamOnly,
    without_listed_cards: !preferences.showOngoingOfferPlayers,
  };
};

interface AmericanCandidateParameters {
  competitionId: string;
  gameweekNumber: number;
  vexaloSlug: string;
  filters: LineupBuilderFiltersRecord;
}

type Range = readonly [low: number, high: number];
const buildCandidateQuery = (
  { competitionId, gameweekNumber, vexaloSlug, filters }: AmericanCandidateParameters,
  scoreRanges: Record<'10' | '40' | 'Season', Range>,
  scarcity: string,
  position: string,
) =>
  new URLSearchParams([
    ['division', getDivisionShortName(competitionId)],
    ['gw', String(gameweekNumber)],
    ['manager', vexaloSlug],
    ...(['10', '40', 'Season'] as const).flatMap((period) => [
      [`low${period}`, String(scoreRanges[period][0])],
      [`high${period}`, String(scoreRanges[period][1])],
    ]),
    ['scarcity', scarcity],
    ['position', position],
    ['playingStatus', filters.playingStatus],
    ['concept', 'false'],
  ]).toString();

export const getFilterBasketballPlayersQueryParameters = (parameters: AmericanCandidateParameters) => {
  const { filters } = parameters;
  const scoreRanges = {
    '10': filters.basketballScoreFiltersL10,
    '40': filters.basketballScoreFiltersL40,
    Season: filters.basketballScoreFiltersSeason,
  };
  return buildCandidateQuery(parameters, scoreRanges, filters.basketballScarcity, filters.basketballPositions);
};

const FULL_SCORE_RANGE: Range = [0, 100];
export const getFilterBaseballPlayersQueryParameters = ({
  position,
  ...parameters
}: AmericanCandidateParameters & { position: LineupBaseballPositions }) =>
  buildCandidateQuery(
    parameters,
    { '10': FULL_SCORE_RANGE, '40': FULL_SCORE_RANGE, Season: FULL_SCORE_RANGE },
    parameters.filters.scarcities[0] ?? 'all',
    position,
  );
