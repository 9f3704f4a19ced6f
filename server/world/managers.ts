import { BasicError } from '@/constants/apiErrors';
import { ONE_DAY_AS_MS } from '@/constants/time';
import { lazy } from '../core/memory';
import { zeroPad } from '../core/numbers';
import { createRandom, hashText } from '../core/random';
import { refuse } from '../core/refusal';
import { isEdgeCase } from './edgeCases';
import { pickCountry, pickName, toSlug } from './names';

export interface Manager {
  slug: string;
  vexaloId: string;
  /** "0x" and 40 hex digits. */
  address: string;
  nickname: string;
  clubName: string;
  hasPicture: boolean;
  joined: number;
  /** How well the manager chooses lineups, from 0 to 1. */
  skill: number;
}

const ACCOUNTLESS_MANAGER_COUNT = 196;

const createManager = (number: number, slug: string, nickname: string, clubName: string, joined: number): Manager => {
  const id = `manager-${zeroPad(number)}`;
  const hex = [1, 2, 3, 4, 5].map((part) => hashText(`${id} ${part}`).toString(16).padStart(8, '0')).join('');
  return {
    slug,
    vexaloId: id,
    address: `0x${hex}`,
    nickname,
    clubName,
    hasPicture: !isEdgeCase('managerWithoutPicture', slug),
    joined,
    skill: createRandom('skill', id).next(),
  };
};

/** Slug of the main account. It has the largest gallery, and its lineups are chosen to show a variety of results. */
export const MAIN_ACCOUNT_SLUG = 'marie-orvelin';

/** Managers with an account that users can sign in to. */
export const MANAGERS_WITH_ACCOUNT = [
  createManager(7, MAIN_ACCOUNT_SLUG, 'Marie Orvelin', 'Harbour Lights', Date.UTC(2023, 8, 14)),
  createManager(12, 'noah-tressigny', 'Noah Tressigny', 'Les Renards du Nord', Date.UTC(2024, 1, 3)),
  createManager(31, 'nina-valcroze', 'nina', '', Date.UTC(2026, 11, 10)),
  createManager(44, 'tom-ashgrave', 'Tom Ashgrave', 'Ashgrave Wanderers', Date.UTC(2026, 10, 28)),
];

const createManagerWithoutAccount = (_: unknown, i: number) => {
  const number = 101 + i;
  const random = createRandom('manager', number);
  const [first, last] = pickName(random, pickCountry(random, 'fr'));
  const nickname = random.pick([`${first} ${last}`, `${first}${random.whole(2, 99)}`, `${last} FC`, last]);
  const clubName = random.pick([`${last} United`, `AS ${last}`, `Real ${last}`, `${last} Athletic`]);
  const joined = Date.UTC(2023, 0, 1) + random.whole(0, 1000) * ONE_DAY_AS_MS;
  return createManager(number, `${toSlug(nickname)}-${number}`, nickname, clubName, joined);
};

export const getManagersWithoutAccount = lazy(() =>
  Array.from({ length: ACCOUNTLESS_MANAGER_COUNT }, createManagerWithoutAccount),
);
export const getManagers = lazy(() => [...MANAGERS_WITH_ACCOUNT, ...getManagersWithoutAccount()]);

const getManagersById = lazy(
  () =>
    new Map(
      getManagers().flatMap((manager) =>
        [manager.slug, manager.vexaloId, manager.address].map((id) => [id, manager] as const),
      ),
    ),
);
/** Finds a manager by slug, Vexalo id or address. Requests use all three. */
export const findManager = (id = ''): Manager =>
  getManagersById().get(id) ?? refuse(BasicError.NotFound, `There is no manager "${id}"`);
