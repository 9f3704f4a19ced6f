/**
 * Fills the placeholders of a path: ":playerId", or a plain word. Values are encoded, so that typed text and ids from
 * links stay one segment or one query value.
 */
export const withValues = (endpoint: string, values: Record<string, string | number>): string =>
  Object.entries(values).reduce(
    (path, [name, value]) =>
      path.replace(new RegExp(`:${name}\\b|\\b${name}$`), () => encodeURIComponent(String(value))),
    endpoint,
  );
