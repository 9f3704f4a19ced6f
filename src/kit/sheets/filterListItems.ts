import { isExtendedListOption, type ListItem } from '@/i18n/listItems';
import { isNamed } from '@/utils/foldAccents';

/** The options with the text in their names. What else stands in the list stays, so that its groups can be told. */
export const filterListItems = <Value>(items: readonly ListItem<Value>[], search: string) =>
  items.filter((item) => item && (!isExtendedListOption(item) || isNamed(search, item.name)));
