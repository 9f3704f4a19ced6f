import { englishGBTranslations } from './englishGBTranslations';
import { t } from './translate';

type Motive = keyof typeof englishGBTranslations.injuries;
/** Translatable reasons for a player's absence, in lower case. */
export const COMMON_UNAVAILABILITY_MOTIVES = Object.keys(englishGBTranslations.injuries) as Motive[];

/** Returns the reason in the user's language, or unchanged if it has no translation. */
export const getMotiveText = (description = '') => {
  const motive = COMMON_UNAVAILABILITY_MOTIVES.find((reason) => reason === description.toLowerCase());
  return motive ? t(`injuries.${motive}`) : description;
};
