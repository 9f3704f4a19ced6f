import { FloatingActionButton, type FloatingActionButtonProps } from './FloatingActionButton';

/** The way to a list's filters. Its count says how many are active. */
export const FloatingFilterButton = (props: FloatingActionButtonProps) => (
  <FloatingActionButton icon="FilterAlt" neutral {...props} />
);
