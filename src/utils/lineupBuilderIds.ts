import type { Sports } from '@/constants/sports';

// The app's own ids of what a manager prepares for a gameweek.

/** The same draft of the server, such as "default", exists in every gameweek and sport. */
export const getDraftUniqueId = (draftId: string, gameweekId: string, sport: Sports) => draftId + gameweekId + sport;

/** A draft holds one lineup that is not saved yet for each competition. */
export const getLineupBuilderLineupId = (draftId: string, competitionId: string) => draftId + competitionId;
