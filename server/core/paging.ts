import { BasicError } from '@/constants/apiErrors';
import { refuse } from './refusal';

export const OFFSET_HEADER = 'x-qb-paginate-offset';
export const LIMIT_HEADER = 'x-qb-paginate-limit';
const HAS_NEXT_HEADER = 'x-qb-paginate-has-next';
const TOO_MANY_HEADER = 'x-qb-paginate-too-many';
const TOTAL_HEADER = 'x-qb-paginate-total';
export const PAGING_RESPONSE_HEADERS = [HAS_NEXT_HEADER, TOO_MANY_HEADER, TOTAL_HEADER];

/** Maximum total to report. Longer lists are marked as having too many matches. */
const MAX_REPORTED_TOTAL = 300;

const parseCount = (name: string, value: string) =>
  /^\d+$/.test(value)
    ? Number(value)
    : refuse(BasicError.QueryParamInvalid, `The header ${name} must be a whole number, not "${value}"`);

/**
 * Returns the page of a list that the request's headers specify, and response headers with the total and whether more
 * items follow. Without a limit, returns everything from the offset on.
 */
export const paginate = <Item>(list: readonly Item[], headers: Record<string, string | string[] | undefined>) => {
  const offset = parseCount(OFFSET_HEADER, String(headers[OFFSET_HEADER] ?? 0));
  const limit = parseCount(LIMIT_HEADER, String(headers[LIMIT_HEADER] ?? list.length));
  // The list may have become shorter while the user scrolled, so an offset is only an error if it is more than a page
  // too large.
  if (offset > list.length + limit)
    refuse(BasicError.QueryParamInvalid, `The offset ${offset} is too large for a list of ${list.length} items`);
  const end = offset + limit;
  return {
    items: list.slice(offset, end),
    headers: {
      [HAS_NEXT_HEADER]: String(end < list.length),
      [TOO_MANY_HEADER]: String(list.length > MAX_REPORTED_TOTAL),
      [TOTAL_HEADER]: String(Math.min(list.length, MAX_REPORTED_TOTAL)),
    },
  };
};
