import type { Locales } from '@/constants/locales';
import { upperFirst } from '@/utils/upperFirst';
import { translate, type TextKey, type TextValues } from './translate';

/** An option of a list, in the language of the moment unless another one is given. */
export const optionOf = <const Value>(value: Value, key: TextKey, values?: TextValues, locale?: Locales) => ({
  name: upperFirst(translate(key, values, locale)),
  value,
});
