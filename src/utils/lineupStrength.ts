import { CAP_ODDS_DIVISIONS_TYPES } from '@/constants/lineupBuilder';
import type { LineupBuilderCardRecord, FootballCandidateRecord } from '@/records/lineupBuilder';

type LineupCard = Pick<LineupBuilderCardRecord | FootballCandidateRecord, 'card' | 'mnp'>;

/** Returns the cards' strength as a percentage of the division's highest possible score, capped at 100. */
const calculateStrength = (
  lineupCards: readonly (LineupCard | null | undefined)[],
  isCaptain: (lineupCard: LineupCard) => boolean,
  captainPower: number,
  maxScore: number,
  withCardPower: boolean,
) => {
  const points = lineupCards.map((lineupCard) => {
    if (!lineupCard) return 0;
    const power = withCardPower ? Number(lineupCard.card.Power ?? 1) : 1;
    return (lineupCard.mnp ?? 0) * (power + (isCaptain(lineupCard) ? captainPower / 100 : 0));
  });
  return Math.min(100, (points.reduce((sum, value) => sum + value, 0) / maxScore) * 100);
};

/**
 * Returns a lineup's strength, from 0 to 100. `captainPower` is a percentage that is added to the power of the
 * captain's card.
 */
export const calculateLineupStrength = (
  captainPower: number,
  { cards }: { cards: readonly (LineupBuilderCardRecord | null)[] },
  maxScore: number,
  withCardPower: boolean,
) =>
  calculateStrength(
    cards,
    (lineupCard) => !!(lineupCard as LineupBuilderCardRecord).captain,
    captainPower,
    maxScore,
    withCardPower,
  );

export const calculateStrengthOfCandidates = (
  captainPower: number,
  captainTokenId: string | undefined,
  candidates: Record<string, FootballCandidateRecord | null | undefined>,
  maxScore: number,
  withCardPower: boolean,
) =>
  maxScore
    ? calculateStrength(
        Object.values(candidates),
        ({ card }) => card.TokenId === captainTokenId,
        captainPower,
        maxScore,
        withCardPower,
      )
    : 0;

/**
 * Returns the strength that is sent in requests for a lineup's odds. It has no upper limit and doesn't include the
 * cards' scarcity bonus.
 */
export const getRawStrength = (
  lineup: { cards: readonly (LineupBuilderCardRecord | null)[] } | undefined,
  captainPower: number,
) =>
  (lineup?.cards ?? []).reduce((sum, lineupCard) => {
    if (!lineupCard?.mnp) return sum;
    return (
      sum +
      lineupCard.mnp * (Number(lineupCard.card.PowerNoScarcityBonus) + (lineupCard.captain ? captainPower / 100 : 0))
    );
  }, 0);

export const getRawStrengthFromSuggestions = (
  suggestedCards: readonly (FootballCandidateRecord | null)[],
  captainPower: number,
  captainTokenId?: string,
) =>
  getRawStrength(
    {
      cards: suggestedCards.map(
        (lineupCard) => lineupCard && { ...lineupCard, captain: lineupCard.card.TokenId === captainTokenId },
      ),
    },
    captainPower,
  );

/** Whether the server has odds for a division's rewards. */
export const getIsCap240OddsEligible = (divisionId: string) =>
  CAP_ODDS_DIVISIONS_TYPES.some((divisionType) => divisionId.includes(divisionType));
