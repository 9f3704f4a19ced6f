import { useGoBack } from '@/hooks/useGoBack';
import { useT } from '@/hooks/useT';
import { NoticeModal } from '@/kit/sheets/NoticeModal';
import { Body } from '@/kit/text/Body';

export const DiscardPlayersHelp = () => {
  const t = useT();
  const goBack = useGoBack();
  return (
    <NoticeModal title={t('buttons.help')} buttonTitle={t('buttons.okGotIt')} close={() => goBack()}>
      <Body size="large">{t('lineupBuilder.suggestion.discardPlayersHelp')}</Body>
    </NoticeModal>
  );
};
