/** Each of a list meets every other one in turn, once first and once second. */
export const pairsOf = <Item>(items: readonly Item[], round: number): [first: Item, second: Item][] => {
  const others = items.length - 1;
  const at = (i: number) => items[1 + ((i + round) % others)] as Item;
  const turn = Math.floor(round / others) % 2 === 1;
  return Array.from({ length: items.length / 2 }, (_, i) => {
    const pair: [Item, Item] = [i === 0 ? (items[0] as Item) : at(others - i), at(i)];
    const isTurned = (i === 0 ? round : i) % 2 === 1;
    return turn === isTurned ? pair : [pair[1], pair[0]];
  });
};
