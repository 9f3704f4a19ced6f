import {
  ALL_UPPERCASE_SCARCITIES_FOR_LIST,
  UPPERCASE_SCARCITIES_FOR_LIST,
  type UppercaseScarcities,
} from '@/constants/scarcities';
import { getScarcityCardIcon } from '@/utils/scarcities';
import { toOption } from './toOption';

type TextGroup = 'scarcities' | 'scarcitiesSegmentedButton';
const toScarcityOption = <Scarcity extends UppercaseScarcities>(value: Scarcity, group: TextGroup) => ({
  ...toOption(value, `${group}.${value}`),
  icon: getScarcityCardIcon(value),
});

/** Returns the scarcities in `allowedScarcities`, or all four if it is `undefined`. */
const filterScarcities = (allowedScarcities?: readonly string[]) =>
  UPPERCASE_SCARCITIES_FOR_LIST.filter((scarcity) => !allowedScarcities || allowedScarcities.includes(scarcity));

export const getAllScarcitiesOptions = () =>
  ALL_UPPERCASE_SCARCITIES_FOR_LIST.map((scarcity) => toScarcityOption(scarcity, 'scarcities'));

export const getScarcitiesOptions = (allowedScarcities?: readonly string[]) =>
  filterScarcities(allowedScarcities).map((scarcity) => toScarcityOption(scarcity, 'scarcities'));

export const getScarcitiesOptionsForSegmentedButton = (allowedScarcities?: readonly string[]) =>
  filterScarcities(allowedScarcities).map((scarcity) => toScarcityOption(scarcity, 'scarcitiesSegmentedButton'));

export const getScarcitiesOptionsForSegmentedButtonWithAll = (allowedScarcities?: readonly string[]) => [
  toOption('all', 'filters.all'),
  ...getScarcitiesOptionsForSegmentedButton(allowedScarcities),
];
