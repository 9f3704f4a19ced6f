import { config } from '@/platform/config';
import type { ExtendedListOption, SelectAllItem } from './listItems';
import { translate } from './translate';

/** Value of the "All Star" option in the pick score filter, which stands for all competitions. */
export const ALL_STAR = 'allStar';

const getAllStarLogoUrl = () => `${config.pictureStorageUrl()}competition/all-star.svg`;

export const getAllStarCompetition = (
  onPress: () => void,
  selectIsActivated: SelectAllItem['selectIsActivated'],
): SelectAllItem => ({
  type: 'selectAll',
  label: translate('leagues.allStar'),
  logoUrl: getAllStarLogoUrl(),
  onPress,
  selectIsActivated,
  isSectionTitle: false,
});

export const getEligibleCompetitionsForFilter = <Option extends ExtendedListOption>(
  competitions: readonly Option[],
  onPress: () => void,
  selectIsActivated: SelectAllItem['selectIsActivated'],
) => [getAllStarCompetition(onPress, selectIsActivated), ...competitions];

export const getAllStarCompetitionForPickScore = () => ({
  name: translate('leagues.allStar'),
  value: ALL_STAR,
  logoUrl: getAllStarLogoUrl(),
});

export const getEligibleCompetitionsForPickScoreFilter = <Option extends ExtendedListOption>(
  competitions: readonly Option[],
) => [getAllStarCompetitionForPickScore(), ...competitions];

/**
 * Returns the names of the selected competitions in the order of the options, or "All Star" if all or none are
 * selected.
 */
export const getSelectedEligibleCompetitionsLabel = (
  selectedValues: readonly unknown[],
  options: readonly ExtendedListOption[],
): string => {
  const areAllSelected =
    !selectedValues.length ||
    selectedValues.length === options.length ||
    (selectedValues.length === 1 && selectedValues[0] === ALL_STAR);
  if (areAllSelected) return translate('leagues.allStar');
  return options
    .filter(({ value }) => selectedValues.includes(value))
    .map(({ name }) => name)
    .join(', ');
};
