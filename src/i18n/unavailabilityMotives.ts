import { englishGBTranslations } from './englishGBTranslations';
import { write } from './translate';

type Motive = keyof typeof englishGBTranslations.injuries;
/** Why players are out, in small letters, as far as the texts know it. */
export const COMMON_UNAVAILABILITY_MOTIVES = Object.keys(englishGBTranslations.injuries) as Motive[];

/** In the manager's language, or else as the source put it. */
export const getMotiveText = (description = '') => {
  const motive = COMMON_UNAVAILABILITY_MOTIVES.find((known) => known === description.toLowerCase());
  return motive ? write(`injuries.${motive}`) : description;
};
