/** Matches console messages that are expected when requests fail. */
export const EXPECTED_ERRORS =
  /\] failed|\[executeFetch\]|Failed to load resource|missing data|cannot fetch gameweek games|cannot (add|remove) player|WebSocket|no gameweeks or sport|\[Login\]|no gameweek or manager|No gameweek selected|not initialized|no player info|SecurityError|not attached to a Document/;

/** Matches rendered text in which a value is missing. */
export const MISSING_VALUE =
  /undefined|NaN|noData|noPrice|noScore|\bnull\b|Infinity|Invalid (Date|time)|\[object|\{\{|∞/;

export type Fields = Record<string, unknown>;

/**
 * Calls `visit` for each field of a response. Paths contain `*` instead of ids and positions in lists. `npm run walk`
 * sends the source of this function to a browser, so it can't use anything from outside.
 */
export const visitParts = (
  value: unknown,
  path: string,
  visit: (path: string, fields: Fields, name: string) => void,
): void => {
  if (typeof value !== 'object' || value === null) return;
  for (const [name, part] of Object.entries(value)) {
    const fieldPath = `${path}.${Array.isArray(value) || /\d|-/.test(name) ? '*' : name}`;
    if (!Array.isArray(value)) visit(fieldPath, value as Fields, name);
    visitParts(part, fieldPath, visit);
  }
};

/**
 * Replaces ids in a URL's path with `*`, and removes the query. `npm run walk` also sends this function to a browser.
 */
export const toPathPattern = (url: string) =>
  url.replace(/\?.*/, '').replace(/[^/]*[\d-][^/]*/g, (part) => (part.endsWith('-api') ? part : '*'));
