/** The part after the first space, or everything. */
const withoutFirstWord = (name: string) => name.slice(name.indexOf(' ') + 1);

/** A player's name where there is little room. */
export const getPlayerName = (displayName = '', matchName?: string | null) =>
  withoutFirstWord(matchName || displayName);

interface Named {
  MatchName?: string;
  DisplayName?: string;
}

/** A player's name in lists. Whoever is known by a single name has no shorter one. */
export const getMatchName = ({ MatchName, DisplayName }: Named) => MatchName || DisplayName || '';

/** The name that lists are sorted by. */
export const getPlayerLastName = (player: Named) => withoutFirstWord(getMatchName(player).trim()).trim();
