/**
 * Replaces the placeholders of a path: names such as ":playerId", or a plain word at its end. Values are encoded, so
 * that typed text and ids from links can't add segments or query parameters.
 */
export const fillPath = (endpoint: string, values: Record<string, string | number>): string =>
  Object.entries(values).reduce(
    (path, [name, value]) =>
      path.replace(new RegExp(`:${name}\\b|\\b${name}$`), () => encodeURIComponent(String(value))),
    endpoint,
  );
