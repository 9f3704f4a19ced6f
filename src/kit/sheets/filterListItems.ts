import { isExtendedListOption, type ListItem } from '@/i18n/listItems';
import { matchesSearch } from '@/utils/foldAccents';

/** Returns the options whose names match the search. Section titles and other special rows are always kept. */
export const filterListItems = <Value>(items: readonly ListItem<Value>[], searchText: string) =>
  items.filter((item) => item && (!isExtendedListOption(item) || matchesSearch(searchText, item.name)));
