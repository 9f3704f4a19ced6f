import { useNavigation } from '@react-navigation/native';
import { IconButton } from './IconButton';

/** Header button that returns to the previous page. */
export const BackButton = () => {
  const navigation = useNavigation();
  // Ignores a second tap during the transition, which would also close the page below.
  const goBack = () => navigation.isFocused() && navigation.canGoBack() && navigation.goBack();
  return <IconButton white icon="ChevronLeft" onPress={goBack} />;
};
