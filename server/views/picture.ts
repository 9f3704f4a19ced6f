import { PICTURES } from '../core/pictures';

/** The address of a record's picture; see `drawings.ts` for the kinds. */
export const picture = (kind: string, id: string, type: 'png' | 'svg' = 'png') => `${PICTURES}${kind}/${id}.${type}`;
