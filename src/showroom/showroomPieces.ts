import type { ComponentType, ReactElement } from 'react';

/**
 * A file named `Name.show.tsx` next to a component adds it to the showroom as a piece. The file exports the examples
 * and bottom sheets to show.
 */
interface ExamplesFile {
  default?: Record<string, ReactElement>;
  sheets?: Record<string, ComponentType<{ onClose: () => void }>>;
}
const examplesContext = require.context('..', true, /\.show\.tsx$/);

export const showroomPieces = examplesContext.keys().map((file) => {
  const pathParts = file.replace('.show.tsx', '').split('/').slice(1);
  const { default: shows = {}, sheets = {} } = examplesContext(file) as ExamplesFile;
  return { name: pathParts.pop()!, folder: pathParts.join('/'), shows, sheets };
});
export type ShowroomPiece = (typeof showroomPieces)[number];
