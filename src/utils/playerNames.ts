/** Returns the text after the first space, or the whole name if it has none. */
const withoutFirstWord = (name: string) => name.slice(name.indexOf(' ') + 1);

/** Returns a player's name without the first name or its initial: "Lima Costa" for "Ana Lima Costa". */
export const getPlayerName = (displayName = '', matchName?: string | null) =>
  withoutFirstWord(matchName || displayName);

interface PlayerNames {
  MatchName?: string;
  DisplayName?: string;
}

/** Returns a player's name for lists. Players with only one name have no `MatchName`. */
export const getMatchName = ({ MatchName, DisplayName }: PlayerNames) => MatchName || DisplayName || '';

/** Returns the name that lists are sorted by. */
export const getPlayerLastName = (player: PlayerNames) => withoutFirstWord(getMatchName(player).trim()).trim();
