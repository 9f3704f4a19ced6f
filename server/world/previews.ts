import { BasicError } from '@/constants/apiErrors';
import { zeroPad } from '../core/numbers';
import { createRandom } from '../core/random';
import { refuse } from '../core/refusal';

/** YouTube ids of freely licensed videos. */
const YOUTUBE_IDS = ['aqz-KE-bpKQ', 'eRsGyueVLvQ', 'R6MlUcmOul8'];
const VIDEO_CREATORS = ['Fantasy Atlas', 'The Card Cabin', 'Nina Talks Football', 'Bench Boost'];

interface Preview {
  id: string;
  creator: string;
  film: string;
}

/** Returns the preview videos for a football gameweek. */
export const previewsOf = (gameweek: number): Preview[] => {
  const creators = createRandom('previews', gameweek).sample(VIDEO_CREATORS, 3);
  return creators.map((creator, i) => ({ id: `v${zeroPad(gameweek)}${i}`, creator, film: YOUTUBE_IDS[i] ?? '' }));
};

/** Videos that are part of the app's lineup builder. The app only reports when one of them has been watched. */
const BUILT_IN_PREVIEWS: Preview[] = ['clean-sheets', 'cap-value', 'set-pieces'].map((id, i) => ({
  id,
  creator: '',
  film: YOUTUBE_IDS[i] ?? '',
}));

export const findPreview = (id = ''): Preview =>
  [...BUILT_IN_PREVIEWS, ...previewsOf(Number(id.slice(1, 5)))].find((preview) => preview.id === id) ??
  refuse(BasicError.NotFound, `There is no preview "${id}"`);
