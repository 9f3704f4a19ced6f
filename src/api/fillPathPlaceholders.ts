/**
 * Replaces the placeholders in a path, which are names such as ":playerId" or a plain word at the end. Values are
 * encoded, so that search texts and ids from links can't add path segments or query parameters.
 */
export const fillPathPlaceholders = (endpoint: string, values: Record<string, string | number>): string =>
  Object.entries(values).reduce(
    (path, [name, value]) =>
      path.replace(new RegExp(`:${name}\\b|\\b${name}$`), () => encodeURIComponent(String(value))),
    endpoint,
  );
