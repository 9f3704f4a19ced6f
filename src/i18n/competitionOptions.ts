import { config } from '@/platform/config';
import type { ExtendedListOption, SelectAllItem } from './listItems';
import { translate } from './translate';

/** Stands for every competition in the filter of the pick scores. */
export const ALL_STAR = 'allStar';

const getAllStarLogo = () => `${config.pictureStorageUrl()}competition/all-star.svg`;

export const getAllStarCompetition = (
  onPress: () => void,
  selectIsActivated: SelectAllItem['selectIsActivated'],
): SelectAllItem => ({
  type: 'selectAll',
  label: translate('leagues.allStar'),
  logoUrl: getAllStarLogo(),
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
  logoUrl: getAllStarLogo(),
});

export const getEligibleCompetitionsForPickScoreFilter = <Option extends ExtendedListOption>(
  competitions: readonly Option[],
) => [getAllStarCompetitionForPickScore(), ...competitions];

/** The chosen competitions in the order of the list. */
export const getSelectedEligibleCompetitionsLabel = (
  selected: readonly unknown[],
  options: readonly ExtendedListOption[],
): string => {
  const isAll =
    !selected.length || selected.length === options.length || (selected.length === 1 && selected[0] === ALL_STAR);
  if (isAll) return translate('leagues.allStar');
  return options
    .filter(({ value }) => selected.includes(value))
    .map(({ name }) => name)
    .join(', ');
};
