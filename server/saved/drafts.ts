import { BasicError } from '@/constants/apiErrors';
import { DEFAULT_DRAFT_ID, LineupInvalidReason } from '@/constants/lineupBuilder';
import { Sports } from '@/constants/sports';
import { padded } from '../core/numbers';
import { refuse } from '../core/refusal';
import type { Asker } from '../core/route';
import type { Card } from '../world/cards';
import { DIVISIONS, type Division } from '../world/divisions';
import { cardsOf } from '../world/galleries';
import type { Gameweek } from '../world/gameweeks';
import { fillSlots, guessedLineups, isAffordable, mayEnter } from '../world/lineups';
import { findManager, MAIN } from '../world/managers';
import { costOf } from '../world/prospects';
import { worldOf } from '../world/sports';

/** A lineup that a manager prepares. */
export interface DraftLineup {
  id: string;
  division: Division;
  /** From 1. */
  team: number;
  /** One for each slot of the sport. */
  cards: (Card | undefined)[];
  captain?: Card;
}
export interface Draft {
  id: string;
  name: string;
  lineups: DraftLineup[];
}

/** More of a gameweek would be refused. */
const MOST = 6;

const counterOf = ({ saved }: Asker) => saved('builderIds', () => ({ lineups: 0, drafts: 0 }));
const newLineupId = (call: Asker) => `u${padded((counterOf(call).lineups += 1), 5)}`;
const newDraftId = (call: Asker) => `d${padded((counterOf(call).drafts += 1))}`;

/** What was there before anyone touched it. The main account has something of everything. */
const firstDrafts = (call: Asker, gameweek: Gameweek): Draft[] => {
  const { managerSlug } = call.account;
  if (managerSlug !== MAIN) return [{ id: DEFAULT_DRAFT_ID, name: '', lineups: [] }];
  const manager = findManager(managerSlug);
  let lineups = guessedLineups(manager, gameweek).map(({ division, cards, captain }): DraftLineup => ({
    id: newLineupId(call),
    division,
    team: 1,
    cards,
    captain,
  }));
  if (gameweek.sport !== Sports.VexaloFootball) return withPlanB(call, lineups);

  /** The dearest cards of each slot: they break the cap. */
  const add = (division: Division | undefined, team: number, count: number) => {
    if (!division) return;
    const used = new Set(lineups.flatMap(cardsIn));
    const free = cardsOf(manager, gameweek.sport)
      .filter((card) => !used.has(card) && mayEnter(card, division, gameweek))
      .sort((a, b) => costOf(b.player, gameweek.start) - costOf(a.player, gameweek.start));
    const cards = fillSlots(free, gameweek.sport).slice(0, count);
    lineups.push({ id: newLineupId(call), division, team, cards });
  };
  const [several, capped] = [DIVISIONS.find(({ entries }) => entries > 1), DIVISIONS.find(({ cap }) => cap)];
  lineups = lineups.filter(({ division }) => division !== capped);
  add(several, 2, 3);
  add(capped, 1, 5);
  return withPlanB(call, lineups);
};
const withPlanB = (call: Asker, lineups: DraftLineup[]): Draft[] => [
  { id: DEFAULT_DRAFT_ID, name: '', lineups },
  {
    id: newDraftId(call),
    name: 'Plan B',
    lineups: lineups.slice(0, 1).map((lineup) => ({ ...lineup, id: newLineupId(call) })),
  },
];

const allDrafts = ({ saved }: Asker) => saved('drafts', () => new Map<string, Draft[]>());

export const draftsOf = (call: Asker, gameweek: Gameweek): Draft[] => {
  const key = `${gameweek.sport} ${gameweek.number}`;
  const known = allDrafts(call).get(key);
  if (known) return known;
  const first = firstDrafts(call, gameweek);
  allDrafts(call).set(key, first);
  return first;
};

/** Only "default" needs its gameweek: other ids are each of one draft. */
export const findDraft = (call: Asker, id = '', gameweek?: Gameweek): Draft => {
  const drafts = gameweek ? draftsOf(call, gameweek) : [...allDrafts(call).values()].flat();
  return drafts.find((draft) => draft.id === id) ?? refuse(BasicError.NotFound, `There is no draft "${id}"`);
};

export const mayCreateDraft = (call: Asker, gameweek: Gameweek) => draftsOf(call, gameweek).length < MOST;

export const addDraft = (call: Asker, gameweek: Gameweek, name: string, lineups: readonly DraftLineup[] = []) => {
  if (!mayCreateDraft(call, gameweek)) refuse(BasicError.NotEnoughRights, `There are ${MOST} drafts already`);
  const copies = lineups.map((lineup) => ({ ...lineup, id: newLineupId(call) }));
  const draft: Draft = { id: newDraftId(call), name, lineups: copies };
  draftsOf(call, gameweek).push(draft);
  return draft;
};

export const deleteDraft = (call: Asker, id = '') => {
  const draft = findDraft(call, id);
  if (id === DEFAULT_DRAFT_ID) refuse(BasicError.RequestBodyInvalid, 'The default draft stays');
  for (const drafts of allDrafts(call).values()) if (drafts.includes(draft)) drafts.splice(drafts.indexOf(draft), 1);
};

/** Of one team in one division there is one lineup. */
export const addLineup = (call: Asker, draft: Draft, lineup: Omit<DraftLineup, 'id'>) => {
  const { division, team } = lineup;
  const isTaken = draft.lineups.some((other) => other.division === division && other.team === team);
  if (isTaken) refuse(BasicError.RequestBodyInvalid, `Team ${team} has a lineup in ${division.name} already`);
  const added = { ...lineup, id: newLineupId(call) };
  draft.lineups.push(added);
  return added;
};

export const findLineup = (call: Asker, id = '') => {
  const drafts = [...allDrafts(call).values()].flat();
  const draft = drafts.find(({ lineups }) => lineups.some((lineup) => lineup.id === id));
  const lineup = draft?.lineups.find((one) => one.id === id);
  return draft && lineup ? { draft, lineup } : refuse(BasicError.NotFound, `There is no lineup "${id}"`);
};

export const cardsIn = ({ cards }: DraftLineup) => cards.filter((card) => !!card);

/** The cards that other lineups of a draft hold. */
export const pickedIn = (draft: Draft | undefined, lineupId: string) =>
  new Map(
    (draft?.lineups ?? [])
      .filter(({ id }) => id !== lineupId)
      .flatMap((lineup) => cardsIn(lineup).map((card) => [card, lineup] as const)),
  );

/** Why a lineup could not be entered. Its cards cost what the builder shows. */
export const faultsOf = (lineup: DraftLineup, now: number) => {
  const { division, captain } = lineup;
  const chosen = cardsIn(lineup);
  const players = new Set(chosen.map(({ player }) => player));
  const faults: [LineupInvalidReason, boolean][] = [
    [LineupInvalidReason.Incomplete, chosen.length < worldOf(division.sport).slots.length],
    [LineupInvalidReason.CapLimits, !isAffordable(chosen, division, now)],
    [LineupInvalidReason.CaptainLimits, !captain],
    [
      LineupInvalidReason.ScarcityLimits,
      !!division.scarcity && division.isOpen && chosen.some(({ scarcity }) => scarcity !== division.scarcity),
    ],
    [LineupInvalidReason.NoSamePlayerTwice, players.size < chosen.length],
  ];
  return faults.flatMap(([reason, isTrue]) => (isTrue ? reason : []));
};
