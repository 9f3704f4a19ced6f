import { View, type ViewProps } from 'react-native';
import { isIos } from '@/platform/operatingSystem';

interface SpokenProps extends Omit<ViewProps, 'role' | 'aria-label'> {
  text: string;
}

/**
 * What screen readers say of a picture or a figure, in place of its texts. In whatever is pressed it joins what they say
 * of the whole. Without children it adds words to what lies beside it.
 */
export const Spoken = ({ text, ...view }: SpokenProps) => (
  // Phones do without a view that draws nothing, and so without its words. An iPhone says those of nothing but elements;
  // Android would stop at one also within what is pressed.
  <View accessible={isIos} {...view} collapsable={false} role="img" aria-label={text} />
);
