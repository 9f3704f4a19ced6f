import { useBottomSnackbar } from '@/hooks/useBottomSnackbar';
import { FilledButton } from './buttons/FilledButton';

const Showing = ({ title, ...request }: { title: string; undoAction?: () => void; forceDark?: boolean }) => {
  const displaySnackbar = useBottomSnackbar();
  return (
    <FilledButton
      autoWidth
      neutral
      title={title}
      onPress={() => displaySnackbar({ text: 'Lineup hidden', ...request })}
    />
  );
};

export default {
  'press to see one': (
    <>
      <Showing title="Notice" />
      <Showing title="With undo" undoAction={() => {}} />
      <Showing title="Dark in both themes" forceDark />
    </>
  ),
};
