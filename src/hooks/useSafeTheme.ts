import { useColorScheme } from 'react-native';
import { useAppSelector } from '@/store/store';
import { selectSafeTheme } from '@/store/utils/selectors';

/** The theme in force, followed at once when the manager or the phone changes it. */
export const useSafeTheme = () => {
  const deviceScheme = useColorScheme();
  return useAppSelector((state) => selectSafeTheme(state, deviceScheme));
};
