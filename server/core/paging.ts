import { BasicError } from '@/constants/apiErrors';
import { refuse } from './refusal';

export const OFFSET_HEADER = 'x-qb-paginate-offset';
export const LIMIT_HEADER = 'x-qb-paginate-limit';
const HAS_NEXT_HEADER = 'x-qb-paginate-has-next';
const TOO_MANY_HEADER = 'x-qb-paginate-too-many';
const TOTAL_HEADER = 'x-qb-paginate-total';
export const PAGING_RESPONSE_HEADERS = [HAS_NEXT_HEADER, TOO_MANY_HEADER, TOTAL_HEADER];

/** Maximum total to report. Longer lists are marked as having too many matches. */
const MAX_TOTAL = 300;

const parseCount = (name: string, value: string) =>
  /^\d+$/.test(value) ? Number(value) : refuse(BasicError.QueryParamInvalid, `${name} isn't a valid count: "${value}"`);

/**
 * Returns the page of a list that the request's headers specify, and response headers with the total and whether more
 * items follow. Without a limit, returns everything from the offset on.
 */
export const paginate = <Item>(list: readonly Item[], headers: Record<string, string | string[] | undefined>) => {
  const offset = parseCount(OFFSET_HEADER, String(headers[OFFSET_HEADER] ?? 0));
  const limit = parseCount(LIMIT_HEADER, String(headers[LIMIT_HEADER] ?? list.length));
  // The list may have become shorter while the user scrolled, so only a larger offset is an error.
  if (offset > list.length + limit)
    refuse(BasicError.QueryParamInvalid, `${offset} is beyond the ${list.length} matches`);
  const end = offset + limit;
  return {
    items: list.slice(offset, end),
    headers: {
      [HAS_NEXT_HEADER]: String(end < list.length),
      [TOO_MANY_HEADER]: String(list.length > MAX_TOTAL),
      [TOTAL_HEADER]: String(Math.min(list.length, MAX_TOTAL)),
    },
  };
};
