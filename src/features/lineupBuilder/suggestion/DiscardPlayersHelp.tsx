import { useGoBack } from '@/hooks/useGoBack';
import { useWrite } from '@/hooks/useWrite';
import { NoticeModal } from '@/kit/sheets/NoticeModal';
import { Body } from '@/kit/text/Body';

export const DiscardPlayersHelp = () => {
  const write = useWrite();
  const goBack = useGoBack();
  return (
    <NoticeModal title={write('buttons.help')} buttonTitle={write('buttons.okGotIt')} close={() => goBack()}>
      <Body size="large">{write('lineupBuilder.suggestion.discardPlayersHelp')}</Body>
    </NoticeModal>
  );
};
