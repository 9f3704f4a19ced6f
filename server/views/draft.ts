import { LineupBaseballPositions } from '@/constants/positions';
import { UppercaseScarcities, Rarities } from '@/constants/scarcities';
import { Sports } from '@/constants/sports';
import type {
  BaseballLineupSummaryRecord,
  BasketballLineupSummaryRecord,
  CompetitionRulesRecord,
  CompetitionTeamRecord,
  DraftAnswer,
  DraftCompetitionRecord,
  DivisionStatsRecord,
  DraftLineupAnswer,
  FootballDraftLeagueRecord,
  LineupBuilderCardRecord,
  LineupBuilderCompetitionRecord,
} from '@/records/lineupBuilder';
import { sumOf } from '../core/numbers';
import { faultsOf, type Draft, type DraftLineup } from '../saved/drafts';
import { averagesIn } from '../world/averages';
import { DIVISIONS, divisionId, entryId, type Division } from '../world/divisions';
import type { Gameweek } from '../world/gameweeks';
import { findLeague, LEAGUES } from '../world/leagues';
import { CARD_SCARCITIES, type CardScarcity } from '../world/scarcities';
import { worldOf } from '../world/sports';
import { baseballCandidate, basketballCandidate, footballCandidate } from './candidate';
import { cardRecord } from './card';
import { divisionLogo } from './lineup';
import { picture } from './picture';
import { playerRecord } from './player';

const { Limited } = UppercaseScarcities;

export const scarcitiesOf = ({ rarity, scarcity }: Division): readonly CardScarcity[] =>
  rarity === Rarities.Mix || !scarcity ? CARD_SCARCITIES : [scarcity];

const rulesOf = (division: Division): CompetitionRulesRecord => {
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
    // The rules of the cheapest lineups ask for cards of the season.
    ...(division.scarcity === Limited && { seasonBonusLimits: { minimum: 2 } }),
    clubCompetitions: (division.leagues ?? LEAGUES.map(({ slug }) => slug)).map((slug) => ({
      displayName: findLeague(slug).name,
    })),
  };
};

const footballCards = ({ cards, captain }: DraftLineup, gameweek: Gameweek, now: number): LineupBuilderCardRecord[] =>
  worldOf(gameweek.sport).slots.flatMap(({ name }, i) => {
    const card = cards[i];
    return card ? { ...footballCandidate(card, name, gameweek, now), captain: card === captain } : [];
  });

const nameOfTeam = (team: number) =>
  ['Harbour Lights', 'Harbour Youth', 'Harbour Reserves'][team - 1] ?? `Team ${team}`;

const competitionOf = (
  division: Division,
  { lineups }: Draft,
  gameweek: Gameweek,
  now: number,
): LineupBuilderCompetitionRecord => {
  const entered = lineups.filter((lineup) => lineup.division === division);
  const faults = new Set(entered.flatMap((lineup) => faultsOf(lineup, now)));
  const teams = Array.from({ length: division.entries }, (_, i): CompetitionTeamRecord => {
    const team = i + 1;
    const lineup = entered.find((one) => one.team === team);
    const reasons = lineup && faultsOf(lineup, now);
    return {
      name: nameOfTeam(team),
      competitionId: entryId(division, gameweek, team),
      competitionType: division.shortId.slice(1),
      lineupTeamNumber: team,
      managerTeam: {
        id: `team-${team}`,
        activeDivision: team,
        notCreated: !!division.hasLevels && team === division.entries,
      },
      logoUrl: division.entries > 1 ? picture('divisions', `${division.logo}_${team}`) : divisionLogo(division),
      lineup: lineup && {
        id: lineup.id,
        cards: footballCards(lineup, gameweek, now),
        invalid: !!reasons?.length,
        invalidReasons: reasons,
        inUnavailableCompetition: !division.isOpen,
      },
    };
  });
  const isMultiEntry = division.entries > 1;
  const hasLineup = ({ lineup }: CompetitionTeamRecord) => !!lineup;
  const [title = division.name] = division.name.split(/ (?:Super )?\w+$/);
  return {
    id: divisionId(division, gameweek),
    fullName: division.name,
    shortName: division.name,
    fullNameNoScarcity: title,
    shortNameNoScarcity: title,
    logoUrl: divisionLogo(division),
    rarity: division.rarity,
    rules: rulesOf(division),
    isMultiEntry,
    isPromotionRelegation: !!division.hasLevels,
    currentNbEntries: entered.length,
    maxNbEntries: division.entries,
    hasMaxEntriesReached: entered.length >= division.entries,
    hasInvalidLineup: faults.size > 0,
    hasLineupInUnavailableCompetition: !division.isOpen && entered.length > 0,
    lineupInvalidReasons: [...faults],
    multiEntryTeams: isMultiEntry
      ? { used: teams.filter(hasLineup), remaining: teams.filter((team) => !hasLineup(team)) }
      : { used: [], remaining: teams.filter((team) => !hasLineup(team)) },
    singleEntryTeam: isMultiEntry ? null : (teams.find(hasLineup) ?? null),
  };
};

