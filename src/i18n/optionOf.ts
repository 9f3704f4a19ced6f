import type { Locales } from '@/constants/locales';
import { type TextKey, type TextValues, write } from './translate';

/** An option of a list, in the language of the moment unless another one is given. */
export const optionOf = <const Value>(value: Value, key: TextKey, values?: TextValues, locale?: Locales) => ({
  name: write(key, values, locale),
  value,
});
