import { View, type ViewProps } from 'react-native';
import { isIos } from '@/platform/operatingSystem';

interface SpokenLabelProps extends Omit<ViewProps, 'role' | 'aria-label'> {
  text: string;
}

/**
 * Label that screen readers read instead of the children, such as an image or a value. Inside a button, it becomes part
 * of the button's label. Without children, it adds text for screen readers only.
 */
export const SpokenLabel = ({ text, ...viewProps }: SpokenLabelProps) => (
  // Android removes views that render nothing, and their labels with them, unless `collapsable` is false. iOS only
  // reads labels of accessible elements. Android would focus an accessible element separately, even inside a button.
  <View accessible={isIos} {...viewProps} collapsable={false} role="img" aria-label={text} />
);
