import type {
  CompetitionRulesRecord,
  BasketballCandidateRecord,
  FootballCandidateRecord,
} from '@/records/lineupBuilder';

interface Costed {
  cost?: number;
}
type Priced = Costed | BasketballCandidateRecord;
type Entries = readonly (Priced | null | undefined)[] | null | undefined;

/** Tells a basketball candidate from everything else that costs something. */
export const isBasketballCandidate = (entry: object): entry is BasketballCandidateRecord =>
  'ceiling' in entry || 'detailedStats' in entry;
export const isFootballCandidate = (entry: object): entry is FootballCandidateRecord =>
  's15Avg' in entry || 'mnp' in entry;

/** A basketball candidate costs what he scores on average. */
export const getCardCost = (entry: Priced): number =>
  (isBasketballCandidate(entry) ? entry.average.AverageNoDnp : entry.cost) ?? 0;

/** An average that is not known is -1: nobody is cheaper for it. */
const costsOf = (entries: Entries) => (entries ?? []).map((entry) => (entry ? Math.max(0, getCardCost(entry)) : 0));

/** Where a competition has an MVP, the card that costs most is free. */
export const calculateLineupCost = (entries: Entries, hasMvp = false) => {
  const costs = costsOf(entries);
  const sum = costs.reduce((all, cost) => all + cost, 0) - (hasMvp ? Math.max(0, ...costs) : 0);
  return Number(sum.toFixed(6)); // costs with decimals add up to 110.00000000000001 where 110 is allowed
};

/** Where the card stands that is free: of several that cost the same, the first. -1 where there is none. */
export const getMvpPlace = (rules: CompetitionRulesRecord | null | undefined, entries: Entries) => {
  const costs = costsOf(entries);
  const highest = Math.max(0, ...costs);
  return rules?.hasMvp && highest ? costs.indexOf(highest) : -1;
};
