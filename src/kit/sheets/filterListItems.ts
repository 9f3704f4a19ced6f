import { isExtendedListOption, type ListItem } from '@/i18n/listItems';
import { foldAccents } from '@/utils/foldAccents';

/** The options with the text in their names. What else stands in the list stays, so that its groups can be told. */
export const filterListItems = <Value>(items: readonly ListItem<Value>[], search: string) => {
  const wanted = foldAccents(search);
  const matches = ({ name }: { name: string }) => !search || foldAccents(name).includes(wanted);
  return items.filter((item) => item && (!isExtendedListOption(item) || matches(item)));
};
