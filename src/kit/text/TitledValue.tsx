import { StyleSheet, View, type ViewProps } from 'react-native';
import { SpokenLabel } from './SpokenLabel';

interface TitledValueProps extends ViewProps {
  title: string;
}

/**
 * A value whose visible title is elsewhere, such as above its column. Screen readers announce the title before the
 * value.
 */
export const TitledValue = ({ title, children, ...viewProps }: TitledValueProps) => (
  <View {...viewProps}>
    <SpokenLabel text={title} style={StyleSheet.absoluteFill} />
    {children}
  </View>
);
