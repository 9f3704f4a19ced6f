import { StatusBar } from 'react-native';

export interface CustomStatusbarProps {
  hidden?: boolean;
  /** The colour of its texts. */
  style?: 'light' | 'dark';
}

/** The phone's own bar, transparent over the app. A screen renders one to hide or change it while the screen shows. */
export const CustomStatusbar = ({ hidden = false, style = 'light' }: CustomStatusbarProps) => (
  <StatusBar hidden={hidden} barStyle={`${style}-content`} />
);
