import { LineupBaseballPositions } from '@/constants/positions';
import { UppercaseScarcities, Rarities } from '@/constants/scarcities';
import { Sports } from '@/constants/sports';
import type {
  BaseballLineupSummaryRecord,
  BasketballLineupSummaryRecord,
  CompetitionRulesRecord,
  CompetitionTeamRecord,
  AmericanDraftResponse,
  DraftCompetitionRecord,
  TierScoreRangesRecord,
  AmericanDraftLineupResponse,
  FootballDraftLeagueRecord,
  LineupBuilderCardRecord,
  LineupBuilderCompetitionRecord,
} from '@/records/lineupBuilder';
import { sumBy } from '../core/numbers';
import { getInvalidReasons, type Draft, type DraftLineup } from '../saved/drafts';
import { getWindowAverages } from '../world/averages';
import { DIVISIONS, divisionId, getEntryId, type Division } from '../world/divisions';
import type { Gameweek } from '../world/gameweeks';
import { findLeague, FOOTBALL_LEAGUES } from '../world/leagues';
import { CARD_SCARCITIES, type CardScarcity } from '../world/scarcities';
import { getWorld } from '../world/sports';
import { toBaseballCandidate, toBasketballCandidate, toFootballCandidate } from './candidate';
import { toCardRecord } from './card';
import { getDivisionLogo } from './lineup';
import { getPictureUrl } from './pictureUrl';
import { toPlayerRecord } from './player';

const { Limited } = UppercaseScarcities;

export const scarcitiesOf = ({ rarity, scarcity }: Division): readonly CardScarcity[] =>
  rarity === Rarities.Mix || !scarcity ? CARD_SCARCITIES : [scarcity];

const toCompetitionRules = (division: Division): CompetitionRulesRecord => {
  const isFootball = division.sport === Sports.VexaloFootball;
  return {
    isCapped: !!division.cap,
    cappedLimit: division.cap ?? 0,
    hasMvp: !isFootball && !!division.cap,
    withCaptain: isFootball,
    captainPower: isFootball ? 50 : 0,
    captainAllowedScarcities: [...CARD_SCARCITIES],
    withCardPower: true,
    allowedScarcities: [...scarcitiesOf(division)],
    // The app only offers to highlight cards of the current season if this field is set.
    ...(division.scarcity === Limited && { seasonBonusLimits: { minimum: 2 } }),
    clubCompetitions: (division.leagues ?? FOOTBALL_LEAGUES.map(({ slug }) => slug)).map((slug) => ({
      displayName: findLeague(slug).name,
    })),
  };
};

const toLineupBuilderCards = (
  { cards, captain }: DraftLineup,
  gameweek: Gameweek,
  now: number,
): LineupBuilderCardRecord[] =>
  getWorld(gameweek.sport).slots.flatMap(({ name }, i) => {
    const card = cards[i];
    return card ? { ...toFootballCandidate(card, name, gameweek, now), captain: card === captain } : [];
  });

const getTeamName = (team: number) =>
  ['Harbour Lights', 'Harbour Youth', 'Harbour Reserves'][team - 1] ?? `Team ${team}`;

const toLineupBuilderCompetition = (
  division: Division,
  { lineups }: Draft,
  gameweek: Gameweek,
  now: number,
): LineupBuilderCompetitionRecord => {
  const entered = lineups.filter((lineup) => lineup.division === division);
  const invalidReasons = new Set(entered.flatMap((lineup) => getInvalidReasons(lineup, now)));
  const teams = Array.from({ length: division.entries }, (_, i): CompetitionTeamRecord => {
    const team = i + 1;
    const lineup = entered.find((entry) => entry.team === team);
    const reasons = lineup && getInvalidReasons(lineup, now);
    return {
      name: getTeamName(team),
      competitionId: getEntryId(division, gameweek, team),
      competitionType: division.shortId.slice(1),
      lineupTeamNumber: team,
      managerTeam: {
        id: `team-${team}`,
        activeDivision: team,
        notCreated: !!division.hasLevels && team === division.entries,
      },
      logoUrl:
        division.entries > 1 ? getPictureUrl('divisions', `${division.logo}_${team}`) : getDivisionLogo(division),
      lineup: lineup && {
        id: lineup.id,
        cards: toLineupBuilderCards(lineup, gameweek, now),
        invalid: !!reasons?.length,
        invalidReasons: reasons,
        inUnavailableCompetition: !division.isOpen,
      },
    };
  });
  const isMultiEntry = division.entries > 1;
  const hasLineup = ({ lineup }: CompetitionTeamRecord) => !!lineup;
  const [nameWithoutScarcity = division.name] = division.name.split(/ (?:Super )?\w+$/);
  return {
    id: divisionId(division, gameweek),
    fullName: division.name,
    shortName: division.name,
    fullNameNoScarcity: nameWithoutScarcity,
    shortNameNoScarcity: nameWithoutScarcity,
    logoUrl: getDivisionLogo(division),
    rarity: division.rarity,
    rules: toCompetitionRules(division),
    isMultiEntry,
    isPromotionRelegation: !!division.hasLevels,
    currentNbEntries: entered.length,
    maxNbEntries: division.entries,
    hasMaxEntriesReached: entered.length >= division.entries,
    hasInvalidLineup: invalidReasons.size > 0,
    hasLineupInUnavailableCompetition: !division.isOpen && entered.length > 0,
    lineupInvalidReasons: [...invalidReasons],
    multiEntryTeams: isMultiEntry
      ? { used: teams.filter(hasLineup), remaining: teams.filter((team) => !hasLineup(team)) }
      : { used: [], remaining: teams.filter((team) => !hasLineup(team)) },
    singleEntryTeam: isMultiEntry ? null : (teams.find(hasLineup) ?? null),
  };
};

