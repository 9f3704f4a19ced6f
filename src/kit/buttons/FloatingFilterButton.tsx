import { FloatingActionButton, type FloatingActionButtonProps } from './FloatingActionButton';

export const FloatingFilterButton = (props: FloatingActionButtonProps) => (
  <FloatingActionButton icon="FilterAlt" neutral {...props} />
);
