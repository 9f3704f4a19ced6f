import { englishGBTranslations } from './englishGBTranslations';
import { t } from './translate';

type UnavailabilityReason = keyof typeof englishGBTranslations.injuries;
/** Translatable reasons for a player's absence, in lower case. */
export const COMMON_UNAVAILABILITY_MOTIVES = Object.keys(englishGBTranslations.injuries) as UnavailabilityReason[];

/** Returns the reason in the user's language, or unchanged if it has no translation. */
export const getUnavailabilityReasonText = (description = '') => {
  const knownReason = COMMON_UNAVAILABILITY_MOTIVES.find((reason) => reason === description.toLowerCase());
  return knownReason ? t(`injuries.${knownReason}`) : description;
};
