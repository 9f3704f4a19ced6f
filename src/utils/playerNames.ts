/** Returns the text after the first space, or the whole name if it has none. */
const removeFirstWord = (name: string) => name.slice(name.indexOf(' ') + 1);

/** Returns a player's name without the first name or its initial: "Lima Costa" for "Ana Lima Costa". */
export const getPlayerName = (displayName = '', matchName?: string | null) => removeFirstWord(matchName || displayName);

interface PlayerNames {
  MatchName?: string;
  DisplayName?: string;
}

/** Returns a player's name for lists. Players with only one name have no `MatchName`. */
export const getMatchName = ({ MatchName, DisplayName }: PlayerNames) => MatchName || DisplayName || '';

/** Returns the name to sort players by. */
export const getPlayerLastName = (player: PlayerNames) => removeFirstWord(getMatchName(player).trim()).trim();
