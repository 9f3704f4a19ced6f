/**
 * Returns the pairs of a round in a round-robin tournament. When two competitors meet again, their order is reversed,
 * unless one of them is the first competitor in the list.
 */
export const getRoundRobinPairs = <Competitor>(
  competitors: readonly Competitor[],
  round: number,
): [first: Competitor, second: Competitor][] => {
  const rotatingCount = competitors.length - 1;
  const getRotatingCompetitor = (i: number) => competitors[1 + ((i + round) % rotatingCount)] as Competitor;
  const isSecondCycle = Math.floor(round / rotatingCount) % 2 === 1;
  return Array.from({ length: competitors.length / 2 }, (_, i) => {
    const pair: [Competitor, Competitor] = [
      i === 0 ? (competitors[0] as Competitor) : getRotatingCompetitor(rotatingCount - i),
      getRotatingCompetitor(i),
    ];
    const isSwapped = (i === 0 ? round : i) % 2 === 1;
    return isSecondCycle === isSwapped ? pair : [pair[1], pair[0]];
  });
};
