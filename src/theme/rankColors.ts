import type { FootballCompetitionRecord } from '@/records/gameweeks';
import type { ColorToken } from './themeColors';

// How a lineup's rank is coloured: it wins something, it wins nothing, or nobody knows.
const REWARDED = 'qualityScaleVeryGoodOnSurfaceContainer';
const NOT_REWARDED = 'onSurfaceVariant';
const UNKNOWN = 'onSurface';

export const getRankColorRefSimple = (isRewarded: boolean): ColorToken => (isRewarded ? REWARDED : NOT_REWARDED);

type Division = Pick<FootballCompetitionRecord, 'PlaceThreshold1' | 'PlaceThreshold2'>;
const reaches = (place: number, { PlaceThreshold1, PlaceThreshold2 }: Division) =>
  [PlaceThreshold1, PlaceThreshold2].some((threshold) => threshold != null && place <= threshold);

/** One known threshold is enough. */
export const getRankColorRef = (division: Division | null | undefined, rank: number): ColorToken =>
  division ? getRankColorRefSimple(reaches(rank, division)) : UNKNOWN;

/** Only where both thresholds are known, and by what the division gives its rewards for. */
export const getRankAndPointsColors = (
  division?: (Division & Pick<FootballCompetitionRecord, 'RewardType'>) | null,
  lineup?: { Rank: number; Top?: number } | null,
): { rankColorRef: ColorToken } => {
  if (!division || !lineup || division.PlaceThreshold1 == null || division.PlaceThreshold2 == null) {
    return { rankColorRef: UNKNOWN };
  }
  const places: Record<string, number | undefined> = {
    ranking: lineup.Rank,
    top: lineup.Top,
    top_and_score: lineup.Rank,
  };
  const place = places[division.RewardType ?? ''];
  return { rankColorRef: place === undefined ? UNKNOWN : getRankColorRefSimple(reaches(place, division)) };
};

/** In basketball and baseball a lineup is rewarded when it wins a card. */
export const getRankColorRefForUsSports = (reward: { scarcity?: string | null }): ColorToken =>
  getRankColorRefSimple(!!reward.scarcity);
