interface PlayedGame {
  score: number;
  minutes: number;
}

/** The place of the game that counts: the first of the best ones. A game that he did not play never beats the first. */
export const getBasketballBestGameIndex = (games: readonly PlayedGame[] | null | undefined): number =>
  (games ?? []).reduce(
    (best, { score, minutes }, i, all) => (minutes > 0 && score > (all[best]?.score ?? 0) ? i : best),
    0,
  );
