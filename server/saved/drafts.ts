import { BasicError } from '@/constants/apiErrors';
import { DEFAULT_DRAFT_ID, LineupInvalidReason } from '@/constants/lineupBuilder';
import { Sports } from '@/constants/sports';
import { zeroPad } from '../core/numbers';
import { refuse } from '../core/refusal';
import type { RequestContext } from '../core/route';
import type { Card } from '../world/cards';
import { DIVISIONS, type Division } from '../world/divisions';
import { cardsOf } from '../world/galleries';
import type { Gameweek } from '../world/gameweeks';
import { fillSlots, generateLineups, isWithinCap, canEnter } from '../world/lineups';
import { findManager, MAIN_ACCOUNT_SLUG } from '../world/managers';
import { getPlayerCost } from '../world/prospects';
import { getWorld } from '../world/sports';

export interface DraftLineup {
  id: string;
  division: Division;
  /** Number of the team that the lineup is for, starting at 1. Some divisions allow several teams per manager. */
  team: number;
  /** Cards in the order of the sport's slots. Empty slots are `undefined` or missing. */
  cards: (Card | undefined)[];
  captain?: Card;
}
export interface Draft {
  id: string;
  name: string;
  lineups: DraftLineup[];
}

/** Maximum number of drafts per gameweek. */
const MAX_DRAFTS = 6;

const getIdCounters = ({ saved }: RequestContext) => saved('builderIds', () => ({ lineups: 0, drafts: 0 }));
const newLineupId = (context: RequestContext) => `u${zeroPad((getIdCounters(context).lineups += 1), 5)}`;
const newDraftId = (context: RequestContext) => `d${zeroPad((getIdCounters(context).drafts += 1))}`;

/**
 * Creates a gameweek's initial drafts. Only those of the main account contain lineups. In football, these include an
 * incomplete one and one that usually exceeds its cap.
 */
const createInitialDrafts = (context: RequestContext, gameweek: Gameweek): Draft[] => {
  const { managerSlug } = context.account;
  if (managerSlug !== MAIN_ACCOUNT_SLUG) return [{ id: DEFAULT_DRAFT_ID, name: '', lineups: [] }];
  const manager = findManager(managerSlug);
  let lineups = generateLineups(manager, gameweek).map(({ division, cards, captain }): DraftLineup => ({
    id: newLineupId(context),
    division,
    team: 1,
    cards,
    captain,
  }));
  if (gameweek.sport !== Sports.VexaloFootball) return createDraftsWithPlanB(context, lineups);

  /**
   * Adds a lineup without a captain, with up to `cardCount` of the most expensive unused cards. In a capped division,
   * they usually exceed the cap.
   */
  const addExpensiveLineup = (division: Division | undefined, teamNumber: number, cardCount: number) => {
    if (!division) return;
    const usedCards = new Set(lineups.flatMap(getLineupCards));
    const unusedCards = cardsOf(manager, gameweek.sport)
      .filter((card) => !usedCards.has(card) && canEnter(card, division, gameweek))
      .sort((a, b) => getPlayerCost(b.player, gameweek.start) - getPlayerCost(a.player, gameweek.start));
    const cards = fillSlots(unusedCards, gameweek.sport).slice(0, cardCount);
    lineups.push({ id: newLineupId(context), division, team: teamNumber, cards });
  };
  const [multiEntry, cappedDivision] = [DIVISIONS.find(({ entries }) => entries > 1), DIVISIONS.find(({ cap }) => cap)];
  lineups = lineups.filter(({ division }) => division !== cappedDivision);
  addExpensiveLineup(multiEntry, 2, 3);
  addExpensiveLineup(cappedDivision, 1, 5);
  return createDraftsWithPlanB(context, lineups);
};
const createDraftsWithPlanB = (context: RequestContext, lineups: DraftLineup[]): Draft[] => [
  { id: DEFAULT_DRAFT_ID, name: '', lineups },
  {
    id: newDraftId(context),
    name: 'Plan B',
    lineups: lineups.slice(0, 1).map((lineup) => ({ ...lineup, id: newLineupId(context) })),
  },
];

const getDraftsByGameweek = ({ saved }: RequestContext) => saved('drafts', () => new Map<string, Draft[]>());

