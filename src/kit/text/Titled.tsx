import { StyleSheet, View, type ViewProps } from 'react-native';
import { Spoken } from './Spoken';

interface TitledProps extends ViewProps {
  title: string;
}

/** A figure whose title stands elsewhere, as over a column. Nobody sees it here: screen readers say it before the figure. */
export const Titled = ({ title, children, ...view }: TitledProps) => (
  <View {...view}>
    <Spoken text={title} style={StyleSheet.absoluteFill} />
    {children}
  </View>
);
