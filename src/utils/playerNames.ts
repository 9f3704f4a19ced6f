/** What lists are sorted by: everything after the first name; of a player with one name, that. */
export const getPlayerLastName = ({ MatchName, DisplayName }: { MatchName?: string; DisplayName?: string }) => {
  const name = (MatchName || DisplayName || '').trim();
  return name.slice(name.indexOf(' ') + 1).trim();
};
