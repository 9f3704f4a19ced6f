import { BasicError } from '@/constants/apiErrors';
import { refuse } from './refusal';

export const OFFSET = 'x-qb-paginate-offset';
export const LIMIT = 'x-qb-paginate-limit';
const HAS_NEXT = 'x-qb-paginate-has-next';
const TOO_MANY = 'x-qb-paginate-too-many';
const TOTAL = 'x-qb-paginate-total';
export const PAGING_ANSWERS = [HAS_NEXT, TOO_MANY, TOTAL];

/** More matches than this are announced as too many, and not counted. */
const MANY = 300;

const countOf = (name: string, value: string) =>
  /^\d+$/.test(value) ? Number(value) : refuse(BasicError.QueryParamInvalid, `${name} is no count: "${value}"`);

/** The part of a list that a request's headers ask for, and the headers that tell of the rest. No limit: all of it. */
export const pageOf = <Item>(list: readonly Item[], headers: Record<string, string | string[] | undefined>) => {
  const offset = countOf(OFFSET, String(headers[OFFSET] ?? 0));
  const limit = countOf(LIMIT, String(headers[LIMIT] ?? list.length));
  // A list may have become shorter while someone scrolled: only what lies farther out is a mistake.
  if (offset > list.length + limit)
    refuse(BasicError.QueryParamInvalid, `${offset} is beyond the ${list.length} matches`);
  const end = offset + limit;
  return {
    items: list.slice(offset, end),
    headers: {
      [HAS_NEXT]: String(end < list.length),
      [TOO_MANY]: String(list.length > MANY),
      [TOTAL]: String(Math.min(list.length, MANY)),
    },
  };
};
