import type { Locales } from '@/constants/locales';
import { type TextKey, type PlaceholderValues, t } from './translate';

/** Creates a list option with a translated name, in the current language by default. */
export const toOption = <const Value>(value: Value, key: TextKey, values?: PlaceholderValues, locale?: Locales) => ({
  name: t(key, values, locale),
  value,
});
