import { PICTURES } from '../core/pictures';

export const picture = (kind: string, id: string) => `${PICTURES}${kind}/${id}.png`;
