import { useNavigation } from '@react-navigation/native';
import { IconButton } from './IconButton';

/** Leaves the page in whose header it stands. */
export const BackButton = () => {
  const navigation = useNavigation();
  // A second press, while the page slides away, would take the next one along.
  const goBack = () => navigation.isFocused() && navigation.canGoBack() && navigation.goBack();
  return <IconButton white icon="ChevronLeft" onPress={goBack} />;
};
