import { BasicError } from '@/constants/apiErrors';
import { ONE_DAY_AS_MS } from '@/constants/time';
import { once } from '../core/memory';
import { padded } from '../core/numbers';
import { chanceFor, hashOf } from '../core/random';
import { refuse } from '../core/refusal';
import { isCast } from './cast';
import { countryOf, nameOf, slugOf } from './names';

export interface Manager {
  slug: string;
  vexaloId: string;
  /** "0x" and 40 hex digits. */
  address: string;
  nickname: string;
  clubName: string;
  hasPicture: boolean;
  joined: number;
  /** From 0 to 1: how well he chooses his lineups. */
  skill: number;
}

const COUNT = 196;

const manager = (number: number, slug: string, nickname: string, clubName: string, joined: number): Manager => {
  const id = `manager-${padded(number)}`;
  const hex = [1, 2, 3, 4, 5].map((part) => hashOf(`${id} ${part}`).toString(16).padStart(8, '0')).join('');
  return {
    slug,
    vexaloId: id,
    address: `0x${hex}`,
    nickname,
    clubName,
    hasPicture: !isCast('managerWithoutPicture', slug),
    joined,
    skill: chanceFor('skill', id).next(),
  };
};

/** The manager with the big gallery, whose lineups are chosen to show something. */
export const MAIN = 'marie-orvelin';

/** Those that the accounts play as. */
export const PLAYED = [
  manager(7, MAIN, 'Marie Orvelin', 'Harbour Lights', Date.UTC(2023, 8, 14)),
  manager(12, 'noah-tressigny', 'Noah Tressigny', 'Les Renards du Nord', Date.UTC(2024, 1, 3)),
  manager(31, 'nina-valcroze', 'nina', '', Date.UTC(2026, 11, 10)),
  manager(44, 'tom-ashgrave', 'Tom Ashgrave', 'Ashgrave Wanderers', Date.UTC(2026, 10, 28)),
];

const makeOther = (_: unknown, i: number) => {
  const number = 101 + i;
  const chance = chanceFor('manager', number);
  const [first, last] = nameOf(chance, countryOf(chance, 'fr'));
  const nickname = chance.pick([`${first} ${last}`, `${first}${chance.whole(2, 99)}`, `${last} FC`, last]);
  const clubName = chance.pick([`${last} United`, `AS ${last}`, `Real ${last}`, `${last} Athletic`]);
  const joined = Date.UTC(2023, 0, 1) + chance.whole(0, 1000) * ONE_DAY_AS_MS;
  return manager(number, `${slugOf(nickname)}-${number}`, nickname, clubName, joined);
};

/** Everyone else: nobody signs in as one of them. */
export const otherManagers = once(() => Array.from({ length: COUNT }, makeOther));
export const managers = once(() => [...PLAYED, ...otherManagers()]);

const byId = once(
  () => new Map(managers().flatMap((one) => [one.slug, one.vexaloId, one.address].map((id) => [id, one] as const))),
);
/** Requests use any of a manager's three ids. */
export const findManager = (id = ''): Manager =>
  byId().get(id) ?? refuse(BasicError.NotFound, `There is no manager "${id}"`);
