import type {
  CompetitionRulesRecord,
  BasketballCandidateRecord,
  FootballCandidateRecord,
} from '@/records/lineupBuilder';

interface WithCost {
  cost?: number;
}
type CardWithCost = WithCost | BasketballCandidateRecord;
type CardsWithCost = readonly (CardWithCost | null | undefined)[] | null | undefined;

/** Recognizes basketball candidates by fields that other candidates don't have. */
export const isBasketballCandidate = (card: object): card is BasketballCandidateRecord =>
  'ceiling' in card || 'detailedStats' in card;
export const isFootballCandidate = (card: object): card is FootballCandidateRecord => 's15Avg' in card || 'mnp' in card;

/** Returns a card's cost. For basketball candidates, that's their average score. */
export const getCardCost = (card: CardWithCost): number =>
  (isBasketballCandidate(card) ? card.average.AverageNoDnp : card.cost) ?? 0;

/** Returns the cost of each card. An unknown cost is -1, so it is replaced with 0. */
const getCardCosts = (cards: CardsWithCost) => (cards ?? []).map((card) => (card ? Math.max(0, getCardCost(card)) : 0));

/** Returns the total cost of a lineup. If the competition has an MVP, the most expensive card is free. */
export const calculateLineupCost = (cards: CardsWithCost, hasMvp = false) => {
  const costs = getCardCosts(cards);
  const sum = costs.reduce((total, cost) => total + cost, 0) - (hasMvp ? Math.max(0, ...costs) : 0);
  return Number(sum.toFixed(6)); // avoids a total of 110.00000000000001, which would exceed a cap of 110
};

/**
 * Returns the index of the MVP, whose card is free, or -1 if there is no MVP. If several cards have the highest cost,
 * the first of them is the MVP.
 */
export const getMvpIndex = (rules: CompetitionRulesRecord | null | undefined, cards: CardsWithCost) => {
  const costs = getCardCosts(cards);
  const highestCost = Math.max(0, ...costs);
  return rules?.hasMvp && highestCost ? costs.indexOf(highestCost) : -1;
};
