import type { Sports } from '@/constants/sports';
import type { LineupBuilderCompetitionRecord } from '@/records/lineupBuilder';

// The app's own ids of what a manager prepares for a gameweek.

/** The same draft of the server, such as "default", exists in every gameweek and sport. */
export const getDraftUniqueId = (draftId: string, gameweekId: string, sport: Sports) => draftId + gameweekId + sport;

interface DraftOfGameweek {
  id: string;
  gameweekId: string;
}
/** The ids of the drafts that the newest list of their gameweek no longer names: another phone has deleted them. */
export const findDeletedDrafts = (
  { entities }: { entities: Record<string, DraftOfGameweek> },
  listed: readonly DraftOfGameweek[],
  asked: string,
) => {
  const ids = new Set(listed.map(({ id }) => id));
  const isDeleted = ({ id, gameweekId }: DraftOfGameweek) => gameweekId === asked && !ids.has(id);
  return Object.values(entities).flatMap((draft) => (isDeleted(draft) ? draft.id : []));
};

/** A draft holds one lineup that is not saved yet for each competition. */
export const getLineupBuilderLineupId = (draftId: string, competitionId: string) => draftId + competitionId;

/** What a competition's id says beside the gameweek's own long id. */
export const getCompetitionTypeFromCompetitionId = (competitionId: string, gameweekLongId: string) =>
  competitionId.replace(`${gameweekLongId}-`, () => '');

/** By this, basketball and baseball requests name a division: "champion_rare" of "basketball-week0120-champion_rare". */
export const getDivisionShortName = (competitionId: string) => /^.*\d-(.*)$/s.exec(competitionId)?.[1] ?? competitionId;

export const getTeamsWithLineup = ({ multiEntryTeams, singleEntryTeam }: LineupBuilderCompetitionRecord) =>
  [...(multiEntryTeams?.used ?? []), singleEntryTeam].flatMap((team) => (team?.lineup ? team : []));
