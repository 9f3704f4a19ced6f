import { CAP_ODDS_DIVISIONS_TYPES } from '@/constants/lineupBuilder';
import type { LineupBuilderCardRecord, FootballCandidateRecord } from '@/records/lineupBuilder';

type Entry = Pick<LineupBuilderCardRecord | FootballCandidateRecord, 'card' | 'mnp'>;

/** What the cards are worth together, in percent of the highest score of the division. */
const strengthOf = (
  entries: readonly (Entry | null | undefined)[],
  isCaptain: (entry: Entry) => boolean,
  captainPower: number,
  maxScore: number,
  withCardPower: boolean,
) => {
  const points = entries.map((entry) => {
    if (!entry) return 0;
    const power = withCardPower ? Number(entry.card.Power ?? 1) : 1;
    return (entry.mnp ?? 0) * (power + (isCaptain(entry) ? captainPower / 100 : 0));
  });
  return Math.min(100, (points.reduce((sum, one) => sum + one, 0) / maxScore) * 100);
};

/** From 0 to 100. `captainPower` is a percentage that is added to the captain's power. */
export const calculateLineupStrength = (
  captainPower: number,
  { cards }: { cards: readonly (LineupBuilderCardRecord | null)[] },
  maxScore: number,
  withCardPower: boolean,
) => strengthOf(cards, (entry) => !!(entry as LineupBuilderCardRecord).captain, captainPower, maxScore, withCardPower);

export const calculateStrengthOfCandidates = (
  captainPower: number,
  captainTokenId: string | undefined,
  candidates: Record<string, FootballCandidateRecord | null | undefined>,
  maxScore: number,
  withCardPower: boolean,
) =>
  maxScore
    ? strengthOf(
        Object.values(candidates),
        ({ card }) => card.TokenId === captainTokenId,
        captainPower,
        maxScore,
        withCardPower,
      )
    : 0;

/** What the odds of a lineup are asked with: not capped, and without the bonus for the scarcity of its cards. */
export const getRawStrength = (
  lineup: { cards: readonly (LineupBuilderCardRecord | null)[] } | undefined,
  captainPower: number,
) =>
  (lineup?.cards ?? []).reduce((sum, entry) => {
    if (!entry?.mnp) return sum;
    return sum + entry.mnp * (Number(entry.card.PowerNoScarcityBonus) + (entry.captain ? captainPower / 100 : 0));
  }, 0);

export const getRawStrengthFromSuggestions = (
  suggested: readonly (FootballCandidateRecord | null)[],
  captainPower: number,
  captainTokenId?: string,
) =>
  getRawStrength(
    { cards: suggested.map((entry) => entry && { ...entry, captain: entry.card.TokenId === captainTokenId }) },
    captainPower,
  );

/** Whether the server knows how likely the rewards of a division are. */
export const getIsCap240OddsEligible = (divisionId: string) =>
  CAP_ODDS_DIVISIONS_TYPES.some((type) => divisionId.includes(type));
