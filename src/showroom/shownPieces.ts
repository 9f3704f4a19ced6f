import type { ComponentType, ReactElement } from 'react';

/** Every `Name.show.tsx` beside a component lists what there is to see of it, and which sheets it draws. */
interface ShowFile {
  default?: Record<string, ReactElement>;
  sheets?: Record<string, ComponentType<{ onClose: () => void }>>;
}
const files = require.context('..', true, /\.show\.tsx$/);

export const shownPieces = files.keys().map((file) => {
  const names = file.replace('.show.tsx', '').split('/').slice(1);
  const { default: shows = {}, sheets = {} } = files(file) as ShowFile;
  return { name: names.pop()!, folder: names.join('/'), shows, sheets };
});
export type ShownPiece = (typeof shownPieces)[number];