const divisionsOf = ({ sport }: Gameweek) => DIVISIONS.filter((division) => division.sport === sport);

export const draftCompetitions = (draft: Draft, gameweek: Gameweek, now: number) => {
  const record = (division: Division) => competitionOf(division, draft, gameweek, now);
  return {
    availableCompetitions: divisionsOf(gameweek)
      .filter(({ isOpen }) => isOpen)
      .map(record),
    unavailableCompetitions: divisionsOf(gameweek)
      .filter(({ isOpen }) => !isOpen)
      .map(record),
  };
};

/** Divisions that share their players' leagues belong together. */
const familyOf = ({ name }: Division) => /^(?:Global|Champion \w+)/.exec(name)?.[0] ?? 'Special';

export const draftLeagues = (draft: Draft, gameweek: Gameweek, now: number): FootballDraftLeagueRecord[] => {
  const families = [...new Set(divisionsOf(gameweek).map(familyOf))];
  return families.map((name) => {
    const divisions = divisionsOf(gameweek).filter((division) => familyOf(division) === name);
    const competitions = divisions.map((division) => competitionOf(division, draft, gameweek, now));
    const reasons = new Set(competitions.flatMap(({ lineupInvalidReasons = [] }) => lineupInvalidReasons));
    return {
      id: name.toLowerCase().replace(' ', '-'),
      fullName: name,
      logoUrl: competitions[0]?.logoUrl,
      competitions,
      hasInvalidLineup: reasons.size > 0,
      invalidLineupReasons: [...reasons],
      currentNbEntries: sumOf(competitions, ({ currentNbEntries = 0 }) => currentNbEntries),
      hasMaxEntriesReached: competitions.every(({ hasMaxEntriesReached }) => hasMaxEntriesReached),
    };
  });
};

// Basketball and baseball

const competitionRecord = (division: Division, { lineups }: Draft, gameweek: Gameweek): DraftCompetitionRecord => {
  const entered = lineups.filter((lineup) => lineup.division === division).length;
  return {
    division_id: divisionId(division, gameweek),
    display_name: division.name,
    display_short_name: division.name,
    division_logo_url: divisionLogo(division),
    division_rarity_type: division.rarity,
    division_enabled: division.isOpen,
    max_lineups: division.entries,
    current_lineups: entered,
    max_lineups_reached: entered >= division.entries,
    rules: rulesOf(division),
  };
};

const lineupAnswer = (lineup: DraftLineup, draft: Draft, gameweek: Gameweek, now: number): DraftLineupAnswer => {
  const { division, cards, team, id } = lineup;
  const isBasketball = division.sport === Sports.VexaloBasketball;
  const competition = competitionRecord(division, draft, gameweek);
  const { slots } = worldOf(division.sport);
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
            card: cardRecord(card, now),
            player: playerRecord(card.player, now),
            is_captain: false,
            cost: isBasketball ? averagesIn(card.player, 5, now).total : 0,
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

/** What the tiers of a basketball division ask for. */
export const divisionStats = ({ scarcity }: Division): DivisionStatsRecord => ({
  stats: [3, 2, 1].map((tier) => ({
    scarcity: scarcity ?? '',
    tier,
    // From the highest score down to the lowest.
    startRange: 230 - 25 * tier,
    endRange: 205 - 25 * tier,
  })),
});

/** The lineup of a division, with what is expected of its cards. */
export const basketballSummary = (
  draft: Draft,
  division: Division,
  gameweek: Gameweek,
  now: number,
): BasketballLineupSummaryRecord => ({
  results: worldOf(division.sport).slots.map((_, i) => {
    const card = draft.lineups.find((lineup) => lineup.division === division)?.cards[i];
    return card ? basketballCandidate(card, gameweek, now) : null;
  }),
  divisionStats: divisionStats(division),
});
export const baseballSummary = (
  draft: Draft,
  division: Division,
  gameweek: Gameweek,
  now: number,
): BaseballLineupSummaryRecord => ({
  results: Object.values(LineupBaseballPositions).flatMap((position) => {
    const slot = worldOf(division.sport).slots.findIndex(({ name }) => name === position);
    const card = draft.lineups.find((lineup) => lineup.division === division)?.cards[slot];
    return card ? { ...baseballCandidate(card, gameweek, now), position } : [];
  }),
});

export const draftAnswer = (draft: Draft, gameweek: Gameweek, now: number): DraftAnswer => ({
  draft_id: draft.id,
  draft_name: draft.name,
  total_lineups: draft.lineups.length,
  Competitions: divisionsOf(gameweek).map((division) => competitionRecord(division, draft, gameweek)),
  Lineups: draft.lineups.map((lineup) => lineupAnswer(lineup, draft, gameweek, now)),
});