const divisionsOf = ({ sport }: Gameweek) => DIVISIONS.filter((division) => division.sport === sport);

export const getDraftCompetitions = (draft: Draft, gameweek: Gameweek, now: number) => {
  const toCompetition = (division: Division) => toLineupBuilderCompetition(division, draft, gameweek, now);
  return {
    availableCompetitions: divisionsOf(gameweek)
      .filter(({ isOpen }) => isOpen)
      .map(toCompetition),
    unavailableCompetitions: divisionsOf(gameweek)
      .filter(({ isOpen }) => !isOpen)
      .map(toCompetition),
  };
};

/** Returns the name of the league that a draft lists a division under, such as "Champion Europe". */
const getLeagueName = ({ name }: Division) => /^(?:Global|Champion \w+)/.exec(name)?.[0] ?? 'Special';

export const getDraftLeagues = (draft: Draft, gameweek: Gameweek, now: number): FootballDraftLeagueRecord[] => {
  const leagueNames = [...new Set(divisionsOf(gameweek).map(getLeagueName))];
  return leagueNames.map((name) => {
    const divisions = divisionsOf(gameweek).filter((division) => getLeagueName(division) === name);
    const competitions = divisions.map((division) => toLineupBuilderCompetition(division, draft, gameweek, now));
    const reasons = new Set(competitions.flatMap(({ lineupInvalidReasons = [] }) => lineupInvalidReasons));
    return {
      id: name.toLowerCase().replace(' ', '-'),
      fullName: name,
      logoUrl: competitions[0]?.logoUrl,
      competitions,
      hasInvalidLineup: reasons.size > 0,
      invalidLineupReasons: [...reasons],
      currentNbEntries: sumBy(competitions, ({ currentNbEntries = 0 }) => currentNbEntries),
      hasMaxEntriesReached: competitions.every(({ hasMaxEntriesReached }) => hasMaxEntriesReached),
    };
  });
};

// Basketball and baseball drafts

const toDraftCompetition = (division: Division, { lineups }: Draft, gameweek: Gameweek): DraftCompetitionRecord => {
  const entered = lineups.filter((lineup) => lineup.division === division).length;
  return {
    division_id: divisionId(division, gameweek),
    display_name: division.name,
    display_short_name: division.name,
    division_logo_url: getDivisionLogo(division),
    division_rarity_type: division.rarity,
    division_enabled: division.isOpen,
    max_lineups: division.entries,
    current_lineups: entered,
    max_lineups_reached: entered >= division.entries,
    rules: toCompetitionRules(division),
  };
};

const toDraftLineupResponse = (
  lineup: DraftLineup,
  draft: Draft,
  gameweek: Gameweek,
  now: number,
): AmericanDraftLineupResponse => {
  const { division, cards, team, id } = lineup;
  const isBasketball = division.sport === Sports.VexaloBasketball;
  const competition = toDraftCompetition(division, draft, gameweek);
  const { slots } = getWorld(division.sport);
  return {
    competition: {
      competition_id: competition.division_id,
      current_lineups: competition.current_lineups,
      display_name: competition.display_name,
      display_short_name: competition.display_short_name,
      max_lineups: competition.max_lineups,
      rules: competition.rules,
      rarity: division.rarity,
    },
    cards: slots.map(({ name }, i) => {
      const card = cards[i];
      return card
        ? {
            card: toCardRecord(card, now),
            player: toPlayerRecord(card.player, now),
            is_captain: false,
            cost: isBasketball ? getWindowAverages(card.player, 5, now).total : 0,
            lineup_position: isBasketball ? '' : name,
            mnp: 0,
          }
        : null;
    }),
    is_complete: slots.every((_, i) => cards[i]),
    lineup_id: id,
    team_number: team,
  };
};

/** Returns the score ranges of reward tiers 1 to 3 in a basketball division. */
export const divisionStats = ({ scarcity }: Division): TierScoreRangesRecord => ({
  stats: [3, 2, 1].map((tier) => ({
    scarcity: scarcity ?? '',
    tier,
    // `startRange` is the upper end of the range.
    startRange: 230 - 25 * tier,
    endRange: 205 - 25 * tier,
  })),
});

/** Returns a draft's lineup for a division, with projections for its cards. Empty slots are `null`. */
export const toBasketballLineupSummary = (
  draft: Draft,
  division: Division,
  gameweek: Gameweek,
  now: number,
): BasketballLineupSummaryRecord => ({
  results: getWorld(division.sport).slots.map((_, i) => {
    const card = draft.lineups.find((lineup) => lineup.division === division)?.cards[i];
    return card ? toBasketballCandidate(card, gameweek, now) : null;
  }),
  divisionStats: divisionStats(division),
});
export const toBaseballLineupSummary = (
  draft: Draft,
  division: Division,
  gameweek: Gameweek,
  now: number,
): BaseballLineupSummaryRecord => ({
  results: Object.values(LineupBaseballPositions).flatMap((position) => {
    const slotIndex = getWorld(division.sport).slots.findIndex(({ name }) => name === position);
    const card = draft.lineups.find((lineup) => lineup.division === division)?.cards[slotIndex];
    return card ? { ...toBaseballCandidate(card, gameweek, now), position } : [];
  }),
});

export const toDraftResponse = (draft: Draft, gameweek: Gameweek, now: number): AmericanDraftResponse => ({
  draft_id: draft.id,
  draft_name: draft.name,
  total_lineups: draft.lineups.length,
  Competitions: divisionsOf(gameweek).map((division) => toDraftCompetition(division, draft, gameweek)),
  Lineups: draft.lineups.map((lineup) => toDraftLineupResponse(lineup, draft, gameweek, now)),
});
