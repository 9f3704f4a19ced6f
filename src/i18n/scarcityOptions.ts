import {
  ALL_UPPERCASE_SCARCITIES_FOR_LIST,
  UPPERCASE_SCARCITIES_FOR_LIST,
  type UppercaseScarcities,
} from '@/constants/scarcities';
import { getScarcityCardIcon } from '@/utils/scarcities';
import { optionOf } from './optionOf';

type TextGroup = 'scarcities' | 'scarcitiesSegmentedButton';
const option = <Scarcity extends UppercaseScarcities>(value: Scarcity, group: TextGroup) => ({
  ...optionOf(value, `${group}.${value}`),
  icon: getScarcityCardIcon(value),
});

/** The scarcities of a filter that offers only some of them; all four without `only`. */
const getOffered = (only?: readonly string[]) =>
  UPPERCASE_SCARCITIES_FOR_LIST.filter((scarcity) => !only || only.includes(scarcity));

export const getAllScarcitiesOptions = () =>
  ALL_UPPERCASE_SCARCITIES_FOR_LIST.map((scarcity) => option(scarcity, 'scarcities'));

export const getScarcitiesOptions = (only?: readonly string[]) =>
  getOffered(only).map((scarcity) => option(scarcity, 'scarcities'));

export const getScarcitiesOptionsForSegmentedButton = (only?: readonly string[]) =>
  getOffered(only).map((scarcity) => option(scarcity, 'scarcitiesSegmentedButton'));

export const getScarcitiesOptionsForSegmentedButtonWithAll = (only?: readonly string[]) => [
  optionOf('all', 'filters.all'),
  ...getScarcitiesOptionsForSegmentedButton(only),
];
