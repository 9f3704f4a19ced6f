import { ErrorText } from './ErrorText';
import { ListSectionTitle } from './ListSectionTitle';
import { ScreenSectionTitle } from './ScreenSectionTitle';

export default {
  'of a screen': <ScreenSectionTitle label="Featured games" />,
  'of a list': <ListSectionTitle label="Competitions" />,
  'error under a form': <ErrorText text="This name is already in use." />,
};
