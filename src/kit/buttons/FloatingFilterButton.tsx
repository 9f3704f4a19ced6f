import { FloatingActionButton, type FloatingActionButtonProps } from './FloatingActionButton';

/** Opens a list's filters and shows the number of active ones. */
export const FloatingFilterButton = (props: FloatingActionButtonProps) => (
  <FloatingActionButton icon="FilterAlt" neutral {...props} />
);
