import type { Sports } from '@/constants/sports';
import type { LineupBuilderCompetitionRecord } from '@/records/lineupBuilder';

/** Returns a unique id for a draft. The server uses the id "default" in every gameweek and sport. */
export const getDraftUniqueId = (draftId: string, gameweekId: string, sport: Sports) => draftId + gameweekId + sport;

interface Draft {
  id: string;
  gameweekId: string;
}
/**
 * Returns the ids of the drafts that are missing from the latest list of their gameweek, for example because they were
 * deleted on another device.
 */
export const findDeletedDraftIds = (
  { entities }: { entities: Record<string, Draft> },
  listedDrafts: readonly Draft[],
  listedGameweekId: string,
) => {
  const listedIds = new Set(listedDrafts.map(({ id }) => id));
  const isDeleted = ({ id, gameweekId }: Draft) => gameweekId === listedGameweekId && !listedIds.has(id);
  return Object.values(entities).flatMap((draft) => (isDeleted(draft) ? draft.id : []));
};

/** Returns the id of a draft's basketball or baseball lineup in a competition. */
export const getLineupBuilderLineupId = (draftId: string, competitionId: string) => draftId + competitionId;

/** Returns a competition's id without the gameweek's long id. */
export const getCompetitionTypeFromCompetitionId = (competitionId: string, gameweekLongId: string) =>
  competitionId.replace(`${gameweekLongId}-`, () => '');

/**
 * Returns a division's short name, which basketball and baseball requests use as its id: "champion_rare" for
 * "basketball-week0120-champion_rare".
 */
export const getDivisionShortName = (competitionId: string) => /^.*\d-(.*)$/s.exec(competitionId)?.[1] ?? competitionId;

export const getTeamsWithLineup = ({ multiEntryTeams, singleEntryTeam }: LineupBuilderCompetitionRecord) =>
  [...(multiEntryTeams?.used ?? []), singleEntryTeam].flatMap((team) => (team?.lineup ? team : []));
