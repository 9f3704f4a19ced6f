import { PICTURE_SCHEME } from '../core/pictures';

/** Returns the URL of a record's picture. `drawings.ts` defines what the pictures in each folder look like. */
export const getPictureUrl = (folder: string, id: string, extension: 'png' | 'svg' = 'png') =>
  `${PICTURE_SCHEME}${folder}/${id}.${extension}`;
