import { useBottomSnackbar } from '@/hooks/useBottomSnackbar';
import { FilledButton } from './buttons/FilledButton';

const ShowSnackbarButton = ({ title, ...options }: { title: string; undoAction?: () => void; forceDark?: boolean }) => {
  const displaySnackbar = useBottomSnackbar();
  return (
    <FilledButton
      autoWidth
      neutral
      title={title}
      onPress={() => displaySnackbar({ text: 'Lineup hidden', ...options })}
    />
  );
};

export default {
  'tap to show a snackbar': (
    <>
      <ShowSnackbarButton title="Notice" />
      <ShowSnackbarButton title="With undo" undoAction={() => {}} />
      <ShowSnackbarButton title="Dark in both themes" forceDark />
    </>
  ),
};
