/** What a request that fails leaves in the console belongs there. */
export const EXPECTED_ERRORS =
  /\] failed|\[executeFetch\]|Failed to load resource|missing data|cannot fetch gameweek games|cannot (add|remove) player|WebSocket|no gameweeks or sport|\[Login\]|no gameweek or manager|No gameweek selected|not initialized|no player info|SecurityError|not attached to a Document/;

/** What a text says in which something is missing. */
export const HOLE = /undefined|NaN|\bnull\b|Infinity|Invalid (Date|time)|\[object|\{\{|∞/;

export type Fields = Record<string, unknown>;

/**
 * Calls back for each part of an answer. Its place is the same for all entries of a list, or of records by id. Browsers are
 * handed this function as text: it uses nothing from outside.
 */
export const visitParts = (
  value: unknown,
  place: string,
  take: (place: string, fields: Fields, name: string) => void,
): void => {
  if (typeof value !== 'object' || value === null) return;
  for (const [name, part] of Object.entries(value)) {
    const here = `${place}.${Array.isArray(value) || /\d|-/.test(name) ? '*' : name}`;
    if (!Array.isArray(value)) take(here, value as Fields, name);
    visitParts(part, here, take);
  }
};

/** An address without what differs from answer to answer; for browsers, too. */
export const placeOf = (address: string) =>
  address.replace(/\?.*/, '').replace(/[^/]*[\d-][^/]*/g, (part) => (part.endsWith('-api') ? part : '*'));
