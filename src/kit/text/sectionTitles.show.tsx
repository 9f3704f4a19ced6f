import { ErrorText } from './ErrorText';
import { ListSectionTitle } from './ListSectionTitle';
import { ScreenSectionTitle } from './ScreenSectionTitle';

export default {
  'screen section': <ScreenSectionTitle label="Featured games" />,
  'list section': <ListSectionTitle label="Competitions" />,
  'error below a form': <ErrorText text="This name is already in use." />,
};
