import { BasicError } from '@/constants/apiErrors';
import { padded } from '../core/numbers';
import { chanceFor } from '../core/random';
import { refuse } from '../core/refusal';

/** Freely licensed films, so that the player has something to show. */
const FILMS = ['aqz-KE-bpKQ', 'eRsGyueVLvQ', 'R6MlUcmOul8'];
const CREATORS = ['Fantasy Atlas', 'The Card Cabin', 'Nina Talks Football', 'Bench Boost'];

interface Preview {
  id: string;
  creator: string;
  film: string;
}

/** The videos about a football gameweek. */
export const previewsOf = (gameweek: number): Preview[] => {
  const creators = chanceFor('previews', gameweek).some(CREATORS, 3);
  return creators.map((creator, i) => ({ id: `v${padded(gameweek)}${i}`, creator, film: FILMS[i] ?? '' }));
};

/** The app brings these itself, for its lineup builder, and tells when one of them is watched. */
const OWN_PREVIEWS: Preview[] = ['clean-sheets', 'cap-value', 'set-pieces'].map((id, i) => ({
  id,
  creator: '',
  film: FILMS[i] ?? '',
}));

export const findPreview = (id = ''): Preview =>
  [...OWN_PREVIEWS, ...previewsOf(Number(id.slice(1, 5)))].find((preview) => preview.id === id) ??
  refuse(BasicError.NotFound, `There is no preview "${id}"`);