export const getDrafts = (context: RequestContext, gameweek: Gameweek): Draft[] => {
  const key = `${gameweek.sport} ${gameweek.number}`;
  const existingDrafts = getDraftsByGameweek(context).get(key);
  if (existingDrafts) return existingDrafts;
  const initialDrafts = createInitialDrafts(context, gameweek);
  getDraftsByGameweek(context).set(key, initialDrafts);
  return initialDrafts;
};

/**
 * Finds a draft by its id. `gameweek` is only required for the id "default", which exists in each gameweek. All other
 * ids are unique.
 */
export const findDraft = (context: RequestContext, id = '', gameweek?: Gameweek): Draft => {
  const drafts = gameweek ? getDrafts(context, gameweek) : [...getDraftsByGameweek(context).values()].flat();
  return drafts.find((draft) => draft.id === id) ?? refuse(BasicError.NotFound, `There is no draft "${id}"`);
};

export const canCreateDraft = (context: RequestContext, gameweek: Gameweek) =>
  getDrafts(context, gameweek).length < MAX_DRAFTS;

export const addDraft = (
  context: RequestContext,
  gameweek: Gameweek,
  name: string,
  lineups: readonly DraftLineup[] = [],
) => {
  if (!canCreateDraft(context, gameweek))
    refuse(BasicError.NotEnoughRights, `The gameweek already has ${MAX_DRAFTS} drafts`);
  const copies = lineups.map((lineup) => ({ ...lineup, id: newLineupId(context) }));
  const draft: Draft = { id: newDraftId(context), name, lineups: copies };
  getDrafts(context, gameweek).push(draft);
  return draft;
};

export const deleteDraft = (context: RequestContext, id = '') => {
  const draft = findDraft(context, id);
  if (id === DEFAULT_DRAFT_ID) refuse(BasicError.RequestBodyInvalid, "The default draft can't be deleted");
  for (const drafts of getDraftsByGameweek(context).values())
    if (drafts.includes(draft)) drafts.splice(drafts.indexOf(draft), 1);
};

/** Adds a lineup to a draft. Each team in a division can only have one lineup per draft. */
export const addLineup = (context: RequestContext, draft: Draft, lineup: Omit<DraftLineup, 'id'>) => {
  const { division, team } = lineup;
  const isTaken = draft.lineups.some((other) => other.division === division && other.team === team);
  if (isTaken) refuse(BasicError.RequestBodyInvalid, `Team ${team} has a lineup in ${division.name} already`);
  const addedLineup = { ...lineup, id: newLineupId(context) };
  draft.lineups.push(addedLineup);
  return addedLineup;
};

export const findLineup = (context: RequestContext, id = '') => {
  const drafts = [...getDraftsByGameweek(context).values()].flat();
  const draft = drafts.find(({ lineups }) => lineups.some((lineup) => lineup.id === id));
  const lineup = draft?.lineups.find((candidate) => candidate.id === id);
  return draft && lineup ? { draft, lineup } : refuse(BasicError.NotFound, `There is no lineup "${id}"`);
};

export const getLineupCards = ({ cards }: DraftLineup) => cards.filter((card) => !!card);

/** Returns the cards in all lineups of a draft except the given one, mapped to their lineups. */
export const pickedIn = (draft: Draft | undefined, lineupId: string) =>
  new Map(
    (draft?.lineups ?? [])
      .filter(({ id }) => id !== lineupId)
      .flatMap((lineup) => getLineupCards(lineup).map((card) => [card, lineup] as const)),
  );

/** Returns the reasons why a lineup is invalid. The cap applies to the card costs that the lineup builder shows. */
export const getInvalidReasons = (lineup: DraftLineup, now: number) => {
  const { division, captain } = lineup;
  const lineupCards = getLineupCards(lineup);
  const players = new Set(lineupCards.map(({ player }) => player));
  const rules: [LineupInvalidReason, boolean][] = [
    [LineupInvalidReason.Incomplete, lineupCards.length < getWorld(division.sport).slots.length],
    [LineupInvalidReason.CapLimits, !isWithinCap(lineupCards, division, now)],
    [LineupInvalidReason.CaptainLimits, !captain],
    [
      LineupInvalidReason.ScarcityLimits,
      !!division.scarcity && division.isOpen && lineupCards.some(({ scarcity }) => scarcity !== division.scarcity),
    ],
    [LineupInvalidReason.NoSamePlayerTwice, players.size < lineupCards.length],
  ];
  return rules.flatMap(([reason, isBroken]) => (isBroken ? reason : []));
};
