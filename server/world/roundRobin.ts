/**
 * Returns the pairs of a round in a round-robin tournament. When two competitors meet again, their order is reversed,
 * unless one of them is the first competitor in the list.
 */
export const getRoundRobinPairs = <Competitor>(
  competitors: readonly Competitor[],
  round: number,
): [first: Competitor, second: Competitor][] => {
  const otherCount = competitors.length - 1;
  const getCompetitor = (i: number) => competitors[1 + ((i + round) % otherCount)] as Competitor;
  const isSecondCycle = Math.floor(round / otherCount) % 2 === 1;
  return Array.from({ length: competitors.length / 2 }, (_, i) => {
    const pair: [Competitor, Competitor] = [
      i === 0 ? (competitors[0] as Competitor) : getCompetitor(otherCount - i),
      getCompetitor(i),
    ];
    const isSwapped = (i === 0 ? round : i) % 2 === 1;
    return isSecondCycle === isSwapped ? pair : [pair[1], pair[0]];
  });
};
