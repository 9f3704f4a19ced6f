/** The part after the first space, or everything. */
const withoutFirstWord = (name: string) => name.slice(name.indexOf(' ') + 1);

/** A player's name where there is little room. */
export const getPlayerName = (displayName = '', matchName?: string | null) =>
  withoutFirstWord(matchName || displayName);

/** The name that lists are sorted by. */
export const getPlayerLastName = ({ MatchName, DisplayName }: { MatchName?: string; DisplayName?: string }) =>
  withoutFirstWord((MatchName || DisplayName || '').trim()).trim();
